/*
 * Runs the category pages through five tables of short scenarios. A row holds a title, the page,
 * the steps of a user, the commands expected to be sent, the address expected to be reached and,
 * where given, the data that read should find afterwards. An empty address stands for staying on
 * the page. The tables start from the records of withCategories and differ in policy fields, route
 * params and what read looks at.
 */
import {screen} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {SCREENS} from '@/SCREENS';
import type {Policy, PolicyCategories} from '@/types';
import {ADA, aWorkspace, BEN, type Records, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {aboveExpense} from '../coding/testing/aboveExpense';
import {ImportedCategoriesPage} from '../import';
import {
    CategoryApproverPage,
    CategoryDefaultTaxRatePage,
    CategoryFlagAmountsOverPage,
    CategoryGLCodePage,
    CategoryRequireReceiptsOverPage,
    CategorySettingsPage,
    CreateCategoryPage,
    EditCategoryPage,
    WorkspaceCategoriesPage,
    WorkspaceCategoriesSettingsPage,
} from '.';

/**
 * The slash, the spaces, the percent sign and the line break have to be escaped in an address. The
 * first row expects "a%2Fb%2050%25%0Aconstructor".
 */
const ODD = 'a/b 50%\nconstructor';

/**
 * Only Food is enabled, and the rows about the last category that can be chosen depend on that.
 * Its limit of 2000 is there to be cleared, and the entity in "Tea &amp; more" lets a row type the
 * decoded form of a taken name.
 */
const categories: PolicyCategories = {
    Food: {name: 'Food', enabled: true, maxExpenseAmount: 2000},
    'Tea &amp; more': {name: 'Tea &amp; more', enabled: false},
    [ODD]: {name: ODD, enabled: false},
    // Renamed while a page was open over it
    Trips: {name: 'Trips', enabled: false, previousCategoryName: 'Travel'},
};

/**
 * Returns a function that builds the records when it is called. The given fields are spread last
 * and so override the defaults, as requiresCategory does in the last table.
 */
const withCategories =
    (fields: Partial<Policy> = {}) =>
    (): Records => ({
        workspaces: [aWorkspace({type: 'corporate', areCategoriesEnabled: true, areRulesEnabled: true, requiresCategory: true, ...fields})],
        categories: {[WORKSPACE_ID]: categories},
    });

/**
 * Looks into the store at the moment of the call, so that a row sees what its steps have left
 * there.
 */
const read = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, WORKSPACE_ID));

// The workspace demands a category here. With Food and Trips ticked, disabling or deleting them
// would leave nothing to choose, so a notice appears, no command is expected and both stay ticked
// for the second attempt. The names refused at the end are a taken one in its decoded form, the 0
// and one made of blanks only, which is empty once trimmed.
testPages({records: withCategories(), read}, [
    ['a category with an odd name opens', WorkspaceCategoriesPage, ['button a/b 50%\nconstructor'], [], /category\/a%2Fb%2050%25%0Aconstructor$/],
    ['a sheet that a reload has not kept is chosen anew', ImportedCategoriesPage, [], [], /categories\/import$/],
    [
        'the last one that can be chosen stays, and the ticks with it',
        WorkspaceCategoriesPage,
        [
            'tick Food',
            'tick Trips',
            'button 2 selected',
            'menuitem Disable category',
            'button Got it',
            'button 2 selected',
            'menuitem Delete categories',
            'button Got it',
        ],
        [],
        '',
        categories,
    ],
    [
        'several are switched on in one go',
        WorkspaceCategoriesPage,
        ['checkbox Select all', 'button 4 selected', 'menuitem Enable categories'],
        ['SetWorkspaceCategoriesEnabled'],
        '',
        {Trips: {enabled: true}, [ODD]: {enabled: true}},
    ],
    [
        'a new one, without the blanks around it',
        CreateCategoryPage,
        ['textbox Category name =  Flour ', 'button Save'],
        [['CreateWorkspaceCategories', {categories: '[{"name":"Flour"}]'}]],
        /^back to .*categories$/,
        {Flour: {enabled: true, pendingAction: 'add'}},
    ],
    ...['Tea & more', '0', '  '].map(
        (name) => [`none is called "${name}"`, CreateCategoryPage, [`textbox Category name = ${name}`, 'button Save'], [], ''] as const,
    ),
]);

/**
 * LOW is already the default of the workspace, so the row that picks it shows that choosing what
 * holds anyway still sends a command.
 */
const withRates = {
    tax: {trackingEnabled: true},
    taxRates: {name: 'Tax', defaultExternalID: 'LOW', foreignTaxDefault: 'LOW', taxes: {LOW: {name: 'Low', value: '5%'}, HIGH: {name: 'High', value: '25%'}}},
    employeeList: {[ADA.login]: {email: ADA.login, role: 'admin' as const}, [BEN.login]: {email: BEN.login, role: 'user' as const}},
};

