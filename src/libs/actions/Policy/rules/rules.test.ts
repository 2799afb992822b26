/*
 * Runs the rule actions against a test server and checks what they send, what the workspace holds
 * before and after the answer, and where a refusal shows. `fill` stores the workspace that the
 * actions change, and the table passed to `testWriters` pairs each command with a call and its
 * error places. The tests below it cover what a single refusal can't show: writes that overlap,
 * writes made offline and choices that need no write. Actions change the store at once, so a test
 * may read straight after a call, but has to await `settle` before it looks at the effects of the
 * answer. The bare import stands first and so runs before the app's modules.
 */
import '../../../../../tests/network/serverAddress';
import {WRITE_COMMANDS as C} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {getCashExpenseReimbursableMode} from '@/libs/model/PolicyUtils';
import {setIsOffline} from '@/libs/network/connection/NetworkActions';
import type {CustomUnit, Policy} from '@/types';
import {ADA, BEN} from '../../../../../tests/builders/people';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../../tests/builders/workspaces';
import {testWriters, type Writer} from '../../../../../tests/network/refusals/testWriters';
import {read, server, settle} from '../../../../../tests/network/testApp';
import {updateGeneralSettings} from '../profile';
import * as rules from '.';

const {COLLECTION} = KORUNDKEYS;
const {AUTO_REPORTING_FREQUENCIES: FREQUENCIES, CASH_EXPENSE_REIMBURSEMENT_CHOICES, FIELDS, REIMBURSEMENT_CHOICES} = CONST.POLICY;
/**
 * The value expected to be sent when the maximum amount is left empty.
 */
const OFF = CONST.DISABLED_MAX_EXPENSE_VALUE;
const KEY = memberKey(COLLECTION.POLICY, ID);
const TITLE = FIELDS.FIELD_LIST_TITLE;
const CAROL = 'carol@example.com';

/**
 * Reads the store at each call. The fallback only spares the tests a check for undefined.
 */
const getWorkspace = (): Policy => Korund.get(KEY) ?? aWorkspace();

const car = {customUnitRateID: 'R1', name: 'Car', rate: 70, currency: 'USD', enabled: true};
const van = {customUnitRateID: 'R2', name: 'Van', rate: 90, currency: 'USD', enabled: true};
/**
 * Two rates, so that one can be deleted or edited while the other shows that it was left alone.
 * The rows on distance rates change R2, the test on the currency deletes R1.
 */
const distance: CustomUnit = {customUnitID: 'D', name: 'Distance', attributes: {unit: 'mi'}, rates: {R1: car, R2: van}};
/**
 * Two sub-rates, so Oslo survives when S1 alone is deleted.
 */
const subRates = [
    {id: 'S1', name: 'Full day', rate: 5000},
    {id: 'S2', name: 'Half day', rate: 2500},
];
/**
 * The keys of `rates` equal the rate IDs. A refused edit is expected under such a key, at
 * `errorFields.Oslo`, also when the name was to become Bergen.
 */
const days = {
    customUnitID: 'P',
    name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL,
    rates: {Oslo: {customUnitRateID: 'Oslo', name: 'Oslo', rate: 0, currency: 'USD', subRates}, Rome: {customUnitRateID: 'Rome', name: 'Rome', subRates}},
};

/** As little as an old workspace has, so that a refused first setting would show. */
function fill() {
    // The values are chosen so that the calls in the table differ from them, because several
    // actions send nothing for what is stored already. The only tax rate is T1 and the rows choose
    // T2, the bank account is 7 and a later test picks 8. Everybody submits to Ben, which is the
    // workflow that a later test saves again without effect.
    const workspace = aWorkspace({
        employeeList: Object.fromEntries([ADA.login, BEN.login, CAROL].map((login) => [login, {email: login, submitsTo: BEN.login}])),
        mccGroup: {airlines: {groupID: 'airlines', category: 'Travel'}},
        fieldList: {
            [TITLE]: {fieldID: TITLE, name: 'title', type: 'formula', defaultValue: '{report:type}', deletable: true},
            city: {fieldID: 'city', name: 'City', type: 'list', defaultValue: 'Oslo', values: ['Oslo', 'Rome'], disabledOptions: [false, false]},
        },
        customUnits: {D: distance, P: days},
        achAccount: {bankAccountID: 7, reimburser: ADA.login},
        receiptPartners: {uber: {enabled: true, organizationName: 'Studio', employees: {[BEN.login]: {status: 'LINKED'}}}},
        taxRates: {name: 'Tax', defaultExternalID: 'T1', foreignTaxDefault: 'T1', taxes: {T1: {name: 'Standard', value: '20%'}}},
    });
    // Both records are set in one update, and its result is returned for the caller to wait on.
    // Report 5 belongs to the workspace and is the one that the row for creating a report field
    // names.
    return Korund.update([setUpdate(KEY, workspace), setUpdate(memberKey(COLLECTION.REPORT, 5), {reportID: '5', type: 'expense', policyID: ID})]);
}

