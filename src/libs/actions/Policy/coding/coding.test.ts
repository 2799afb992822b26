/*
 * Checks the actions for categories and tags against a test server. A table of writers covers
 * where a refusal leaves its error, and single tests cover what the table can't show: rules that
 * follow a renaming, changes that overlap while one is refused, a task completed once, and the
 * message that ends an import. The workspace, categories and tag lists below are shared, and their
 * names are chosen to be awkward. Tests that depend on a server's decision set `server.answer`
 * first and call `settle` before they look at the outcome.
 */
import '../../../../../tests/network/serverAddress';
import {WRITE_COMMANDS as C} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {PolicyCategories, PolicyTagLists} from '@/types';
import {ADA, BEN} from '../../../../../tests/builders/people';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../../tests/builders/workspaces';
import {testWriters, type Writer} from '../../../../../tests/network/refusals/testWriters';
import {SESSION, server, settle} from '../../../../../tests/network/testApp';
import * as coding from './index';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, REPORT} = KORUNDKEYS.COLLECTION;
const {CATEGORY, TAG} = CONST.POLICY.FIELDS;

/**
 * Names that careless code trips over: plain objects inherit `constructor`, a slash or percent
 * sign means something in a route, a colon is escaped in the names of tags, and a line break must
 * survive being sent.
 */
const ODD_NAMES = ['constructor', 'a/b', '50%', 'Zürich: Reise', 'Two\nlines'];
/**
 * The one entry that `entries` makes switched off. The rules and the spend group below name it
 * too, so it is the one to rename.
 */
const OFF = 'Travel';

const entries = (names: readonly string[]) => Object.fromEntries(names.map((name) => [name, {name, enabled: name !== OFF, 'GL Code': '61'}]));
/**
 * A rule names its category or tag in the condition's `value`, and that is what a renaming has to
 * change.
 */
const when = (field: string, value: string) => [{condition: CONST.POLICY.RULE_CONDITIONS.MATCHES, field, value}];

/**
 * `Meals` has a hint and a receipt threshold of its own, so that the actions which remove these
 * have something to remove.
 */
const categories: PolicyCategories = {
    ...entries([OFF, ...ODD_NAMES]),
    Meals: {name: 'Meals', enabled: true, areCommentsRequired: true, commentHint: 'Who?', maxAmountNoReceipt: 500},
};
/**
 * Actions for tags take the index of a list: 0 is `Project` and 1 is `Place`, as their
 * `orderWeight` says.
 */
const tagLists: PolicyTagLists = {
    Project: {name: 'Project', orderWeight: 0, required: true, tags: entries([OFF, ...ODD_NAMES])},
    Place: {name: 'Place', orderWeight: 1, required: false, tags: entries(['Rome'])},
};
/**
 * A category and a tag are both called `Travel` and both have an approver. Code that compared only
 * the value and not the field would change the two together.
 */
const workspace = aWorkspace({
    hasMultipleTagLists: true,
    areTagsEnabled: true,
    requiresTag: true,
    rules: {
        approvalRules: [
            {id: '1', approver: BEN.login, applyWhen: when(CATEGORY, OFF)},
            {id: '1', approver: BEN.login, applyWhen: when(TAG, OFF)},
            {id: '1', approver: ADA.login, applyWhen: when(TAG, 'a/b')},
        ],
        expenseRules: [{id: '2', applyWhen: when(CATEGORY, OFF), tax: {field_id_TAX: {externalID: 'A'}}}],
    },
    mccGroup: {airlines: {groupID: 'airlines', category: OFF}},
    customUnits: {U: {customUnitID: 'U', name: CONST.CUSTOM_UNITS.NAME_DISTANCE, rates: {}}},
});

/**
 * The steps of these paths are parted by dots, and none of the names passed in holds one.
 */
const ofCategory = (name: string) => `policyCategories_#.${name}.errors`;
const ofTag = (name: string) => `policyTags_#.Project.tags.${name}.errors`;
const all = (names: readonly string[], enabled: boolean) => Object.fromEntries(names.map((name) => [name, {name, enabled}]));

/**
 * A row holds the command, the call and the paths where a refusal leaves its errors, one for each
 * row of the store that is touched. A refused renaming shows its error under the old name, where
 * the record returns. `toString` and `valueOf` are new names that plain objects inherit, so
 * looking them up carelessly would find something. The approver is set twice to reach both cases:
 * `Meals` has none and gets Ada, while `Travel` already has Ben and loses him.
 */
