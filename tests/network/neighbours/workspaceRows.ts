/*
 * Lists pairs of workspace changes that two people make beside each other, and what both devices
 * and the server should have afterwards. Each row looks up what it changes through a `Scene`,
 * sends one action per side, and reads the outcome with the same helpers, whether the scene shows
 * a device or the server. `prepare` has to run before the rows, because it clears what would block
 * them and creates the report fields that the last rows work on. All rows act on the one festival
 * workspace in a single sitting, so a row should read only values that no other row changes.
 */
import {WRITE_COMMANDS as C} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {CustomUnit, CustomUnitRate, Policy, PolicyReportField} from '@/types';
import {FESTIVAL_ID as ID} from '../../../server/demo/festival';
import {look, type Row, type Scene, type Sitting} from './playRows';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
/**
 * A policy names its approver and its members by email, as the lookup `employeeList?.[PRIYA]`
 * shows. `people` below takes bare names instead, because those go to `signIn`. Priya has no
 * device in this sitting; she is only the member that both sides change.
 */
const [TOMAS, PRIYA] = ['tomas@example.com', 'priya@example.com'];

/**
 * Throws instead of giving undefined, so a workspace that disappears on one side stops the run
 * with a clear message and doesn't turn up as a row of missing values.
 */
export function getPolicy({get}: Scene): Policy {
    const policy = get(memberKey(POLICY, ID));
    if (!policy) {
        throw new Error('The workspace is lost.');
    }
    return policy;
}
/**
 * Gives undefined both for a missing record and for an unknown name. The renaming row counts on
 * the latter: once 'Travel: Flights' has become 'Planes', the old name has to read as undefined.
 */
const getCategory = ({get}: Scene, name: string) => get(memberKey(POLICY_CATEGORIES, ID))?.[name];
/**
 * Here a tag list is found by its name, while the actions address it by its place. 'Region' and
 * index 0 therefore have to mean the same list in the row that changes 'Europe'.
 */
const getTag = ({get}: Scene, list: string, name: string) => get(memberKey(POLICY_TAGS, ID))?.[list]?.tags[name];

/**
 * Searches by name, so that the rows needn't know the ID of a unit. With two units of one name the
 * first would be taken.
 */
function getUnit(scene: Scene, name: string): CustomUnit {
    const unit = Object.values(getPolicy(scene).customUnits ?? {}).find((one) => one.name === name);
    if (!unit) {
        throw new Error(`The workspace has no unit "${name}".`);
    }
    return unit;
}
/**
 * The unit is looked up again at every call, so an action gets what its own device has at that
 * moment, including the changes of earlier rows.
 */
const getDistances = (scene: Scene) => getUnit(scene, CONST.CUSTOM_UNITS.NAME_DISTANCE);
const getPerDiems = (scene: Scene) => getUnit(scene, CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL);
/** By its place among those that there were at the beginning. */
const getRate = (unit: CustomUnit, place: number) => Object.values(unit.rates)[place] as CustomUnitRate;

/**
 * Gives a list of one whole rate, in which only the named attributes differ. In the row about rate
 * 2 one side passes a claimable part of 0.25 and the other the tax rate 'id_VAT', each over the
 * attributes its own device knows. Both must be there in the end, so neither may take back the
 * other's by sending an old copy.
 */
const changeAttributes = (scene: Scene, place: number, change: CustomUnitRate['attributes']) => {
    const rate = getRate(getDistances(scene), place);
    return [{...rate, attributes: {...rate.attributes, ...change}}];
};

/**
 * One field for each row that changes an existing field. They are kept apart because the row with
 * 'Gone' deletes its field, which would leave nothing to read for a row that shared it.
 */
const FIELDS = ['Choices', 'Usual', 'Gone'];
/**
 * The cast hides that a field may be missing. The last row makes use of this and turns the result
 * into true or false; `inField` would throw for such a field when it reads the ID.
 */
const getField = (scene: Scene, name: string) => Object.values(getPolicy(scene).fieldList ?? {}).find((field) => field.name === name) as PolicyReportField;
const inField = (scene: Scene, name: string) => ({policy: getPolicy(scene), reportFieldID: getField(scene, name).fieldID});
/**
 * 'B' starts out disabled, and the expected values follow from that. Removing index 0 and adding
 * 'C' turns A, B with [false, true] into B, C with [true, false]. Enabling index 1 gives [false,
 * false].
 */
