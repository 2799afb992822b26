/*
 * Checks what a session recording may reveal: the paths handed to the recorder, and whether a chat
 * is masked.
 */
import {CONST} from '@/CONST';
import {sessionRecorder} from '@/platform/sessionRecorder';
import type {Report} from '@/types';
import {FS} from '.';

// Jest lifts this above the imports, so the page under test gets the fake recorder.
jest.mock('@/platform/sessionRecorder', () => ({sessionRecorder: {startPage: jest.fn()}}));

const {MASK, UNMASK} = CONST.FULLSTORY.CLASS;
const {CHAT_TYPE} = CONST.REPORT;
const among = (...accountIDs: number[]) => ({
    participants: Object.fromEntries(accountIDs.map((id) => [id, {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS}])),
});

test('no path with a code or a token reaches a recording', () => {
    for (const path of ['/v/12/987654', '/transition?shortLivedAuthToken=abc', '/r/1?backTo=%2Fv%2F12%2F987654']) {
        new FS.Page('Page', {path}).start();
    }
    // The first two paths start no page at all. The third does, with only the code inside its
    // backTo replaced.
    expect(jest.mocked(sessionRecorder)?.startPage.mock.calls).toEqual([['Page', {path: '/r/1?backTo=%2Fv%2F12%2F%3Cmasked%3E'}]]);
});

test.each<[string, Partial<Report>, string]>([
    ['notes to oneself', {chatType: CHAT_TYPE.SELF_DM}, MASK],
    ['a chat of two people', among(11, 12), MASK],
    ['a chat with the assistant', among(11, CONST.ACCOUNT_ID.DOVETTA), UNMASK],
    ["a workspace's expense chat", {chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT, ...among(11, 12)}, UNMASK],
])('%s', (_title, report, expected) => {
    // The ID alone makes a report; each row adds what decides its class.
    expect(FS.getChatFSClass({reportID: '1', ...report})).toBe(expected);
});
