/*
 * Checks which period a report is named after, and that it is handed in under that same name when
 * the server has slept past the period's end. Every case sets a title formula and a reporting
 * frequency, puts two expenses on one report, and looks at it before and after the clock jumps.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy} from '@/types';
import {beginOn} from '../../../tests/setup/beginOn';
import {FESTIVAL_ID} from '../../demo/festival';
import {control, type RunningServer, startServer, TestClient} from '../../testing';
import {createID} from '../builders';
import {findExpenseChat} from './reportPlaces';

const KEY = memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID);

let server: RunningServer;

// Each case changes the policy, so each gets a server of its own. The clock is set first, because
// the server starts by it.
beforeEach(async () => {
    beginOn('2027-02-11T02:00:00Z');
    server = await startServer({isDev: true});
});
afterEach(() => server.close());

const signIn = async () => {
    const priya = new TestClient(server.url);
    await priya.signIn('priya@example.com');
    return priya;
};

/** The machine sleeps, and no timer runs meanwhile. */
async function sleepUntil(time: string): Promise<void> {
    beginOn(time);
    // What comes about on waking needs a moment.
    await control(server.url, {do: 'moveClock', milliseconds: 1000});
}

// She lives in New York, where it is still the tenth. Whoever sleeps through the end of a period hands in that one's report on waking.
test.each<[Partial<Policy>, string]>([
    [{autoReportingFrequency: 'immediate'}, '2027-02-10 to 2027-02-10'],
    [{autoReportingFrequency: 'weekly'}, '2027-02-08 to 2027-02-14'],
    [{autoReportingFrequency: 'semimonthly'}, '2027-02-01 to 2027-02-15'],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 'lastDayOfMonth'}, '2027-02-01 to 2027-02-28'],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 20}, '2027-01-21 to 2027-02-20'],
    [{autoReportingFrequency: 'trip'}, '2027-02-07 to 2027-02-09'],
])('with %j a report is submitted as that of %s', async (settings, period) => {
    const {store} = server.services;
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const title = '{report:autoreporting:start} to {report:autoreporting:end}';
    expect((await maya.send('SetPolicyDefaultReportTitle', {policyID: FESTIVAL_ID, value: title})).jsonCode).toBe(200);
    // The policy is read only now, after the title has been set, so that spreading it keeps the
    // new formula.
    store.set(KEY, {...(store.get(KEY) as Policy), autoReporting: true, harvesting: {enabled: true}, ...settings});
    const priya = await signIn();
    // Both expenses name the same report, so the trip has a first and a last day: the seventh and
    // the ninth.
    const iouReportID = createID();
    const chatReportID = findExpenseChat(store, FESTIVAL_ID, priya.accountID)?.reportID;
    for (const created of ['2027-02-07', '2027-02-09']) {
        const ids = {transactionID: createID(), reportActionID: createID(), iouReportID, chatReportID};
        const expense = {amount: 2500, currency: 'USD', created, merchant: 'Paper & Co', category: 'Production'};
        expect((await priya.send('RequestMoney', {...ids, ...expense})).jsonCode).toBe(200);
    }
    expect(store.getReport(iouReportID)).toMatchObject({reportName: period, statusNum: 0});

    // The second of March lies after the end of every period above, the latest of which is the
    // 28th of February.
    await sleepUntil('2027-03-02T13:00:00Z');
    // The name must not move on to March: it tells the period in which the report was begun, not
    // the day of waking.
    expect(store.getReport(iouReportID)).toMatchObject({reportName: period, statusNum: 1});
});
