import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy, Report} from '@/types';
import {ARCHITECTS_ID, BRIDGE_ID, TRIP_PEOPLE} from '../../demo/areas/trips';
import {createID} from '../../records/builders';
import {control, findValue, type RunningServer, startServer, TestClient} from '../../testing';

const DAY_MS = 24 * 60 * 60 * 1000;
const {CHAT_TYPE, TYPE} = CONST.REPORT;
const {NVP_TRAVEL_SETTINGS, TRAVEL_PROVISIONING} = KORUNDKEYS;

let server: RunningServer;
let amara: TestClient;
let lucia: TestClient;

beforeEach(async () => {
    server = await startServer({isDev: true});
    [amara, lucia] = [new TestClient(server.url), new TestClient(server.url)];
    await amara.signIn(TRIP_PEOPLE.amara);
    await lucia.signIn(TRIP_PEOPLE.lucia);
});
afterEach(() => server.close());

const listTrips = (policyID: string): Report[] => server.services.store.listReportsOfPolicy(policyID).filter(({chatType}) => chatType === CHAT_TYPE.TRIP_ROOM);

/** The form of the travel site, as its page sends it. */
async function sendForm(client: TestClient, policyID: string, fields: Record<string, string>): Promise<string> {
    const {spotnanaToken} = await client.send('GenerateSpotnanaToken', {policyID});
    const body = new URLSearchParams({authCode: String(spotnanaToken), ...fields});
    const answer = await fetch(`${server.url}dev/travel/auth/code`, {method: 'POST', body});
    return `${answer.status} ${await answer.text()}`;
}

test('only an admin sets a company up, and for a domain of its own', async () => {
    const accept = async (client: TestClient, domain: string) => {
        const answer = await client.send('AcceptSpotnanaTerms', {domain, policyID: client === lucia ? ARCHITECTS_ID : BRIDGE_ID});
        return [answer.jsonCode, findValue(answer, TRAVEL_PROVISIONING)];
    };
    const denied = [403, {error: CONST.TRAVEL.PROVISIONING.ERROR_PERMISSION_DENIED}];
    expect(await accept(lucia, 'fernhill.example')).toEqual(denied);
    expect(await accept(amara, 'other.example')).toEqual(denied);
    await control(server.url, {do: 'troubleOutside', system: 'travelSite', trouble: 'needsVerification', times: 1});
    expect(await accept(amara, 'stonebridge.example')).toEqual([403, {error: CONST.TRAVEL.PROVISIONING.ERROR_ADDITIONAL_VERIFICATION_REQUIRED}]);
    expect(server.services.store.getPolicy(BRIDGE_ID)?.travelSettings?.hasAcceptedTerms).toBeUndefined();
    expect(await accept(amara, 'stonebridge.example')).toEqual([200, {spotnanaToken: expect.any(String)}]);
    expect(server.services.store.getPolicy(BRIDGE_ID)?.travelSettings).toMatchObject({hasAcceptedTerms: true});
    await amara.send('TravelSignupRequest', {});
    expect(findValue(await amara.send('OpenApp'), NVP_TRAVEL_SETTINGS)).toEqual({hasAcceptedTerms: true, lastTravelSignupRequestTime: expect.any(Number)});
});

test('a booked trip arrives as a room with its expenses, and changes with the bookings', async () => {
    const {store} = server.services;
    const before = new Set(listTrips(ARCHITECTS_ID).map(({reportID}) => reportID));
    expect(await sendForm(lucia, ARCHITECTS_ID, {do: 'book', trip: 'lisbon', startDay: '2027-03-01'})).toMatch(/^200 .*Booked/s);
    const findRoom = () => listTrips(ARCHITECTS_ID).find(({reportID}) => !before.has(reportID));
    const room = findRoom();
    const [flights, stay] = room?.tripData?.payload?.pnrs ?? [];
    const listExpenses = () =>
        server.services.store
            .listReportsOfPolicy(ARCHITECTS_ID)
            .filter(({chatReportID}) => chatReportID === room?.reportID)
            .flatMap(({reportID, type, total}) => store.listTransactionsOfReport(reportID).map((id) => [type, total, store.getTransaction(id)?.merchant]))
            .sort(([, first = 0], [, second = 0]) => Number(first) - Number(second));
    expect(listExpenses()).toEqual([
        ['expense', -70_040, 'Atlantic Air'],
        ['expense', -51_000, 'Harbour View Hotels'],
        ['expense', -7870, 'Tagus Cars'],
    ]);
    const tripID = room?.tripData?.tripID ?? '';
    // It is nobody else's to change.
    expect(await sendForm(amara, BRIDGE_ID, {do: 'cancel', tripID, bookingID: stay?.pnrId ?? ''})).toMatch(/^404/);
    await sendForm(lucia, ARCHITECTS_ID, {do: 'delay', tripID, bookingID: flights?.pnrId ?? ''});
    const first = findRoom()?.tripData?.payload?.pnrs?.[0]?.data?.airPnr?.legs?.[0]?.flights?.[0];
    expect(first?.departureDateTime).toEqual({iso8601: '2027-03-01T20:35:00-05:00'});
    await sendForm(lucia, ARCHITECTS_ID, {do: 'cancel', tripID, bookingID: stay?.pnrId ?? ''});
    expect(listExpenses().map(([, , merchant]) => merchant)).toEqual(['Atlantic Air', 'Tagus Cars']);
    const actions = store.actions.readPage(room?.reportID ?? '', 2).actions;
    expect(actions.map(({actionName}) => actionName)).toEqual(['TRAVEL_UPDATE', 'TRAVEL_UPDATE']);
    expect(store.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, room?.reportID ?? ''))?.tripData?.payload?.tripPaymentInfo?.totalFare?.amount).toBeCloseTo(779.1);
});

