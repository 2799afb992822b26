/*
 * Runs markAllMessagesAsRead on chats put in the store beforehand, with a test server that keeps
 * the commands it receives. One test looks at the read times before and after a refusal, the other
 * makes sure that no command goes out when the only chat has been read.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Report} from '@/types';
import {read, server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {markAllMessagesAsRead} from '.';

setUpTestApp();

const {REPORT} = KORUNDKEYS.COLLECTION;
const LONG_AGO = '2024-01-01 10:00:00.000';
const LATER = '2024-01-02 10:00:00.000';

const aChat = (reportID: string, lastReadTime?: string): Report => ({
    reportID,
    type: CONST.REPORT.TYPE.CHAT,
    lastReadTime,
    lastMessageText: 'Hello',
    lastVisibleActionCreated: LONG_AGO,
});

const getReadTime = async (reportID: string) => (await read(memberKey(REPORT, reportID)))?.lastReadTime;

test('every unread chat counts as read at once, and is unread again when the server refuses', async () => {
    // Chat 1 has no read time and counts as unread. Chat 2 was read a day after its last message,
    // so it must keep LATER.
    await Korund.setCollection(REPORT, Object.fromEntries([aChat('1'), aChat('2', LATER)].map((chat) => [memberKey(REPORT, chat.reportID), chat])));
    server.answer(() => ({jsonCode: 403}));
    markAllMessagesAsRead();
    // This is read before settle, so the time comes from the optimistic update.
    expect((await getReadTime('1')) ?? '').not.toBe('');
    expect(await getReadTime('2')).toBe(LATER);

    await settle();
    expect(server.received(WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ)).toHaveLength(1);
    expect(await getReadTime('1')).toBeUndefined();
});

test('with nothing unread the server is not asked', async () => {
    await Korund.setCollection(REPORT, {[memberKey(REPORT, '2')]: aChat('2', LATER)});
    markAllMessagesAsRead();
    await settle();
    expect(server.received(WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ)).toEqual([]);
});