const person = (email: string) => ({email, displayName: email});
/**
 * Builds a workflow from bare logins. The approvers keep the order in which they are given.
 */
const workflow = (approvers: string[], members: string[], isDefault = false) => ({approvers: approvers.map(person), members: members.map(person), isDefault});

/** The writer, and at which field of the workspace its refusal shows. */
const row = (command: Writer[0], act: () => unknown, ...fields: string[]): Writer => [command, act, ...fields.map((field) => `policy_#.${field}`)];
/**
 * For the common case in which a refusal shows under the workspace's own `errorFields`. Rows whose
 * error stands deeper, as at a rate or a member, use `row` with the full path.
 */
const setting = (command: Writer[0], field: string, act: () => unknown) => row(command, act, `errorFields.${field}`);

// Each call is wrapped in a function because the table is built before the tests run.
// `getWorkspace()` inside it then reads the workspace as it is when the row is tried, and not an
// empty store. Where a value is given, it has to differ from the stored one, or the action might
// return without a command and there would be nothing to refuse. The five setters for distance
// rates take the same arguments, so one `map` makes their rows from a command, a function, a field
// and a change.
testWriters(fill, [
    setting(C.SET_POLICY_EXPENSE_MAX_AMOUNT, 'maxExpenseAmount', () => rules.setPolicyMaxExpenseAmount(ID, '12.5')),
    setting(C.SET_POLICY_EXPENSE_MAX_AMOUNT_NO_RECEIPT, 'maxExpenseAmountNoReceipt', () => rules.setPolicyMaxExpenseAmountNoReceipt(ID, '25')),
    setting(C.SET_POLICY_EXPENSE_MAX_AGE, 'maxExpenseAge', () => rules.setPolicyMaxExpenseAge(ID, '30')),
    setting(C.SET_POLICY_PROHIBITED_EXPENSES, 'prohibitedExpenses', () => rules.setPolicyProhibitedExpense(ID, 'alcohol')),
    setting(C.SET_POLICY_REQUIRE_COMPANY_CARDS_ENABLED, 'requireCompanyCardsEnabled', () => rules.setPolicyRequireCompanyCardsEnabled(getWorkspace(), true)),
    setting(C.SET_POLICY_ATTENDEE_TRACKING_ENABLED, 'isAttendeeTrackingEnabled', () => rules.setPolicyAttendeeTrackingEnabled(ID, true)),
    setting(C.UPDATE_CUSTOM_RULES, 'customRules', () => rules.updateCustomRules(ID, '*Keep* receipts')),
    setting(C.SET_POLICY_BILLABLE_MODE, 'defaultBillable', () => rules.setPolicyBillableMode(ID, true)),
    setting(C.DISABLE_POLICY_BILLABLE_MODE, 'disabledFields', () => rules.disableWorkspaceBillableExpenses(ID)),
    setting(C.SET_POLICY_REIMBURSABLE_MODE, 'defaultReimbursable', () => rules.setPolicyReimbursableMode(ID, 'alwaysReimbursable')),
    row(C.SET_WORKSPACE_DEFAULT_SPEND_CATEGORY, () => rules.setWorkspaceDefaultSpendCategory(ID, 'hotel', 'Travel'), 'mccGroup.hotel.errors'),
    setting(C.SET_POLICY_DEFAULT_REPORT_TITLE, TITLE, () => rules.setPolicyDefaultReportTitle(ID, 'Trip')),
    setting(C.SET_POLICY_PREVENT_MEMBER_CREATED_TITLE, TITLE, () => rules.setPolicyPreventMemberCreatedTitle(ID, true)),

    setting(C.ENABLE_POLICY_AUTO_APPROVAL_OPTIONS, 'shouldShowAutoApprovalOptions', () => rules.enableAutoApprovalOptions(ID, true)),
    setting(C.SET_POLICY_AUTOMATIC_APPROVAL_LIMIT, 'autoApproval', () => rules.setPolicyAutomaticApprovalLimit(ID, '50')),
    setting(C.SET_POLICY_AUTOMATIC_APPROVAL_RATE, 'autoApproval', () => rules.setPolicyAutomaticApprovalRate(ID, '7.9')),
    setting(C.ENABLE_POLICY_AUTO_REIMBURSEMENT_LIMIT, 'shouldShowAutoReimbursementLimitOption', () => rules.enablePolicyAutoReimbursementLimit(ID, true)),
    setting(C.SET_POLICY_AUTO_REIMBURSEMENT_LIMIT, 'autoReimbursement', () => rules.setPolicyAutoReimbursementLimit(ID, '50')),
    setting(C.SET_POLICY_PREVENT_SELF_APPROVAL, 'preventSelfApproval', () => rules.setPolicyPreventSelfApproval(ID, true)),

    setting(C.CREATE_WORKSPACE_APPROVAL, 'approvalMode', () => rules.createApprovalWorkflow(workflow([ADA.login, BEN.login], [CAROL]), getWorkspace())),
    setting(C.UPDATE_WORKSPACE_APPROVAL, 'approvalMode', () =>
        rules.updateApprovalWorkflow(workflow([ADA.login], [CAROL], true), [], [person(BEN.login)], getWorkspace()),
    ),
    setting(C.REMOVE_WORKSPACE_APPROVAL, 'approvalMode', () => rules.removeApprovalWorkflow(workflow([BEN.login], [CAROL]), getWorkspace())),
    row(C.ENABLE_POLICY_WORKFLOWS, () => rules.enablePolicyWorkflows(ID, false), 'errorFields.autoReportingFrequency', 'errorFields.areWorkflowsEnabled'),
    setting(C.SET_WORKSPACE_AUTO_REPORTING_FREQUENCY, 'autoReportingFrequency', () => rules.setWorkspaceAutoReportingFrequency(ID, FREQUENCIES.WEEKLY)),
    setting(C.SET_WORKSPACE_AUTO_REPORTING_MONTHLY_OFFSET, 'autoReportingOffset', () => rules.setWorkspaceAutoReportingMonthlyOffset(ID, 3)),
    setting(C.SET_WORKSPACE_AUTO_HARVESTING, 'autoReporting', () => rules.setWorkspaceAutoHarvesting(getWorkspace(), false)),
    setting(C.SET_WORKSPACE_APPROVAL_MODE, 'approvalMode', () => rules.setWorkspaceApprovalMode(ID, ADA.login, 'OPTIONAL')),
    setting(C.SET_WORKSPACE_PAYER, 'reimburser', () => rules.setWorkspacePayer(ID, BEN.login)),
    setting(C.CREATE_WORKSPACE_REPORT_FIELD, 'field_id_PROJECT_CODE', () =>
        rules.createReportField({
            name: 'Project code',
            type: 'text',
            initialValue: '{report:id}',
            listValues: [],
            disabledListValues: [],
            policyExpenseReportIDs: ['5'],
            policy: getWorkspace(),
        }),
    ),
    setting(C.DELETE_POLICY_REPORT_FIELD, 'city', () => rules.deleteReportFields({policy: getWorkspace(), reportFieldsToUpdate: ['city']})),
    setting(C.UPDATE_WORKSPACE_REPORT_FIELD_INITIAL_VALUE, 'city', () =>
        rules.updateReportFieldInitialValue({policy: getWorkspace(), reportFieldID: 'city', newInitialValue: 'Rome'}),
    ),
    setting(C.CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE, 'city', () =>
        rules.addReportFieldListValue({policy: getWorkspace(), reportFieldID: 'city', valueName: 'Bern'}),
    ),
    setting(C.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE, 'city', () =>
        rules.removeReportFieldListValue({policy: getWorkspace(), reportFieldID: 'city', valueIndexes: [0]}),
    ),
    setting(C.ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE, 'city', () =>
        rules.updateReportFieldListValueEnabled({policy: getWorkspace(), reportFieldID: 'city', valueIndexes: [0], enabled: false}),
    ),

    row(C.CREATE_POLICY_DISTANCE_RATE, () => rules.createPolicyDistanceRate(ID, 'D', {customUnitRateID: 'R3', rate: 50}), 'customUnits.D.rates.R3.errors'),
    row(C.DELETE_POLICY_DISTANCE_RATES, () => rules.deletePolicyDistanceRates(ID, distance, ['R2']), 'customUnits.D.rates.R2.errors'),
    setting(C.ENABLE_POLICY_DISTANCE_RATES, 'areDistanceRatesEnabled', () => rules.enablePolicyDistanceRates(ID, false, distance)),
    row(
        C.SET_POLICY_DISTANCE_RATES_UNIT,
        () => rules.setPolicyDistanceRatesUnit(ID, {...distance, attributes: {unit: 'km'}}),
        'customUnits.D.errorFields.attributes',
    ),
    ...(
        [
            [C.SET_POLICY_DISTANCE_RATES_ENABLED, rules.setPolicyDistanceRatesEnabled, 'enabled', {enabled: false}],
            [C.UPDATE_POLICY_DISTANCE_RATE_NAME, rules.updatePolicyDistanceRateName, 'name', {name: 'Lorry'}],
            [C.UPDATE_POLICY_DISTANCE_RATE_VALUE, rules.updatePolicyDistanceRateValue, 'rate', {rate: 95}],
            [C.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE, rules.updateDistanceTaxRate, 'taxRateExternalID', {attributes: {taxRateExternalID: 'T1'}}],
            [
                C.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE,
                rules.updateDistanceTaxClaimableValue,
                'taxClaimablePercentage',
                {attributes: {taxClaimablePercentage: 0.5}},
            ],
        ] as const
    ).map(([command, act, field, change]) => row(command, () => act(ID, distance, [{...van, ...change}]), `customUnits.D.rates.R2.errorFields.${field}`)),

    setting(C.TOGGLE_POLICY_PER_DIEM, 'arePerDiemRatesEnabled', () => rules.enablePerDiem(ID, true)),
    ...[
        () => rules.editPerDiemRateDestination(ID, 'Oslo', days, 'Bergen'),
        () => rules.editPerDiemRateCurrency(ID, 'Oslo', days, 'EUR'),
        () => rules.editPerDiemRateSubrate(ID, 'Oslo', 'S1', days, 'Day'),
        () => rules.editPerDiemRateAmount(ID, 'Oslo', 'S1', days, 6000),
        () => rules.deleteWorkspacePerDiemRates(ID, days, [{rateID: 'Oslo', subRateID: 'S1'}]),
    ].map((act) => row(C.UPDATE_WORKSPACE_CUSTOM_UNIT, act, 'customUnits.P.errorFields.Oslo')),

    row(
        C.SET_WORKSPACE_UBER_CENTRAL_BILL,
        () => rules.changePolicyUberBillingAccount(ID, BEN.login),
        'receiptPartners.uber.errorFields.centralBillingAccountEmail',
    ),
    row(C.TOGGLE_WORKSPACE_UBER_AUTO_INVITE, () => rules.togglePolicyUberAutoInvite(ID, true), 'receiptPartners.uber.errorFields.autoInvite'),
    row(C.TOGGLE_WORKSPACE_UBER_AUTO_REMOVE, () => rules.togglePolicyUberAutoRemove(ID, true), 'receiptPartners.uber.errorFields.autoRemove'),
    row(C.INVITE_WORKSPACE_EMPLOYEES_TO_UBER, () => rules.inviteWorkspaceEmployeesToUber(ID, [CAROL]), `receiptPartners.uber.employees.${CAROL}.errors`),
    row(C.DISCONNECT_WORKSPACE_RECEIPT_PARTNER, () => rules.removePolicyReceiptPartnersConnection(ID, 'uber'), 'receiptPartners.uber.errorFields.name'),
    row(C.SET_POLICY_TAXES_CURRENCY_DEFAULT, () => rules.setWorkspaceCurrencyDefault(ID, 'T2'), 'taxRates.errorFields.defaultExternalID'),
    row(C.SET_POLICY_TAXES_FOREIGN_CURRENCY_DEFAULT, () => rules.setForeignCurrencyDefault(ID, 'T2'), 'taxRates.errorFields.foreignTaxDefault'),
    row(C.SET_POLICY_CUSTOM_TAX_NAME, () => rules.setPolicyCustomTaxName(ID, 'VAT'), 'taxRates.errorFields.name'),
    setting(C.UPDATE_INVOICE_COMPANY_NAME, 'companyName', () => rules.updateInvoiceCompanyName(ID, 'Quay')),
    setting(C.UPDATE_INVOICE_COMPANY_WEBSITE, 'companyWebsite', () => rules.updateInvoiceCompanyWebsite(ID, 'https://quay.example')),
    row(C.UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS, () => rules.updateMemberCustomField(ID, BEN.login, 'customField2', '7'), `employeeList.${BEN.login}.errors`),
]);

