/*
 * Books, moves and cancels one call over HTTP, and after each successful change reads the calls
 * kept with the admins' room. The steps build on each other: the schedule gives the address for
 * booking, and the booked call gives the token for the later pages.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {ReportNameValuePairs} from '@/types';
import {WORKSPACE_ID} from '../demo/studio';
import {findValue, type RunningServer, startServer, TestClient} from '../testing';

let server: RunningServer;

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());

test('a call is booked once, moved and called off, and its room knows of it', async () => {
    const {store} = server.services;
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const reportID = String(store.getPolicy(WORKSPACE_ID)?.chatReportIDAdmins);
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID);
    // Undefined until the room has calls, then pairs of time and status in the order of the list.
    const listCalls = () => store.get(key)?.calendlyCalls?.map(({eventTime, status}) => [eventTime, status]);
    const send = async (path: string, fields: Record<string, string> = {}) =>
        (await fetch(new URL(path, server.url), {method: 'POST', body: new URLSearchParams(fields)})).status;

    const {calendlySchedule} = findValue(await maya.send('GetGuideCallAvailabilitySchedule', {reportID}), key) as ReportNameValuePairs;
    const [first, second] = calendlySchedule?.guides?.[0]?.timeSlots ?? [];
    // The first slot of a day is at 9:00 UTC, which is 18:00 in Tokyo, nine hours ahead.
    const page = await fetch(new URL(`${first?.scheduleURL}?timezone=Asia/Tokyo`, server.url));
    expect(await page.text()).toContain('6:00 PM (Asia/Tokyo)');
    expect([await send(first?.scheduleURL ?? ''), await send(first?.scheduleURL ?? '')]).toEqual([200, 200]);
    expect(listCalls()).toEqual([[first?.startTime, 'active']]);

    // The last part of the event's address is the token that the other two pages expect.
    const eventID = store.get(key)?.calendlyCalls?.[0]?.eventURI.split('/').at(-1);
    // Only times on offer are accepted, so this must leave the booking alone.
    expect(await send(`dev/calls/reschedulings/${eventID}`, {time: 'soon'})).toBe(404);
    expect(await send(`dev/calls/reschedulings/${eventID}`, {time: second?.startTime ?? ''})).toBe(200);
    expect(listCalls()).toEqual([[second?.startTime, 'active']]);
    // The same token still finds the call after it has moved.
    expect(await send(`dev/calls/cancellations/${eventID}`)).toBe(200);
    expect(listCalls()).toEqual([[second?.startTime, 'cancelled']]);
    expect(await send('dev/calls/cancellations/anything')).toBe(404);
});