const addField = (scene: Scene, name: string) =>
    scene.actions.createReportField({
        policy: getPolicy(scene),
        name,
        type: CONST.REPORT_FIELD_TYPES.LIST,
        initialValue: '',
        listValues: ['A', 'B'],
        disabledListValues: [false, true],
    });

/**
 * `playRows` files its results under the joined commands of a row, so no two rows may have the
 * same list of commands, or the later one would replace the earlier. The position counts too: when
 * every second change is refused, those are the rows at odd places, counted from 0, and for them
 * the server's own value is expected instead of the one written here. Put the command of the first
 * action first and that of the second last.
 */
const ROWS = [
    [
        [C.UPDATE_WORKSPACE_GENERAL_SETTINGS],
        (s) => s.actions.updateGeneralSettings(ID, 'Fair', getPolicy(s).outputCurrency),
        (s) => s.actions.updateGeneralSettings(ID, getPolicy(s).name, 'EUR'),
        (s) => [getPolicy(s).name, getPolicy(s).outputCurrency, getRate(getDistances(s), 0).currency],
        ['Fair', 'EUR', 'EUR'],
    ],
    [
        [C.SET_WORKSPACE_APPROVAL_MODE],
        (s) => s.actions.setWorkspaceApprovalMode(ID, TOMAS, getPolicy(s).approvalMode ?? 'ADVANCED'),
        (s) => s.actions.setWorkspaceApprovalMode(ID, getPolicy(s).approver ?? getPolicy(s).owner, 'BASIC'),
        (s) => [getPolicy(s).approver, getPolicy(s).approvalMode],
        [TOMAS, 'BASIC'],
    ],
    [
        [C.SET_POLICY_PROHIBITED_EXPENSES],
        (s) => s.actions.setPolicyProhibitedExpense(ID, 'gambling'),
        (s) => s.actions.setPolicyProhibitedExpense(ID, 'tobacco'),
        (s) => [getPolicy(s).prohibitedExpenses?.gambling, getPolicy(s).prohibitedExpenses?.tobacco],
        [true, true],
    ],
    [
        [C.SET_POLICY_BILLABLE_MODE, C.SET_POLICY_REIMBURSABLE_MODE],
        (s) => s.actions.setPolicyBillableMode(ID, true),
        (s) => s.actions.setPolicyReimbursableMode(ID, 'alwaysReimbursable'),
        (s) => [getPolicy(s).defaultBillable, getPolicy(s).disabledFields],
        [true, {defaultBillable: false, reimbursable: true}],
    ],
    [
        [C.UPDATE_WORKSPACE_MEMBERS_ROLE, C.UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS],
        (s) => s.actions.updateWorkspaceMembersRole(ID, [PRIYA], 'auditor'),
        (s) => s.actions.updateMemberCustomField(ID, PRIYA, 'customField1', '7'),
        (s) => [getPolicy(s).employeeList?.[PRIYA]?.role, getPolicy(s).employeeList?.[PRIYA]?.employeeUserID],
        ['auditor', '7'],
    ],

    // Categories, tags and taxes
    [
        [C.SET_POLICY_CATEGORY_MAX_AMOUNT],
        (s) => s.actions.setPolicyCategoryMaxAmount(ID, 'Production', '50', 'expense'),
        (s) => s.actions.setPolicyCategoryMaxAmount(ID, 'Production', '', 'daily'),
        (s) => [getCategory(s, 'Production')?.maxExpenseAmount, getCategory(s, 'Production')?.expenseLimitType],
        [5000, 'daily'],
    ],
    [
        [C.SET_WORKSPACE_CATEGORIES_ENABLED, C.RENAME_WORKSPACE_CATEGORY],
        (s) => s.actions.setWorkspaceCategoryEnabled(ID, {'Travel: Trains': {name: 'Travel: Trains', enabled: false}}),
        (s) => s.actions.renamePolicyCategory(ID, {oldName: 'Travel: Flights', newName: 'Planes'}),
        (s) => [getCategory(s, 'Travel: Trains')?.enabled, getCategory(s, 'Travel: Flights'), getCategory(s, 'Planes')?.enabled],
        [false, undefined, true],
    ],
    [
        [C.SET_POLICY_TAGS_ENABLED, C.UPDATE_POLICY_TAG_GL_CODE],
        (s) => s.actions.setWorkspaceTagEnabled(ID, {Europe: {name: 'Europe', enabled: false}}, 0),
        (s) => s.actions.setPolicyTagGLCode({policyID: ID, tagName: 'Europe', tagListIndex: 0, glCode: '42'}),
        (s) => [getTag(s, 'Region', 'Europe')?.enabled, getTag(s, 'Region', 'Europe')?.['GL Code']],
        [false, '42'],
    ],
    [
        [C.SET_POLICY_TAG_LISTS_REQUIRED],
        (s) => s.actions.setWorkspaceTagRequired(ID, [0], true),
        (s) => s.actions.setWorkspaceTagRequired(ID, [1], true),
        (s) => Object.values(s.get(memberKey(POLICY_TAGS, ID)) ?? {}).map(({required}) => required),
        [true, true, false],
    ],
    [
        [C.SET_POLICY_TAXES_ENABLED, C.UPDATE_POLICY_TAX_VALUE],
        (s) => s.actions.setPolicyTaxesEnabled(getPolicy(s), ['id_REDUCED'], false),
        (s) => s.actions.updatePolicyTaxValue(ID, 'id_REDUCED', '6'),
        (s) => [getPolicy(s).taxRates?.taxes.id_REDUCED?.isDisabled, getPolicy(s).taxRates?.taxes.id_REDUCED?.value],
        [true, '6%'],
    ],

    // Distances and days
    [
        [C.ENABLE_DISTANCE_REQUEST_TAX, C.SET_POLICY_DISTANCE_RATES_UNIT],
        (s) => {
            // The action gets the attributes as a whole, so the unit this device knows goes along
            // with `taxEnabled`. The other side switches the unit to 'km' meanwhile, and the
            // expected value demands that the old unit sent here doesn't win.
            const {name, customUnitID, attributes} = getDistances(s);
            s.actions.enableDistanceRequestTax(ID, name, customUnitID, {...attributes, taxEnabled: false} as CustomUnit['attributes']);
        },
        (s) => s.actions.setPolicyDistanceRatesUnit(ID, {...getDistances(s), attributes: {...getDistances(s).attributes, unit: 'km'}}),
        (s) => getDistances(s).attributes,
        {unit: 'km', taxEnabled: false},
    ],
    [
        [C.SET_POLICY_DISTANCE_RATES_ENABLED, C.UPDATE_POLICY_DISTANCE_RATE_NAME],
        (s) => s.actions.setPolicyDistanceRatesEnabled(ID, getDistances(s), [{...getRate(getDistances(s), 0), enabled: false}]),
        (s) => s.actions.updatePolicyDistanceRateName(ID, getDistances(s), [{...getRate(getDistances(s), 0), name: 'Auto'}]),
        (s) => [getRate(getDistances(s), 0).enabled, getRate(getDistances(s), 0).name],
        [false, 'Auto'],
    ],
    [
        [C.UPDATE_POLICY_DISTANCE_RATE_VALUE, C.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE],
        (s) => s.actions.updatePolicyDistanceRateValue(ID, getDistances(s), [{...getRate(getDistances(s), 1), rate: 95}]),
        (s) => s.actions.updateDistanceTaxRate(ID, getDistances(s), changeAttributes(s, 1, {taxRateExternalID: 'id_VAT'})),
        (s) => [getRate(getDistances(s), 1).rate, getRate(getDistances(s), 1).attributes?.taxRateExternalID],
        [95, 'id_VAT'],
    ],
    [
        [C.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE, C.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE],
        (s) => s.actions.updateDistanceTaxClaimableValue(ID, getDistances(s), changeAttributes(s, 2, {taxClaimablePercentage: 0.25})),
        (s) => s.actions.updateDistanceTaxRate(ID, getDistances(s), changeAttributes(s, 2, {taxRateExternalID: 'id_VAT'})),
        (s) => getRate(getDistances(s), 2).attributes,
        {taxClaimablePercentage: 0.25, taxRateExternalID: 'id_VAT'},
    ],
    [
        [C.UPDATE_WORKSPACE_CUSTOM_UNIT],
        (s) => s.actions.editPerDiemRateDestination(ID, getRate(getPerDiems(s), 0).customUnitRateID, getPerDiems(s), 'Azores'),
        (s) => {
            // An amount belongs to a sub-rate, so its ID is needed beside that of the rate. Only
            // the first amount becomes 6100; 2500 and 10,000 have to stay, and so does the new
            // name 'Azores' from the other side.
            const {customUnitRateID, subRates = []} = getRate(getPerDiems(s), 0);
            s.actions.editPerDiemRateAmount(ID, customUnitRateID, subRates[0]?.id ?? '', getPerDiems(s), 6100);
        },
        (s) => [getRate(getPerDiems(s), 0).name, getRate(getPerDiems(s), 0).subRates?.map(({rate}) => rate)],
        ['Azores', [6100, 2500, 10_000]],
    ],
    [
        [C.UPDATE_WORKSPACE_CUSTOM_UNIT, C.IMPORT_PER_DIEM_RATES],
        (s) => s.actions.editPerDiemRateCurrency(ID, getRate(getPerDiems(s), 1).customUnitRateID, getPerDiems(s), 'GBP'),
        (s) => s.actions.importPerDiemRates(ID, getPerDiems(s).customUnitID, [{...getRate(getPerDiems(s), 1), customUnitRateID: 'OSLO', name: 'Oslo'}], 1),
        (s) => [getRate(getPerDiems(s), 1).currency, Object.values(getPerDiems(s).rates).some(({name}) => name === 'Oslo')],
        ['GBP', true],
    ],

    // Report fields
    [
        [C.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE, C.CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE],
        (s) => s.actions.removeReportFieldListValue({...inField(s, 'Choices'), valueIndexes: [0]}),
        (s) => s.actions.addReportFieldListValue({...inField(s, 'Choices'), valueName: 'C'}),
        (s) => [getField(s, 'Choices').values, getField(s, 'Choices').disabledOptions],
        [
            ['B', 'C'],
            [true, false],
        ],
    ],
    [
        [C.ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE, C.UPDATE_WORKSPACE_REPORT_FIELD_INITIAL_VALUE],
        (s) => s.actions.updateReportFieldListValueEnabled({...inField(s, 'Usual'), valueIndexes: [1], enabled: true}),
        (s) => s.actions.updateReportFieldInitialValue({...inField(s, 'Usual'), newInitialValue: 'A'}),
        (s) => [getField(s, 'Usual').disabledOptions, getField(s, 'Usual').defaultValue],
        [[false, false], 'A'],
    ],
    [
        [C.DELETE_POLICY_REPORT_FIELD, C.CREATE_WORKSPACE_REPORT_FIELD],
        (s) => s.actions.deleteReportFields({policy: getPolicy(s), reportFieldsToUpdate: [getField(s, 'Gone').fieldID]}),
        (s) => addField(s, 'Another'),
        (s) => [!!getField(s, 'Gone'), !!getField(s, 'Another')],
        [false, true],
    ],
] as const satisfies readonly Row[];

/**
 * The first of the people is the one who goes offline. In the way called 'other offline' it is
 * still Maya, but she then makes the second change of each row and Tomas the first.
 */
export const WORKSPACE = {
    people: ['maya', 'tomas'],
    // Runs when both are signed in and still online. The policy is written straight into the
    // server's store, whereas the fields are created through the app.
    prepare: async ({server}, first, second) => {
        const {store} = server.services;
        const festival = store.getPolicy(ID);
        // What an accounting system brings can't be changed here, nor the currency of a bank account.
        store.set(memberKey(POLICY, ID), festival && {...festival, connections: undefined, achAccount: undefined});
        // `addField` reads the policy anew for each field, so the later calls get whatever the
        // earlier ones have already put on the device.
        for (const name of FIELDS) {
            addField(look(first), name);
        }
        // `playRows` settles the whole world once more after this, before anybody goes offline, so
        // both sides start from the same fields.
        await second.settle();
    },
    rows: ROWS,
} as const satisfies Sitting;