test.each([
    ['still open', {stateNum: 0, statusNum: 0}, []],
    ['submitted', {stateNum: 1, statusNum: 1}, []],
    ['approved', {stateNum: 2, statusNum: 3}, []],
    ['repaid', {stateNum: 2, statusNum: 4}, ['TRAVEL_UPDATE']],
] as const)('a canceled booking on a report that is %s is claimed no longer, or is told there, and leaves the others alone', async (_state, state, told) => {
    const {store} = server.services;
    const before = new Set(store.listReportsOfPolicy(ARCHITECTS_ID).map(({reportID}) => reportID));
    await sendForm(lucia, ARCHITECTS_ID, {do: 'book', trip: 'boston', startDay: '2027-03-01'});
    const added = store.listReportsOfPolicy(ARCHITECTS_ID).filter(({reportID}) => !before.has(reportID));
    const tripID = added.find(({chatType}) => chatType === CHAT_TYPE.TRIP_ROOM)?.tripData?.tripID ?? '';
    const [first = '', second = ''] = added.filter(({type}) => type === TYPE.EXPENSE).map(({reportID}) => reportID);
    const [[canceled = ''], [other = '']] = [first, second].map((reportID) => store.listTransactionsOfReport(reportID)) as [string[], string[]];
    // Both costs are on the report of the one that is canceled.
    await lucia.send('ChangeTransactionsReport', {transactionList: other, reportID: first});
    store.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, first), {...store.getReport(first), ...state} as Report);
    const bookingID = store.getTransaction(canceled)?.receipt?.reservationList?.[0]?.reservationID ?? '';
    expect(await sendForm(lucia, ARCHITECTS_ID, {do: 'cancel', tripID, bookingID})).toMatch(/^200/);
    expect(store.listTransactionsOfReport(first).toSorted()).toEqual((told.length > 0 ? [canceled, other] : [other]).toSorted());
    expect(store.getReport(first)).toMatchObject(state);
    expect(store.actions.listNamed(first, 'TRAVEL_UPDATE').map(({actionName}) => actionName)).toEqual(told);
});

test('a trip is handed in once it is over, its receipts follow it to other reports, and nobody has to approve what was canceled', async () => {
    const {clock, store} = server.services;
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, ARCHITECTS_ID);
    const before = new Set(store.listReportsOfPolicy(ARCHITECTS_ID).map(({reportID}) => reportID));
    store.set(key, {...(store.get(key) as Policy), autoReporting: true, harvesting: {enabled: true}, autoReportingFrequency: 'trip'});
    const startDay = new Date(clock.now() + 20 * DAY_MS).toISOString().slice(0, 10);
    await sendForm(lucia, ARCHITECTS_ID, {do: 'book', trip: 'lisbon', startDay});
    const added = store.listReportsOfPolicy(ARCHITECTS_ID).filter(({reportID}) => !before.has(reportID));
    const tripID = added.find(({chatType}) => chatType === CHAT_TYPE.TRIP_ROOM)?.tripData?.tripID ?? '';
    const costs = added.flatMap(({reportID, type}) =>
        (type === TYPE.EXPENSE ? store.listTransactionsOfReport(reportID) : []).map((transactionID) => ({reportID, transactionID})),
    );
    const find = (merchant: string) =>
        costs.find(({transactionID}) => store.getTransaction(transactionID)?.merchant === merchant) ?? {reportID: '', transactionID: ''};
    const [flight, stay, car] = [find('Atlantic Air'), find('Harbour View Hotels'), find('Tagus Cars')];
    const readBooking = ({transactionID}: typeof flight) => store.getTransaction(transactionID)?.receipt?.reservationList?.[0];
    const change = (what: string, cost: typeof flight) => sendForm(lucia, ARCHITECTS_ID, {do: what, tripID, bookingID: readBooking(cost)?.reservationID ?? ''});

    await lucia.send('ChangeTransactionsReport', {transactionList: flight.transactionID, reportID: stay.reportID});
    const planned = readBooking(flight)?.start?.date;
    await change('delay', flight);
    expect(readBooking(flight)?.start?.date).not.toBe(planned);

    const passDays = (days: number) => control(server.url, {do: 'moveClock', milliseconds: days * DAY_MS});
    const readState = ({reportID}: typeof flight) => store.getReport(reportID)?.statusNum;
    await passDays(5);
    expect([readState(stay), readState(car)]).toEqual([0, 0]);
    await passDays(40);
    expect([readState(stay), readState(car)]).toEqual([1, 1]);
    await lucia.signIn(TRIP_PEOPLE.lucia);
    await change('cancel', car);
    expect(store.getReport(car.reportID)).toBeUndefined();
});

test('what a trip costs goes to the category for travel, whatever it is called', async () => {
    const {store} = server.services;
    const policyID = createID();
    await amara.send('CreateWorkspace', {policyID, policyName: 'Bridges', type: 'corporate'});
    await amara.send('RenameWorkspaceCategory', {policyID, categories: JSON.stringify({Travel: 'Reisen'})});
    await amara.send('AcceptSpotnanaTerms', {domain: 'stonebridge.example', policyID});
    expect(await sendForm(amara, policyID, {do: 'book', trip: 'boston', startDay: '2027-03-01'})).toMatch(/^200 .*Booked/s);
    const expenses = store.listReportsOfPolicy(policyID).flatMap(({reportID}) => store.listTransactionsOfReport(reportID));
    expect(expenses.map((id) => store.getTransaction(id)?.category)).toEqual(['Reisen', 'Reisen']);
});