// Two writes overlap here: the second is made while the first is unanswered. If the currency
// change put back the rates as it found them, the deleted one would return with its answer.
test('a deleted distance rate stays away when the currency changes before the answer', async () => {
    server.answer(() => ({jsonCode: 200}));
    // R1 goes and R2 is left in `others`. The default of '' is there for the type, since the list
    // might be empty as far as the compiler knows.
    const [gone = '', ...others] = Object.keys(distance.rates);
    rules.deletePolicyDistanceRates(ID, distance, [gone]);
    // The name is passed as it is stored, so the currency is what changes.
    updateGeneralSettings(ID, getWorkspace().name, CONST.CURRENCY.EUR);
    await settle();
    // Keys are compared, so a deleted rate that was left behind with a mark would fail this too.
    expect(Object.keys(getWorkspace().customUnits?.[distance.customUnitID]?.rates ?? {})).toEqual(others);
});

/**
 * Gives the values in the order of the names, so that several fields can be checked with one
 * comparison.
 */
const readFields = (...fields: Array<keyof Policy>) => fields.map((field) => getWorkspace()[field]);

// One row for acceptance and one for refusal. After a refusal the workspace has to be as before:
// account 7 from `fill`, no payer of its own and manual reimbursement. The last column is the
// payment method to be remembered, which is undefined when nothing may be remembered.
test.each([
    [200, 'reimburseYes', BEN.login, 8, 'vbba'],
    [403, 'reimburseManual', undefined, 7, undefined],
] as const)('who pays from which account, when the server says %i', async (jsonCode, choice, payer, bankAccountID, lastMethod) => {
    server.answer(() => ({jsonCode}));
    const reimbursement = {reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES, bankAccountID: 8, reimburserEmail: BEN.login};
    rules.setWorkspaceReimbursement({policyID: ID, ...reimbursement, shouldUpdateLastPaymentMethod: true});
    // Checked before `settle`, because the flag is on only while the answer is awaited. Further
    // down it must be false in both rows.
    expect(getWorkspace().isLoadingWorkspaceReimbursement).toBe(true);
    await settle();
    const {achAccount, isLoadingWorkspaceReimbursement, errorFields} = getWorkspace();
    expect([...readFields('reimbursementChoice', 'reimburser'), achAccount?.bankAccountID, isLoadingWorkspaceReimbursement]).toEqual([
        choice,
        payer,
        bankAccountID,
        false,
    ]);
    // A refusal leaves its error at one field, though the call changed the choice, the payer and
    // the account together.
    expect(Object.keys(errorFields ?? {})).toEqual(jsonCode === 200 ? [] : ['reimbursementChoice']);
    // When `lastMethod` is undefined, the whole expected value is undefined, so after a refusal no
    // method may be stored for this workspace. After acceptance the method counts both for
    // expenses and as the last one used.
    expect(Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD)?.[ID]).toEqual(
        lastMethod && {expense: {name: lastMethod, bankAccountID}, lastUsed: {name: lastMethod, bankAccountID}},
    );
});

