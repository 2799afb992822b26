/*
 * Starts the indicator on a real store with a replaced icon function, then changes chats and moves
 * the clock by hand. Each step checks the number that reaches the icon and that a burst of changes
 * leads to one call.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import * as unreadIndicator from '@/platform/unreadIndicator';
import type {NotificationPreference, Report} from '@/types';
import {startUnreadIndicator} from '.';

const OWN_ACCOUNT_ID = 7;
const {MUTE, HIDDEN, ALWAYS} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/**
 * Unread unless the fields say otherwise: the last action is a day newer than the last reading.
 */
function aChat(reportID: string, notificationPreference: NotificationPreference, fields: Partial<Report> = {}): Report {
    return {
        reportID,
        type: CONST.REPORT.TYPE.CHAT,
        reportName: 'Chat',
        participants: {[OWN_ACCOUNT_ID]: {notificationPreference}},
        lastMessageText: 'Hello',
        lastVisibleActionCreated: '2025-03-02 10:00:00.000',
        lastReadTime: '2025-03-01 10:00:00.000',
        ...fields,
    };
}

test('counts unread chats that are neither muted, hidden nor unlisted, once for a burst of changes', async () => {
    // The clock is faked for the debounce, but these three stay real so that the store's own
    // asynchronous work can finish.
    jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']});
    const updateUnread = jest.spyOn(unreadIndicator, 'updateUnread').mockImplementation(() => {});
    let onNavigate = () => {};
    Korund.init({keys: KORUNDKEYS});
    await Korund.set(KORUNDKEYS.SESSION, {accountID: OWN_ACCOUNT_ID});
    startUnreadIndicator({
        getCurrentReportID: () => undefined,
        addNavigationListener: (listener) => {
            onNavigate = listener;
        },
    });

    // Only the first two count. The second has no visible action and is unread through its mention
    // alone; the fifth was read at the very moment of its last action; the sixth has no name.
    const chats = [
        aChat('1', ALWAYS),
        aChat('2', ALWAYS, {lastMentionedTime: '2025-03-03 10:00:00.000', lastVisibleActionCreated: ''}),
        aChat('3', MUTE),
        aChat('4', HIDDEN),
        aChat('5', ALWAYS, {lastReadTime: '2025-03-02 10:00:00.000'}),
        aChat('6', ALWAYS, {reportName: undefined}),
    ];
    for (const chat of chats) {
        await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, chat.reportID), chat);
    }
    jest.advanceTimersByTime(CONST.TIMING.UNREAD_UPDATE_DEBOUNCE_TIME);
    // Six writes, one call: each change restarts the timer.
    expect(updateUnread.mock.calls).toEqual([[2]]);

    // Navigation alone asks for a new count, even if the number stays the same.
    onNavigate();
    jest.advanceTimersByTime(CONST.TIMING.UNREAD_UPDATE_DEBOUNCE_TIME);
    expect(updateUnread.mock.calls).toEqual([[2], [2]]);

    // Muting a chat that is still unread must take it off the count, which leaves chat 2.
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, '1'), aChat('1', MUTE));
    jest.advanceTimersByTime(CONST.TIMING.UNREAD_UPDATE_DEBOUNCE_TIME);
    expect(updateUnread).toHaveBeenLastCalledWith(1);

    // With the collection emptied, chats counted before must be forgotten too.
    await Korund.setCollection(KORUNDKEYS.COLLECTION.REPORT, {});
    jest.advanceTimersByTime(CONST.TIMING.UNREAD_UPDATE_DEBOUNCE_TIME);
    expect(updateUnread).toHaveBeenLastCalledWith(0);
    jest.useRealTimers();
});