const writers: Writer[] = [
    ...['Rent', 'toString'].map((name): Writer => [C.CREATE_WORKSPACE_CATEGORIES, () => coding.createPolicyCategory(ID, name), ofCategory(name)]),
    [C.DELETE_WORKSPACE_CATEGORIES, () => coding.deleteWorkspaceCategories(ID, ODD_NAMES), ...ODD_NAMES.map(ofCategory)],
    [C.SET_WORKSPACE_CATEGORIES_ENABLED, () => coding.setWorkspaceCategoryEnabled(ID, all(ODD_NAMES, false)), ...ODD_NAMES.map(ofCategory)],
    [C.ENABLE_POLICY_CATEGORIES, () => coding.enablePolicyCategories(ID, false), 'policy_#.errorFields.areCategoriesEnabled'],
    [C.SET_WORKSPACE_REQUIRES_CATEGORY, () => coding.setWorkspaceRequiresCategory(ID, true), 'policy_#.errorFields.requiresCategory'],
    ...['Trips', 'valueOf'].map(
        (newName): Writer => [C.RENAME_WORKSPACE_CATEGORY, () => coding.renamePolicyCategory(ID, {oldName: OFF, newName}), ofCategory(OFF)],
    ),
    [C.RENAME_WORKSPACE_CATEGORY, () => coding.renamePolicyCategory(ID, {oldName: 'constructor', newName: 'a.b'}), ofCategory('constructor')],
    [C.UPDATE_POLICY_CATEGORY_GL_CODE, () => coding.setPolicyCategoryGLCode(ID, 'Meals', '7'), ofCategory('Meals')],
    [C.UPDATE_POLICY_CATEGORY_PAYROLL_CODE, () => coding.setPolicyCategoryPayrollCode(ID, 'constructor', '7'), ofCategory('constructor')],
    [C.SET_POLICY_CATEGORY_DESCRIPTION_REQUIRED, () => coding.setPolicyCategoryDescriptionRequired(ID, 'Meals', false), ofCategory('Meals')],
    [C.SET_WORKSPACE_CATEGORY_DESCRIPTION_HINT, () => coding.setWorkspaceCategoryDescriptionHint(ID, OFF, 'Why?'), ofCategory(OFF)],
    [C.SET_POLICY_CATEGORY_MAX_AMOUNT, () => coding.setPolicyCategoryMaxAmount(ID, OFF, '12,50', 'expense'), ofCategory(OFF)],
    [C.SET_POLICY_CATEGORY_RECEIPTS_REQUIRED, () => coding.setPolicyCategoryReceiptsRequired(ID, OFF, 0), ofCategory(OFF)],
    [C.REMOVE_POLICY_CATEGORY_RECEIPTS_REQUIRED, () => coding.removePolicyCategoryReceiptsRequired(ID, 'Meals'), ofCategory('Meals')],
    [C.SET_POLICY_CATEGORY_APPROVER, () => coding.setPolicyCategoryApprover(ID, 'Meals', ADA.login), ofCategory('Meals')],
    [C.SET_POLICY_CATEGORY_APPROVER, () => coding.setPolicyCategoryApprover(ID, OFF, BEN.login), ofCategory(OFF)],
    [C.SET_POLICY_CATEGORY_TAX, () => coding.setPolicyCategoryTax(ID, OFF, 'B'), ofCategory(OFF)],
    [C.SET_CUSTOM_UNIT_DEFAULT_CATEGORY, () => coding.setPolicyCustomUnitDefaultCategory(ID, 'U', OFF), 'policy_#.customUnits.U.errorFields.defaultCategory'],
    [C.CREATE_POLICY_TAG, () => coding.createPolicyTag(ID, 'Q1: Show'), ofTag('Q1\\: Show')],
    [C.RENAME_POLICY_TAG, () => coding.renamePolicyTag(ID, {oldName: OFF, newName: 'Q1: Show'}, 0), ofTag(OFF)],
    [C.DELETE_POLICY_TAGS, () => coding.deletePolicyTags(ID, ODD_NAMES), ...ODD_NAMES.map(ofTag)],
    [C.SET_POLICY_TAGS_ENABLED, () => coding.setWorkspaceTagEnabled(ID, {...all(ODD_NAMES, false), ...all([OFF], true)}, 0), ...[OFF, ...ODD_NAMES].map(ofTag)],
    [C.UPDATE_POLICY_TAG_GL_CODE, () => coding.setPolicyTagGLCode({policyID: ID, tagName: OFF, tagListIndex: 0, glCode: '7'}), ofTag(OFF)],
    [C.SET_POLICY_TAG_APPROVER, () => coding.setPolicyTagApprover(ID, OFF, ADA.login), ofTag(OFF)],
    [C.ENABLE_POLICY_TAGS, () => coding.enablePolicyTags(ID, false), 'policy_#.errorFields.areTagsEnabled'],
    [C.RENAME_POLICY_TAG_LIST, () => coding.renamePolicyTagList(ID, {oldName: 'Project', newName: 'Job'}, 0), 'policyTags_#.Project.errors'],
    [C.SET_POLICY_REQUIRES_TAG, () => coding.setPolicyRequiresTag(ID, false), 'policy_#.errorFields.requiresTag'],
    [C.SET_POLICY_TAGS_REQUIRED, () => coding.setPolicyTagsRequired(ID, true, 1), 'policyTags_#.Place.errorFields.required'],
    [
        C.SET_POLICY_TAG_LISTS_REQUIRED,
        () => coding.setWorkspaceTagRequired(ID, [0, 1], false),
        'policyTags_#.Place.errorFields.required',
        'policyTags_#.Project.errorFields.required',
    ],
    [C.CLEAN_POLICY_TAGS, () => coding.cleanPolicyTags(ID), 'policy_#.errorFields.tags'],
];

