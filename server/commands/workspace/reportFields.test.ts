import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {createID} from '../../records/builders';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {type RunningServer, startServer, TestClient} from '../../testing';

const {REPORT_VIOLATIONS} = KORUNDKEYS.COLLECTION;

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;
let reportID: string;

const change = (command: Parameters<TestClient['send']>[0], sent: Record<string, string | boolean>) => maya.send(command, {policyID: FESTIVAL_ID, ...sent});
const getReport = () => server.services.store.getReport(reportID);
const getMissing = () => Object.keys(server.services.store.get(memberKey(REPORT_VIOLATIONS, reportID))?.fieldRequired ?? {});
const getValue = (fieldID: string) => getReport()?.fieldList?.[fieldID]?.value;

async function addField(name: string, type: string, defaultValue = '', more: object = {}) {
    const fieldID = `field_id_${name.toUpperCase()}`;
    const field = {fieldID, name, type, defaultValue, target: 'expense', values: [], disabledOptions: [], deletable: false, ...more};
    expect((await change('CreateWorkspaceReportField', {reportFields: JSON.stringify([field])})).jsonCode).toBe(200);
    return fieldID;
}

beforeAll(async () => {
    server = await startServer({isDev: true});
    [maya, priya] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn('maya@example.com');
    await priya.signIn('priya@example.com');
});
afterAll(() => server.close());

beforeEach(async () => {
    reportID = createID();
    const ids = {transactionID: createID(), reportActionID: createID(), iouReportID: reportID};
    const chatReportID = findExpenseChat(server.services.store, FESTIVAL_ID, priya.accountID)?.reportID;
    await priya.send('RequestMoney', {...ids, chatReportID, amount: 2500, currency: 'USD', created: '2026-03-01', merchant: 'Paper & Co'});
});

test('fields are asked for until they are filled in, also on a report that is there already', async () => {
    await change('EnablePolicyReportFields', {enabled: true});
    const client = await addField('Client', 'text');
    const place = await addField('Place', 'list', 'Oslo', {values: ['Oslo', 'Rome'], disabledOptions: [false, false]});
    const total = await addField('Sum', 'formula', '{report:total} for {field:Client}');
    expect([getMissing(), getValue(place)]).toEqual([[client], 'Oslo']);

    await priya.send('SetReportField', {reportID, fieldID: client, value: 'Harbour Tea', reportActionID: createID()});
    expect([getMissing(), getValue(total)]).toEqual([[], '$25.00 for Harbour Tea']);

    // The app names the fields that stay. What has been filled in is not lost.
    const staying = Object.values(server.services.store.getPolicy(FESTIVAL_ID)?.fieldList ?? {}).filter(({fieldID}) => fieldID !== client);
    await change('DeletePolicyReportField', {reportFields: JSON.stringify(staying)});
    expect(Object.keys(server.services.store.getPolicy(FESTIVAL_ID)?.fieldList ?? {})).toEqual(staying.map(({fieldID}) => fieldID));
    expect(getValue(client)).toBe('Harbour Tea');
});

test('titles follow the formula until somebody gives one by hand, where that is allowed', async () => {
    const rename = (reportName: string) => priya.send('SetReportName', {reportID, reportName});
    await change('SetPolicyDefaultReportTitle', {value: '{report:submit:from:firstname}, {report:startdate:MM/YYYY}: {report:total}'});
    expect(getReport()?.reportName).toBe('Priya, 03/2026: $25.00');
    await change('SetPolicyPreventMemberCreatedTitle', {enforced: true});
    expect((await rename('My trip')).jsonCode).toBe(403);
    await change('SetPolicyPreventMemberCreatedTitle', {enforced: false});
    expect((await rename('My trip')).jsonCode).toBe(200);
    await change('SetPolicyDefaultReportTitle', {value: 'All: {report:id}'});
    expect(getReport()?.reportName).toBe('My trip');
});
