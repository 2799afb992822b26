import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getDistanceRateCustomUnit, getPerDiemCustomUnit} from '@/libs/model/PolicyUtils/facts/customUnits';
import {FESTIVAL_ID as policyID} from '../../demo/festival';
import {createID} from '../../records/builders';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {type RunningServer, startServer, TestClient} from '../../testing';

let server: RunningServer;
let maya: TestClient;

beforeAll(async () => {
    server = await startServer({isDev: true});
    maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
});
afterAll(() => server.close());

const getPolicy = () => server.services.store.getPolicy(policyID);
const getCars = () => getDistanceRateCustomUnit(getPolicy());
const getDays = () => getPerDiemCustomUnit(getPolicy());
const send = async (command: Parameters<TestClient['send']>[0], sent: Record<string, string | boolean>) =>
    (await maya.send(command, {policyID, ...sent})).jsonCode;

test('a trip that was priced before the rate changed gets the new price and its tax; a tax that was typed in for the right price stays', async () => {
    const unit = getCars();
    const [car] = Object.values(unit?.rates ?? {});
    const customUnitRateArray = JSON.stringify([{...car, rate: 200}]);
    expect(await send('UpdatePolicyDistanceRateValue', {customUnitID: unit?.customUnitID ?? '', customUnitRateArray})).toBe(200);
    const chatReportID = findExpenseChat(server.services.store, policyID, maya.accountID)?.reportID;
    const drive = async (amount: number, taxAmount: number, unit = {}) => {
        const ids = {transactionID: createID(), reportActionID: createID(), chatReportID};
        const way = {distance: 10, customUnitRateID: car?.customUnitRateID ?? '', currency: 'USD', created: '2026-12-01', taxCode: 'id_SALES'};
        await maya.send('CreateDistanceRequest', {...ids, ...way, ...unit, amount, taxAmount});
        return server.services.store.getTransaction(ids.transactionID);
    };
    // Half of it can be reclaimed, at 8%.
    expect(await drive(700, 26)).toMatchObject({amount: -2000, taxAmount: -74});
    expect(await drive(2000, 11)).toMatchObject({amount: -2000, taxAmount: -11});
    // Typed before the workspace changed from kilometres to miles.
    expect(await drive(2000, 11, {distanceUnit: 'km'})).toMatchObject({amount: -1242, comment: {customUnit: {quantity: 6.21, distanceUnit: 'mi'}}});
});

test('a new rate prices a way, and an expense shows that its rate has gone', async () => {
    const customUnitID = getCars()?.customUnitID ?? '';
    const rate = {customUnitRateID: 'BOAT', name: 'Boat', rate: 200, currency: 'USD', enabled: true};
    expect(await send('CreatePolicyDistanceRate', {customUnitID: 'No such unit', customUnitRate: JSON.stringify(rate)})).toBe(400);
    expect(await send('CreatePolicyDistanceRate', {customUnitID, customUnitRate: JSON.stringify(rate)})).toBe(200);

    const transactionID = createID();
    const chatReportID = findExpenseChat(server.services.store, policyID, maya.accountID)?.reportID;
    const ids = {transactionID, reportActionID: createID(), iouReportID: createID(), chatReportID};
    const way = {distance: 10, customUnitRateID: 'BOAT', amount: 2000, currency: 'USD', created: '2026-12-01'};
    expect((await maya.send('CreateDistanceRequest', {...ids, ...way, category: 'Production'})).jsonCode).toBe(200);
    const {store} = server.services;
    const isOutOfPolicy = () =>
        !!store.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID))?.some(({name}) => name === 'customUnitOutOfPolicy');
    expect([store.getTransaction(transactionID)?.amount, isOutOfPolicy()]).toEqual([-2000, false]);

    const switchTo = (enabled: boolean) => send('SetPolicyDistanceRatesEnabled', {customUnitID, customUnitRateArray: JSON.stringify([{...rate, enabled}])});
    await switchTo(false);
    expect(isOutOfPolicy()).toBe(true);
    await switchTo(true);
    expect(isOutOfPolicy()).toBe(false);
    await send('DeletePolicyDistanceRates', {customUnitID, customUnitRateID: 'BOAT'});
    expect([isOutOfPolicy(), getCars()?.rates.BOAT]).toEqual([true, undefined]);
});

test('allowances that were downloaded can be brought in again, with new ones beside them', async () => {
    const customUnitID = getDays()?.customUnitID ?? '';
    const form = new URLSearchParams({authToken: maya.authToken ?? '', policyID});
    const download = async () => (await (await fetch(`${server.url}api/ExportPerDiemCSV?`, {method: 'POST', body: form})).text()).split(/\r?\n/).slice(0, 2);
    expect(await download()).toEqual(['"Destination","Subrate","Amount","Currency"', '"Portugal","Full day",50.00,"EUR"']);
    // Spreadsheet programs there would find a single column, and no numbers.
    await maya.send('UpdatePreferredLocale', {value: 'de'});
    expect(await download()).toEqual(['"Reiseziel";"Teilpauschale";"Betrag";"Währung"', '"Portugal";"Full day";50,00;"EUR"']);

    const destination = (name: string, rate: number) => ({customUnitRateID: name, name, currency: 'EUR', subRates: [{id: createID(), name: 'Full day', rate}]});
    const customUnitRates = JSON.stringify([destination('Portugal', 5500), destination('constructor', 4000)]);
    expect(await send('ImportPerDiemRates', {customUnitID, customUnitRates})).toBe(200);
    const amounts = Object.values(getDays()?.rates ?? {}).map(({name, subRates = []}) => [name, subRates[0]?.rate]);
    expect(amounts).toEqual([
        ['Portugal', 5500],
        ['United States', 6800],
        ['constructor', 4000],
    ]);
});