// Four writes wait together and only the one for the maximum amount is refused. Taking it back
// must not disturb the frequency, which was changed both before and after it.
test('settings changed offline, the middle one refused: the others stay, and it shows why', async () => {
    // The answer depends on the command and not on the order of arrival, so the test keeps its
    // meaning if the writes are sent in another order.
    server.answer(({command}) => ({jsonCode: command === C.SET_POLICY_EXPENSE_MAX_AMOUNT ? 403 : 200}));
    setIsOffline(true);
    rules.setWorkspaceAutoReportingFrequency(ID, FREQUENCIES.MANUAL);
    rules.setPolicyMaxExpenseAmount(ID, '10');
    // The same field is set twice while offline. The answer to the first write, which chose
    // manual, must not undo this one.
    rules.setWorkspaceAutoReportingFrequency(ID, FREQUENCIES.MONTHLY);
    rules.setWorkspaceAutoReportingMonthlyOffset(ID, 'lastBusinessDayOfMonth');
    // All four changes show before anything is sent. The amount typed as '10' is stored as 1000.
    expect(readFields('autoReportingFrequency', 'harvesting', 'maxExpenseAmount')).toEqual(['monthly', {enabled: true}, 1000]);
    await read(KORUNDKEYS.NETWORK);
    setIsOffline(false);
    await read(KORUNDKEYS.NETWORK);
    await settle();
    // The amount is undefined again because the workspace had none before. The empty
    // `pendingFields` shows that the accepted fields and the refused one have both lost their
    // marks.
    expect(readFields('autoReportingFrequency', 'harvesting', 'autoReportingOffset', 'maxExpenseAmount', 'pendingFields')).toEqual([
        'monthly',
        {enabled: true},
        'lastBusinessDayOfMonth',
        undefined,
        {},
    ]);
    // The keys are compared as a whole, so an error at one of the accepted settings would fail the
    // test.
    expect(Object.keys(getWorkspace().errorFields ?? {})).toEqual(['maxExpenseAmount']);
});