// Renaming and the like start from what is stored, so the three records have to be there before a
// writer is called.
testWriters(
    () =>
        Korund.multiSet({
            [memberKey(POLICY, ID)]: workspace,
            [memberKey(POLICY_CATEGORIES, ID)]: categories,
            [memberKey(POLICY_TAGS, ID)]: tagLists,
        }),
    writers,
);

/**
 * Pairs of the name in a rule's first condition and its approver, in stored order, so that a test
 * can compare the whole list at once.
 */
const getApprovers = () => Korund.get(memberKey(POLICY, ID))?.rules?.approvalRules?.map(({approver, applyWhen}) => [applyWhen[0]?.value, approver]);

test('an approver of one tag leaves those of others alone, and goes along with a new name', () => {
    coding.setPolicyTagApprover(ID, 'Rome', BEN.login);
    coding.setPolicyTagApprover(ID, '50%', BEN.login);
    // The second choice for `Rome` replaces the first. Its rule moves to the end, and is therefore
    // expected after the one for `50%`.
    coding.setPolicyTagApprover(ID, 'Rome', ADA.login);
    // Ben approves the tag `Travel` already, so choosing him again removes that rule. The `Travel`
    // still expected below is the category's.
    coding.setPolicyTagApprover(ID, OFF, BEN.login);
    // The colon is stored escaped, which is why the rule is expected to name `a\:b`.
    coding.renamePolicyTag(ID, {oldName: 'a/b', newName: 'a:b'}, 0);
    expect(getApprovers()).toEqual([
        [OFF, BEN.login],
        ['a\\:b', ADA.login],
        ['50%', BEN.login],
        ['Rome', ADA.login],
    ]);
});

test('rules and spend groups go along with a renamed category', () => {
    coding.renamePolicyCategory(ID, {oldName: OFF, newName: 'Trips'});
    const {rules, mccGroup} = Korund.get(memberKey(POLICY, ID)) ?? {};
    // The second approval rule belongs to the tag `Travel` and must keep its name, although the
    // category of that name is now `Trips`.
    expect([getApprovers()?.[0]?.[0], getApprovers()?.[1]?.[0], rules?.expenseRules?.[0]?.applyWhen[0]?.value, mccGroup?.airlines?.category]).toEqual([
        'Trips',
        OFF,
        'Trips',
        'Trips',
    ]);
});

test('whoever makes a category has done the first task about them', async () => {
    const task = {
        reportID: '9',
        parentReportID: '8',
        type: CONST.REPORT.TYPE.TASK,
        managerID: SESSION.accountID,
        ownerAccountID: 2,
        stateNum: 0,
        statusNum: 0,
    } as const;
    // The intro record leads to the task by its report ID, and the task names report 8 as its
    // parent, so all three are stored.
    await Korund.multiSet({[memberKey(REPORT, '9')]: task, [memberKey(REPORT, '8')]: {reportID: '8'}, [KORUNDKEYS.NVP_INTRO_SELECTED]: {setupCategories: '9'}});
    coding.createPolicyCategory(ID, 'Rent');
    // Deleting asks for the same task as creating did. It is done by then, so a single request is
    // expected.
    coding.deleteWorkspaceCategories(ID, ['Meals']);
    await settle();
    expect(server.received(C.COMPLETE_TASK)).toHaveLength(1);
});

