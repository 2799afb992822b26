/*
 * Checks that an expense made a few minutes from midnight gets the day of the person's own
 * timezone, on the device as well as on the server. Each row moves the clock ahead, makes an
 * expense without a connection, and reads its day, due date and report name before and after the
 * server has answered. Searches by date, and the submission at the person's midnight, have to
 * agree with that day. Both sides share one process, so its timezone is the person's only while
 * the device works.
 */
import {runInThisContext} from 'node:vm';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {createID} from '../../server/records/builders';
import {searchAll} from '../../server/search/testing/searchAll';
import {TestClient} from '../../server/testing';
import {beginOn} from '../setup/beginOn';
import {changeWorkspace, LUNCH, loadMoneyActions, spend} from './money/expenseActions';
import {setUpTestWorld} from './testWorld';

// Which day it is, and for whom. The device, the server and its searches have to give the answer that a calendar on the person's wall gives.

const MINUTE_MS = 60 * 1000;

beginOn('2027-12-20T12:00:00Z');

const loadActions = () => ({
    ...loadMoneyActions(),
    ...(require('@/libs/actions/IOU/today') as typeof import('@/libs/actions/IOU/today')),
});
const world = setUpTestWorld(loadActions);

/** Where the device is. The server, which runs in the same process, stands in UTC. */
function goTo(timezone: string): void {
    // Jest gives tests a copy of the environment, and the clock only looks at the real one.
    (runInThisContext('process') as NodeJS.Process).env.TZ = timezone;
}
// Also runs after a failed test, which may have stopped between the two switches and would leave
// the next row's server in another timezone.
afterEach(() => goTo('UTC'));

// In Auckland, 13 hours ahead, 11:05 UTC is 00:05, so it is 2028-01-01 there while UTC still has
// 2027-12-31. In New York 03:55 UTC is 23:55 of the day before, with the 4 hours of summer time
// that began that day.
test.each([
    // In this order, as clocks only go ahead.
    ['Pacific/Auckland', 'five minutes into a year', '2027-12-31T11:05:00Z', '2028-01-01'],
    ['Pacific/Honolulu', 'five minutes before the end of a year', '2028-01-01T09:55:00Z', '2027-12-31'],
    ['Asia/Kolkata', 'five minutes into a leap day', '2028-02-28T18:35:00Z', '2028-02-29'],
    ['America/New_York', 'five minutes before the end of a day of 23 hours', '2028-03-13T03:55:00Z', '2028-03-12'],
])('in %s, %s', async (timezone, _when, now, day) => {
    const {store} = world.server.services;
    const client = new TestClient(world.server.url);
    await client.signIn('priya@example.com');
    await client.send('UpdateAutomaticTimezone', {timezone: JSON.stringify({automatic: true, selected: timezone})});
    beginOn(now);
    await client.signIn('priya@example.com');
    // What was due while nobody looked.
    await world.order({do: 'moveClock', milliseconds: 0});
    const priya = await world.signIn('priya');
    // Reports are due today.
    const schedule = {autoReporting: true, autoReportingFrequency: 'monthly', autoReportingOffset: Number(day.slice(8)), harvesting: {enabled: true}} as const;
    // For 2028-02-29 the offset is 29, so the report falls due on the very day the expense is
    // made.
    await changeWorkspace(world, [priya], schedule, FESTIVAL_ID);
    await priya.goOffline();

    goTo(timezone);
    const {reportID, transactionID} = spend(priya, world.findExpenseChat(priya, FESTIVAL_ID), {created: priya.actions.getToday(), category: 'Production'});
    const look = async () => {
        const {nextStep, reportName} = (await priya.read(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID))) ?? {};
        return {day: (await priya.read(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID)))?.created, due: nextStep?.eta?.dateTime, reportName};
    };
    // Read while offline, so these are the device's own values, and the server's have to equal
    // them later.
    const atOnce = await look();
    // Has to be worked out before the switch back to UTC, as `setHours(24)` means the next
    // midnight of the timezone in force.
    const midnight = new Date();
    midnight.setHours(24, 0, 0, 0);
    goTo('UTC');
    await priya.goOnline();
    await world.settle();
    const expected = {day, due: day, reportName: expect.stringContaining(day)};
    expect([atOnce, await look()]).toEqual([expected, expected]);

    await client.send('AddComment', {reportID: world.findExpenseChat(priya).reportID, reportActionID: createID(), reportComment: 'Good night'});
    const isFound = async (query: string) => (await searchAll(client, readSearchQuery(query))).totals.count === 1;
    const queries = ['date:this-month', 'date:last-month', `date:${day}`, `date>${day}`].map((query) => `merchant:"${LUNCH.merchant}" ${query}`);
    const ofMessages = [`date:${day}`, 'date:this-month'].map((query) => `type:chat "Good night" ${query}`);
    expect(await Promise.all([...queries, ...ofMessages].map(isFound))).toEqual([true, false, true, false, true, true]);

    const getStatus = () => store.getReport(reportID)?.statusNum;
    // One minute before the person's midnight the report is still open; two minutes later, one
    // minute past it, it has been submitted.
    await world.order({do: 'moveClock', milliseconds: midnight.getTime() - Date.now() - MINUTE_MS});
    const lateAtNight = getStatus();
    await world.order({do: 'moveClock', milliseconds: 2 * MINUTE_MS});
    expect([lateAtNight, getStatus()]).toEqual([CONST.REPORT.STATUS_NUM.OPEN, CONST.REPORT.STATUS_NUM.SUBMITTED]);
});