// Checks the step from typed text to the stored and sent form: '12,5' with a decimal comma gives
// 1250, '30.9' days give 30, and '7.9' percent gives 0.07.
test('what is sent is what is stored', async () => {
    const cases: Array<[Writer[0], () => void, object]> = [
        [C.SET_POLICY_EXPENSE_MAX_AMOUNT, () => rules.setPolicyMaxExpenseAmount(ID, ''), {maxExpenseAmount: OFF}],
        [C.SET_POLICY_EXPENSE_MAX_AMOUNT_NO_RECEIPT, () => rules.setPolicyMaxExpenseAmountNoReceipt(ID, '12,5'), {maxExpenseAmountNoReceipt: 1250}],
        [C.SET_POLICY_EXPENSE_MAX_AGE, () => rules.setPolicyMaxExpenseAge(ID, '30.9'), {maxExpenseAge: 30}],
        [C.SET_POLICY_AUTOMATIC_APPROVAL_RATE, () => rules.setPolicyAutomaticApprovalRate(ID, '7.9'), {auditRate: 0.07}],
        [C.SET_WORKSPACE_AUTO_REPORTING_FREQUENCY, () => rules.setWorkspaceAutoReportingFrequency(ID, FREQUENCIES.MANUAL), {frequency: 'manual'}],
        [C.SET_POLICY_PROHIBITED_EXPENSES, () => rules.setPolicyProhibitedExpense(ID, 'alcohol'), {prohibitedExpenses: '{"alcohol":true}'}],
        [
            C.UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS,
            () => rules.updateMemberCustomField(ID, BEN.login, 'customField2', '7'),
            {employees: `[{"email":"${BEN.login}","customField2":"7"}]`},
        ],
    ];
    // All calls are made first and the server's record is read after `settle`, so the writes of
    // all the cases go through together.
    for (const [, act] of cases) {
        act();
    }
    await settle();
    for (const [command, , sent] of cases) {
        // The expected values are turned into text because the server receives its parameters as
        // text: 0.07 is compared as '0.07'. `at(-1)` takes the last request with that command, and
        // `toMatchObject` lets other parameters, such as the workspace ID, go unmentioned.
        expect(server.received(command).at(-1)?.parameters).toMatchObject(
            Object.fromEntries(Object.entries(sent).map(([name, value]) => [name, String(value)])),
        );
    }
});