// Each row opens on Food. Saving the unchanged name sends nothing but still leads back. Clearing
// the amount expects maxExpenseAmount to be gone, while the kind of limit is still sent as
// "expense", which is what getLimitType gives for a category that names none. Receipts that are
// always required are stored as 0, which differs from having no value.
testPages({records: withCategories(withRates), read, params: {categoryName: 'Food'}}, [
    ['the last one that can be chosen is not deleted', CategorySettingsPage, ['button Delete category', 'button Got it'], [], '', categories],
    ['an unchanged name is not sent', EditCategoryPage, ['button Save'], [], /^back to .*category\/Food$/],
    [
        'a new name',
        EditCategoryPage,
        ['textbox Category name = Snacks', 'button Save'],
        [['RenameWorkspaceCategory', {categories: '{"Food":"Snacks"}'}]],
        /^back to .*category\/Food$/,
        {Snacks: {previousCategoryName: 'Food'}},
    ],
    [
        'a code',
        CategoryGLCodePage,
        ['textbox GL code = 40,5', 'button Save'],
        [['UpdatePolicyCategoryGLCode', {glCode: '40,5'}]],
        /Food$/,
        {Food: {'GL Code': '40,5'}},
    ],
    [
        'no limit, with its kind',
        CategoryFlagAmountsOverPage,
        ['textbox Amount = ', 'button Save'],
        [['SetPolicyCategoryMaxAmount', {expenseLimitType: 'expense'}]],
        /Food$/,
        {Food: expect.not.objectContaining({maxExpenseAmount: expect.anything()})},
    ],
    [
        'receipts always',
        CategoryRequireReceiptsOverPage,
        ['option Always require receipts'],
        [['SetPolicyCategoryReceiptsRequired', {maxExpenseAmountNoReceipt: 0}]],
        /Food$/,
        {Food: {maxAmountNoReceipt: 0}},
    ],
    ['the default tax rate becomes its own', CategoryDefaultTaxRatePage, ['option Low • 5% • Default'], [['SetPolicyCategoryTax', {taxID: 'LOW'}]], /Food$/],
    ['an approver', CategoryApproverPage, ['option Ben Okafor'], [['SetPolicyCategoryApprover', {approver: BEN.login}]], /Food$/],
]);

// There is no key Travel among the categories, so findKey reaches Trips through its
// previousCategoryName, and the changes are expected under Trips. As Trips is disabled, deleting
// it takes away no choice, and the steps confirm with Delete instead of dismissing a notice.
testPages({records: withCategories(), read, params: {categoryName: 'Travel'}}, [
    [
        'a category is found under its new name',
        CategorySettingsPage,
        ['switch Enable category'],
        ['SetWorkspaceCategoriesEnabled'],
        '',
        {Trips: {enabled: true}},
    ],
    [
        'one that has been deleted is deleted once',
        CategorySettingsPage,
        ['button Delete category', 'button Delete'],
        ['DeleteWorkspaceCategories'],
        /^back to .*categories$/,
    ],
]);

/**
 * These are screen names from the set by which getCategoryRoad recognises a page above an expense.
 * The helper aboveExpense puts one into the route.
 */
const {SETTINGS_CATEGORIES_ROOT, SETTINGS_CATEGORIES_SETTINGS, SETTINGS_CATEGORY_SETTINGS} = SCREENS.SETTINGS_CATEGORIES;

// Expects addresses that begin with "settings/" and carry backTo along, while Back on the list
// leads to "/create/1" itself. The group of meals starts with Trips, which is disabled, and gets
// Food in its place.
testPages(
    {
        records: withCategories({mccGroup: {meals: {groupID: 'meals', category: 'Trips'}}}),
        // The category of a merchant group is kept on the policy, so this table reads that record
        // and not the categories.
        read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID)),
        params: {categoryName: 'Food', backTo: '/create/1'},
    },
    [
        [
            'above an expense, a category opens there',
            aboveExpense(WorkspaceCategoriesPage, SETTINGS_CATEGORIES_ROOT),
            ['button Food'],
            [],
            /^settings\/.*Food\?backTo=%2Fcreate%2F1$/,
        ],
        ['above an expense, back leads to it', aboveExpense(WorkspaceCategoriesPage, SETTINGS_CATEGORIES_ROOT), ['button Back'], [], /^back to \/create\/1$/],
        [
            'above an expense, a code opens there',
            aboveExpense(CategorySettingsPage, SETTINGS_CATEGORY_SETTINGS),
            ['button Payroll code'],
            [],
            /^settings\/.*payroll-code\?backTo/,
        ],
        [
            'the category of a group of merchants, in the place of one that is switched off',
            aboveExpense(WorkspaceCategoriesSettingsPage, SETTINGS_CATEGORIES_SETTINGS),
            ['button Meals', 'option Food'],
            [['SetWorkspaceDefaultSpendCategory', {groupID: 'meals', category: 'Food'}]],
            '',
            {mccGroup: {meals: {category: 'Food'}}},
        ],
    ],
);

const connections = {xero: {config: {}}};
/**
 * Serves as a step in a row. It merges an external ID into Food alone and leaves the other
 * categories as they are.
 */
const markAsImported = () => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, WORKSPACE_ID), {Food: {externalID: 'Food'}});
// A category is not required here, so Food may be switched off although it is the only one
// enabled. The first table refuses the same step.
testPages({records: withCategories({connections, requiresCategory: false}), read, params: {categoryName: 'Food'}}, [
    [
        'what the accounting system brings keeps its name',
        EditCategoryPage,
        [markAsImported, () => expect(screen.queryByRole('textbox', {name: 'Name'})).toBeNull()],
        [],
        '',
    ],
    ['and is told from the others, which can be added to', WorkspaceCategoriesPage, [markAsImported, 'button Add category'], [], /categories\/new$/],
    [
        'and is not deleted, but switched off',
        WorkspaceCategoriesPage,
        ['tick Food', 'button 1 selected', 'menuitem Disable category'],
        ['SetWorkspaceCategoriesEnabled'],
        '',
        {Food: {enabled: false}},
    ],
]);
