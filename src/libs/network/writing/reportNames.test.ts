/*
 * Checks that report titles built from a workspace's formula follow a change as soon as it shows,
 * and go back when the server refuses it. Before each test a workspace, a report and an expense
 * are stored that agree with the formula. `change` then sends updates through `write`, under one
 * command whatever records they touch, and `title` reads the result without waiting. `settle`
 * brings in the answer. Some tests go offline to keep it away, so the connection is restored after
 * each one.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundUpdate} from '@/korund';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {IntlStore} from '@/languages';
import {updateReportName} from '@/libs/actions/Report/reportFields';
import {getTitleFieldFromRNVP} from '@/libs/model/OptimisticReportNames';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getReport} from '@/libs/records/reports';
import {anExpense, anExpenseReport, aWorkspace, MAYA, putRecords, STATE, WORKSPACE_ID} from '../../../../tests/builders';
import {read, server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {write} from '../API';
import {setIsOffline} from '../connection/NetworkActions';

const {COLLECTION} = KORUNDKEYS;

/**
 * The name is what the formula set in `beforeEach` gives for the stored records, so a title that
 * is taken back must equal it again.
 */
const report = anExpenseReport({reportName: 'Studio, 2024-03-01, $25.00'});
const reportKey = (id = report.reportID) => memberKey(COLLECTION.REPORT, id);
const expenseKey = memberKey(COLLECTION.TRANSACTION, '500');
const title = (id = report.reportID) => getReport(id)?.reportName;

/**
 * Tests call this again after `beforeEach` when they need a formula other than the three-part one.
 */
function setFormula(defaultValue: string) {
    const fieldID = CONST.POLICY.FIELDS.FIELD_LIST_TITLE;
    return putRecords({workspaces: [aWorkspace({fieldList: {[fieldID]: {fieldID, name: 'title', type: 'formula', defaultValue}}})]});
}

function change(...optimisticData: KorundUpdate[]) {
    // The failure data cover only the updates passed in. What a refusal does to the title has to
    // come from what `write` adds itself. As an argument they are built before the change shows.
    write(WRITE_COMMANDS.DELETE_REPORT_FIELD, {reportID: report.reportID, fieldID: 'any'}, {optimisticData, failureData: buildFailureUpdates(optimisticData)});
}

setUpTestApp();
beforeEach(async () => {
    await IntlStore.load('en');
    await Korund.set(KORUNDKEYS.CURRENCY_LIST, {USD: {symbol: '$', name: 'Dollar', ISO4217: '840'}, EUR: {symbol: '€', name: 'Euro', ISO4217: '978'}});
    // The titles depend on this beta. The last test empties the list and expects the name to stay.
    await Korund.set(KORUNDKEYS.BETAS, [CONST.BETAS.CUSTOM_REPORT_NAMES]);
    await setFormula('{report:policyname}, {report:startdate}, {report:total}');
    await putRecords({reports: [report], expenses: [anExpense(report)]});
});
afterEach(() => {
    // First online, then settle: writes left by an offline test can only be sent and finished in
    // this order, before the next test begins.
    setIsOffline(false);
    return settle();
});

// Each row changes one kind of record the formula reads, and only the matching part of the title
// moves. Totals of an expense report are negative and in cents, so -4000 reads $40.00.
test.each([
    ['the report', mergeUpdate(reportKey(), {total: -4000}), 'Studio, 2024-03-01, $40.00'],
    ['its workspace', mergeUpdate(memberKey(COLLECTION.POLICY, WORKSPACE_ID), {name: 'Atelier'}), 'Atelier, 2024-03-01, $25.00'],
    ['an expense', mergeUpdate(expenseKey, {modifiedCreated: '2024-02-10'}), 'Studio, 2024-02-10, $25.00'],
])('a change to %s shows in the title at once, and no longer when the server refuses it', async (_, update, expected) => {
    server.answer(() => ({jsonCode: 403}));
    change(update);
    expect(title()).toBe(expected);

    await settle();
    expect(title()).toBe(report.reportName);
});

test('a title follows what its formula reads about people in the workspace', async () => {
    await setFormula('{report:submit:from:userid}');
    // With an empty name to begin with, 'M7' can only come from the formula.
    await putRecords({people: [MAYA], reports: [{...report, reportName: ''}]});
    change(mergeUpdate(memberKey(COLLECTION.POLICY, WORKSPACE_ID), {employeeList: {[MAYA.login]: {employeeUserID: 'M7'}}}));
    expect(title()).toBe('M7');
});

test('archived reports and those past approval keep their title when the workspace is renamed', async () => {
    await setFormula('{report:policyname}');
    const named = (reportID: string) => anExpenseReport({reportID, reportName: 'Studio'});
    // `stateNum` follows the spread, so it wins over whatever `STATE.paid` brings. Report 20 is
    // thus past approval and 21 is archived, and both must keep 'Studio'.
    await putRecords({reports: [named('12'), {...named('20'), ...STATE.paid, stateNum: CONST.REPORT.STATE_NUM.BILLING}], archived: [named('21')]});
    change(mergeUpdate(memberKey(COLLECTION.POLICY, WORKSPACE_ID), {name: 'Atelier'}));
    expect([title(), title('20'), title('21')]).toEqual(['Atelier', 'Studio', 'Studio']);
});