test('who chooses what is stored sends nothing', async () => {
    // Each value is the stored form of what is chosen below: '50' is 5000, '5' percent is 0.05,
    // and an empty reimbursement limit is 0. The custom rules are stored as HTML but typed as
    // Markdown, so they can only match once they are converted.
    const stored = {
        shouldShowAutoApprovalOptions: true,
        autoApproval: {limit: 5000, auditRate: 0.05},
        preventSelfApproval: false,
        customRules: '<strong>Keep</strong>',
        shouldShowAutoReimbursementLimitOption: false,
        autoReimbursement: {limit: 0},
    };
    await Korund.merge(KEY, stored);
    // Offline, a write that was made by mistake would stay in the queue, where the check at the
    // end finds it.
    setIsOffline(true);
    rules.enableAutoApprovalOptions(ID, true);
    rules.setPolicyAutomaticApprovalLimit(ID, '50');
    rules.setPolicyAutomaticApprovalRate(ID, '5');
    rules.enablePolicyAutoReimbursementLimit(ID, false);
    rules.setPolicyAutoReimbursementLimit(ID, '');
    rules.setPolicyPreventSelfApproval(ID, false);
    rules.updateCustomRules(ID, '*Keep*');
    // These two compare with the title field that `fill` stores, with its formula and `deletable:
    // true`.
    rules.setPolicyDefaultReportTitle(ID, '{report:type}');
    rules.setPolicyPreventMemberCreatedTitle(ID, false);
    // The member has no such field stored, and empty text counts as the same.
    rules.updateMemberCustomField(ID, BEN.login, 'customField1', '');
    // The next two have nothing they could save: an amount of 0, and a destination that the unit
    // doesn't have.
    rules.editPerDiemRateAmount(ID, 'Oslo', 'S1', days, 0);
    rules.editPerDiemRateCurrency(ID, 'Nowhere', days, 'EUR');
    // Carol submits to Ben already, so this workflow changes nobody.
    rules.createApprovalWorkflow(workflow([BEN.login], [CAROL]), getWorkspace());
    // One check for all the calls above: a single queued write from one of them makes it fail.
    expect(Korund.getAll(COLLECTION.QUEUED_WRITE)).toEqual({});
});