test('a refused renaming is taken back from the spend groups, although another category is renamed after it', async () => {
    const key = memberKey(POLICY, ID);
    await Korund.set(key, workspace);
    let count = 0;
    // `count++` runs only for a renaming, as `&&` stops before it for other commands. So the first
    // renaming gets 403, and the second, like everything else, 200.
    server.answer(({command}) => ({jsonCode: command === C.RENAME_WORKSPACE_CATEGORY && count++ === 0 ? 403 : 200}));
    coding.renamePolicyCategory(ID, {oldName: OFF, newName: 'Trips'});
    // This one is built while the store already shows `Trips` in the spend group. It mustn't bring
    // that name back once the first renaming is refused.
    coding.renamePolicyCategory(ID, {oldName: 'Meals', newName: 'Food'});
    await settle();
    // Compared as a whole, so a mark left over in the group would fail too.
    expect(Korund.get(key)?.mccGroup?.airlines).toEqual({groupID: 'airlines', category: OFF});
});

test('categories that are switched off leave nothing under a name that was refused', async () => {
    const key = memberKey(POLICY_CATEGORIES, ID);
    await Korund.set(key, categories);
    server.answer(({command}) => ({jsonCode: command === C.RENAME_WORKSPACE_CATEGORY ? 403 : 200}));
    coding.renamePolicyCategory(ID, {oldName: 'Meals', newName: 'Food'});
    // The store now has `Food` in place of `Meals`, still unconfirmed. Writing `enabled` under
    // `Food` would leave an entry there after the refusal.
    coding.enablePolicyCategories(ID, false);
    await settle();
    // Sorted, because `Meals` may come back at another place among the keys than it had before.
    expect(Object.keys(Korund.get(key) ?? {}).sort()).toEqual(Object.keys(categories).sort());
});

test('a workspace without tags gets an empty list, and loses it when that is refused', async () => {
    const key = memberKey(POLICY_TAGS, ID);
    await Korund.set(key, null);
    server.answer(() => ({jsonCode: 403}));
    coding.enablePolicyTags(ID, true);
    // Checked before `settle`, so this is what the store shows without waiting for the server.
    expect(Korund.get(key)).toEqual(CONST.POLICY.DEFAULT_TAG_LIST);
    await settle();
    // The record must be gone again, not merely empty, since there was none before.
    expect(Korund.get(key)).toBeUndefined();
});

/**
 * Seven rows of which five count: `a/b` occurs twice and the last has no name. The code is a
 * number here, unlike the text in the categories above.
 */
const rows = [...ODD_NAMES, 'a/b', ''].map((name) => ({name, enabled: true, 'GL Code': 7}));
const file = {data: [['a']], columns: {}, containsHeader: true, isGLAdjacent: true, isImportingIndependentMultiLevelTags: true, fileName: 'Tags.csv'};

/**
 * What was imported makes no difference to this message, so refused categories and refused levels
 * share it.
 */
const FAILED = {promptKey: 'spreadsheet.importFailedDescription'};

// A row gives the kind of import, the code of the answer, the call and the part of the final
// message that depends on them.
test.each<[string, number, () => unknown, object]>([
    [
        'categories',
        200,
        () => coding.importPolicyCategories(ID, rows),
        {promptKey: 'spreadsheet.importCategoriesSuccessfulDescription', promptKeyParams: {categories: ODD_NAMES.length}},
    ],
    ['categories', 403, () => coding.importPolicyCategories(ID, rows), FAILED],
    [
        'tags',
        200,
        () => coding.importPolicyTags(ID, rows),
        {promptKey: 'spreadsheet.importTagsSuccessfulDescription', promptKeyParams: {tags: ODD_NAMES.length}},
    ],
    ['levels', 200, () => coding.importMultiLevelTags(ID, file), {promptKey: 'spreadsheet.importMultiLevelTagsSuccessfulDescription'}],
    ['levels', 403, () => coding.importMultiLevelTags(ID, file), FAILED],
])('an import of %s answered with %i tells how it ended', async (_what, jsonCode, act, message) => {
    server.answer(() => ({jsonCode}));
    // Awaiting a plain value does no harm, so the same line serves calls that return a promise and
    // those, like the import of categories, that return nothing.
    await act();
    await settle();
    const {importFinalModal, shouldFinalModalBeOpened} = Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET) ?? {};
    // Any text will do as the title, but the prompt and its numbers have to match, and the
    // refusals must come without numbers.
    expect([shouldFinalModalBeOpened, importFinalModal]).toEqual([true, {titleKey: expect.any(String), ...message}]);
    // Holds for the refused imports as well: none of them may turn the workspace into one with a
    // single tag list.
    expect(Korund.get(memberKey(POLICY, ID))?.hasMultipleTagLists).toBe(true);
});