test('a new report gets its title, and leaves nothing behind when it is refused', async () => {
    await setFormula('{report:total}');
    server.answer(() => ({jsonCode: 403}));
    change(setUpdate(reportKey('20'), anExpenseReport({reportID: '20', spend: 900})));
    expect(title('20')).toBe('$9.00');

    await settle();
    // The title field is stored apart from the report, so both have to be looked for after the
    // refusal.
    expect([getReport('20'), getTitleFieldFromRNVP('20')]).toEqual([undefined, undefined]);
});

test('a title doesn’t say 0 while the only receipt is being read', async () => {
    await setFormula('{report:total}, {report:reimbursable}');
    // Offline, no answer can change the records between the two looks at the title.
    setIsOffline(true);
    const fresh = anExpenseReport({reportID: '20', spend: 0});
    const scan = anExpense(fresh, {transactionID: '501', spend: 0, receipt: {source: 'a.jpg', state: CONST.IOU.RECEIPT_STATE.SCANNING}});
    change(setUpdate(reportKey('20'), fresh), setUpdate(memberKey(COLLECTION.TRANSACTION, '501'), scan));
    expect(title('20')).toBe('Pending..., Pending...');
    // The receipt is still being read, but the report now has a total. That is enough for both
    // parts to show an amount.
    change(mergeUpdate(reportKey('20'), {total: -4000}));
    expect(title('20')).toBe('$40.00, $40.00');
});

test('a report follows the formula until it is named by hand', async () => {
    setIsOffline(true);
    // Its expense comes in the same change, so its first title has no date of that expense yet.
    const fresh = anExpenseReport({reportID: '20', spend: 900});
    change(
        setUpdate(reportKey('20'), fresh),
        setUpdate(memberKey(COLLECTION.TRANSACTION, '501'), anExpense(fresh, {transactionID: '501', created: '2024-01-05'})),
    );
    // By now the expense is stored, so the title made anew for this total also gets its date,
    // 2024-01-05.
    change(mergeUpdate(reportKey('20'), {total: -4000}));
    expect(title('20')).toBe('Studio, 2024-01-05, $40.00');

    for (const reportID of ['20', report.reportID]) {
        updateReportName(reportID, 'Lisbon');
        expect(title(reportID)).toBe('Lisbon');
        // The total and the workspace's name both feed the formula, and would change a title that
        // still followed it. The ID in the name makes it a new one in each round.
        change(mergeUpdate(reportKey(reportID), {total: -5000}), mergeUpdate(memberKey(COLLECTION.POLICY, WORKSPACE_ID), {name: `Atelier ${reportID}`}));
        expect(title(reportID)).toBe('Lisbon');
    }
});

test('when a title by hand is refused, the report has its title field again', async () => {
    // The new report is settled before the server starts to refuse, so only the renaming is taken
    // back later.
    change(setUpdate(reportKey('20'), anExpenseReport({reportID: '20'})));
    await settle();
    server.answer(() => ({jsonCode: 403}));
    updateReportName('20', 'Lisbon');
    expect(getTitleFieldFromRNVP('20')).toBeUndefined();

    await settle();
    expect(getTitleFieldFromRNVP('20')).toBeDefined();
});

test('a title does not bring back a report that the same change removes', () => {
    // The new date calls for a new title, but the report goes in the same change. A name merged in
    // after that would leave a report made of little else.
    change(mergeUpdate(expenseKey, {modifiedCreated: '2024-02-10'}), setUpdate(reportKey(), null));
    expect(getReport(report.reportID)).toBeUndefined();
});

test('offline, a title in another currency is marked as waiting until the server has answered', async () => {
    await setFormula('{report:total:EUR}');
    setIsOffline(true);
    // The formula wants euros, and offline the old name stays and only gets the pending mark.
    change(mergeUpdate(reportKey(), {total: -4000}));
    expect(await read(reportKey())).toMatchObject({reportName: report.reportName, pendingFields: {reportName: 'update'}});

    setIsOffline(false);
    await read(KORUNDKEYS.NETWORK);
    await settle();
    expect(getReport(report.reportID)?.pendingFields?.reportName).toBeUndefined();
});

test.each([
    ['without the beta', () => Korund.set(KORUNDKEYS.BETAS, [])],
    ['with a formula that does not parse', () => setFormula('{{report:total}')],
])('%s the title stays', async (_, prepare) => {
    // Runs after `beforeEach`, so it undoes one condition of an otherwise working setup. The total
    // must still arrive, which shows that the change itself went through and just the title was
    // left alone.
    await prepare();
    change(mergeUpdate(reportKey(), {total: -4000}));
    expect(getReport(report.reportID)).toMatchObject({reportName: report.reportName, total: -4000});
});