test('each way of paying cash expenses back is read as it was written', () => {
    // The choices are tried one after another on the same workspace, so each has to replace
    // whatever the one before it wrote. Nothing is awaited, because the stored values change as
    // soon as the action is called.
    for (const choice of Object.values(CASH_EXPENSE_REIMBURSEMENT_CHOICES)) {
        rules.setPolicyReimbursableMode(ID, choice);
        expect(getCashExpenseReimbursableMode(getWorkspace())).toBe(choice);
    }
});

// Each command names the fields that stay, so the second one has to leave out a field whose
// deletion hasn't been answered yet.
test('fields that go are left out of those that stay, also while they wait', async () => {
    setIsOffline(true);
    // A third field is added to the title and the city from `fill`, so that something is left to
    // name after each of the two deletions.
    await Korund.merge(KEY, {fieldList: {team: {fieldID: 'team', name: 'Team', type: 'text'}}});
    rules.deleteReportFields({policy: getWorkspace(), reportFieldsToUpdate: ['city']});
    // The workspace is read again here, and in it the city is still present but marked for
    // deletion. This is the state that the check on `pendingAction` is there for.
    rules.deleteReportFields({policy: getWorkspace(), reportFieldsToUpdate: ['team']});
    setIsOffline(false);
    await read(KORUNDKEYS.NETWORK);
    await settle();
    // Takes the field IDs out of each request, in the order in which the server received them.
    const staying = server
        .received(C.DELETE_POLICY_REPORT_FIELD)
        .map(({parameters: {reportFields}}) => JSON.parse(String(reportFields)).map(({fieldID}: {fieldID: string}) => fieldID));
    // The first command keeps the title and the team, the second only the title. If the waiting
    // city were counted as staying, it would appear in the second list.
    expect(staying).toEqual([[TITLE, 'team'], [TITLE]]);
    // Once both are answered, the deleted fields are gone from the store and not just marked.
    expect(Object.keys(getWorkspace().fieldList ?? {})).toEqual([TITLE]);
});

// Both answers have to open the final dialog, and only its title tells success from failure.
test.each([
    [200, 'spreadsheet.importSuccessfulTitle'],
    [403, 'spreadsheet.importFailedTitle'],
])('an import that the server answers with %i says so in its dialog', async (jsonCode, titleKey) => {
    server.answer(() => ({jsonCode}));
    // The two destinations are sent as a list, and the 2 is the count for the message.
    rules.importPerDiemRates(ID, 'P', Object.values(days.rates), 2);
    await settle();
    // One request in both cases: a refused import isn't sent again.
    expect(server.received(C.IMPORT_PER_DIEM_RATES)).toHaveLength(1);
    expect(Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET)).toMatchObject({shouldFinalModalBeOpened: true, importFinalModal: {titleKey}});
});
