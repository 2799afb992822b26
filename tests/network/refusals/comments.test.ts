/*
 * Runs chat commands through a table of refusals, from new chats and comments to reactions,
 * whispers and read marks. A row's `prepare` brings the device to the point just before the change
 * and gives back a function that makes it, which keeps the set-up apart from the act under test.
 * `on`, `inThread` and `onGiven` build such a `prepare` for a message of the demo room, for the
 * thread below one of its messages, and for a record put straight into the device's store. The
 * other fields tell where errors show, what is not undone and which typed words matter.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {ReportAction} from '@/types';
import {INSPIRATION_ROOM_ID as ROOM} from '../../../server/demo/inspiration';
import {type ChatDevice, edit, findAction, loadChatActions, react, remove, say, showChat} from '../chatActions';
import {setUpTestWorld} from '../testWorld';
import {watchNavigation} from '../watchNavigation';
import {testRefusals} from './testRefusals';

/**
 * The loader is handed over uncalled. What it returns is what the rows reach as `device.actions`.
 */
const world = setUpTestWorld(loadChatActions);
const {ACTIONS, ACTIONABLE_MENTION_WHISPER_RESOLUTION, ACTIONABLE_REPORT_MENTION_WHISPER_RESOLUTION, NOTIFICATION_PREFERENCE} = CONST.REPORT;

/** Acts on a message of the demo room, which is on the screen. */
const on = (words: string, act: (device: ChatDevice, action: ReportAction) => unknown, sayFirst?: string) => async (device: ChatDevice) => {
    // The watch is in place before the act, because some acts navigate, such as the one that opens
    // a thread.
    watchNavigation(`/r/${ROOM}`, device.app.Navigation);
    await showChat(device, ROOM);
    if (sayFirst) {
        // Settling lets the answer to these words arrive. The row that says 'See #fonts' then acts
        // on a different message, 'There is no room', which has to be on the device by the time it
        // is looked up.
        say(device, ROOM, sayFirst);
        await device.settle();
    }
    // The message is looked up when the act runs, not during preparation, so the act gets the
    // record as it stands then, with whatever the settling brought.
    return () => act(device, findAction(device, ROOM, words));
};

/** Acts in the thread of the demo room. */
const inThread = (act: (device: ChatDevice, threadID: string) => unknown) => async (device: ChatDevice) => {
    await showChat(device, ROOM);
    // The message that the thread hangs on carries the thread's ID, so the room has to be shown
    // before the thread can be.
    const threadID = findAction(device, ROOM, 'poster show').childReportID ?? '';
    await showChat(device, threadID);
    return () => act(device, threadID);
};

/** Acts on a kind of message that nobody can write. */
const onGiven = (fields: Partial<ReportAction>, act: (device: ChatDevice, action: ReportAction) => unknown) => async (device: ChatDevice) => {
    await showChat(device, ROOM);
    // The given fields are spread last and win over these defaults. The expense whisper replaces
    // `actionName` that way, while the calendar row keeps ADD_COMMENT and just adds its
    // `originalMessage`.
    const action: ReportAction = {
        reportActionID: '1',
        created: '2020-01-01 00:00:00.000',
        actionName: ACTIONS.TYPE.ADD_COMMENT,
        message: [{html: 'Hello', text: 'Hello'}],
        ...fields,
    };
    // The key 1 has to match `reportActionID` above, since the actions of a report are stored by
    // their ID. A merge leaves the other messages of the room in place.
    await device.app.Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, ROOM), {1: action});
    return () => act(device, action);
};

/**
 * The # stands where an ID would be, so the path fits whichever report and action a row touches.
 */
const COMMENT_ERROR = 'reportActions_#.#.errors';
/**
 * Two events, so that taking out 'a' still leaves 'b' in the message.
 */
const EVENTS = [{id: 'a'}, {id: 'b'}];

// `what` tells apart rows that share a command, and `by` names who acts. A row with neither
// `errors` nor `stays`, such as the deletion of the last message, expects the device to be as it
// was before.
testRefusals(world, [
    {
        command: WRITE_COMMANDS.OPEN_REPORT,
        what: 'a new chat with a comment in it',
        prepare: (device) => {
            // `steps` is taken here but read after the navigation below, which is what puts the
            // first step into it.
            const {steps} = watchNavigation('/home', device.app.Navigation);
            return async () => {
                device.actions.navigateToAndOpenReport(['new@example.com'], false);
                // The chat is new, so its ID is known from the route alone. A step 'r/123' splits
                // into 'r' and '123', and the second part is the ID.
                const reportID = steps[0]?.split('/')[1] ?? '';
                await showChat(device, reportID);
                say(device, reportID, 'Welcome aboard');
            };
        },
        errors: ['report_#.errorFields.createChat', COMMENT_ERROR],
        // The chat stays to show its error, and needs its beginning and the other person's name for that.
        stays: ['personalDetailsList.#', 'reportActions_#.#: '],
        typed: 'Welcome aboard',
    },
    {
        command: WRITE_COMMANDS.OPEN_REPORT,
        what: 'a new thread',
        prepare: on('paper samples', (device, action) => device.actions.navigateToAndOpenChildReport(undefined, action, ROOM)),
        errors: ['report_#.errorFields.createChat'],
        stays: ['reportActions_#.#: '],
    },
    {
        command: WRITE_COMMANDS.ADD_COMMENT,
        prepare: inThread((device, threadID) => say(device, threadID, 'Count me in')),
        errors: [COMMENT_ERROR],
        typed: 'Count me in',
    },
    {
        command: WRITE_COMMANDS.ADD_COMMENT,
        what: 'edited before it was sent',
        prepare: on('paper samples', (device) => {
            // Nothing settles between these two calls, so the edit meets a comment that is still
            // waiting to be sent. The words to look for afterwards are therefore those of the
            // edit.
            say(device, ROOM, 'First try');
            edit(device, ROOM, findAction(device, ROOM, 'First try'), 'Second try');
        }),
        errors: [COMMENT_ERROR],
        typed: 'Second try',
    },
    {
        command: WRITE_COMMANDS.UPDATE_COMMENT,
        what: 'the last message, edited twice',
        prepare: on('small press', (device, action) => {
            edit(device, ROOM, action, 'First try');
            // The message is looked up again by its new words, because `action` was found before
            // the first edit and still holds the old ones. This relies on the first edit showing
            // on the device at once.
            edit(device, ROOM, findAction(device, ROOM, 'First try'), 'Second try');
        }),
        // The editor opens again.
        stays: ['reportActionsDrafts_#'],
        typed: 'Second try',
    },
    {command: WRITE_COMMANDS.DELETE_COMMENT, what: 'the last message', prepare: on('small press', (device, action) => remove(device, ROOM, action))},
    {
        command: WRITE_COMMANDS.DELETE_COMMENT,
        what: 'a reply',
        prepare: inThread((device, threadID) => remove(device, threadID, findAction(device, threadID, 'After five'))),
    },
    {
        command: WRITE_COMMANDS.FLAG_COMMENT,
        by: 'tomas',
        prepare: on('small press', (device, action) => device.actions.flagComment(action, CONST.MODERATION.FLAG_SEVERITY_BULLYING, {reportID: ROOM})),
    },
    {command: WRITE_COMMANDS.ADD_EMOJI_REACTION, what: 'the first', prepare: on('paper samples', (device, action) => react(device, ROOM, action, '🎉'))},
    {
        command: WRITE_COMMANDS.ADD_EMOJI_REACTION,
        what: 'a second tone',
        by: 'tomas',
        prepare: on('poster show', (device, action) => react(device, ROOM, action, '👍', 2)),
    },
    {
        command: WRITE_COMMANDS.UPDATE_REPORT_NOTIFICATION_PREFERENCE,
        what: 'leaving a thread',
        // The thread is loaded on the way.
        stays: ['reportActions_#.#: '],
        prepare: on('poster show', (device, action) =>
            device.actions.toggleSubscribeToChildReport(action.childReportID, action, ROOM, NOTIFICATION_PREFERENCE.ALWAYS),
        ),
    },
    {
        command: WRITE_COMMANDS.RESOLVE_ACTIONABLE_MENTION_WHISPER,
        prepare: on('cannot read', (device, action) =>
            device.actions.resolveActionableMentionWhisper(ROOM, action, ACTIONABLE_MENTION_WHISPER_RESOLUTION.INVITE),
        ),
    },
    {
        command: WRITE_COMMANDS.RESOLVE_ACTIONABLE_REPORT_MENTION_WHISPER,
        prepare: on(
            'There is no room',
            (device, action) => device.actions.resolveActionableReportMentionWhisper(ROOM, action, ACTIONABLE_REPORT_MENTION_WHISPER_RESOLUTION.CREATE),
            'See #fonts',
        ),
        errors: ['reportActions_#.#.errors'],
    },
    {
        command: WRITE_COMMANDS.DISMISS_TRACK_EXPENSE_ACTIONABLE_WHISPER,
        prepare: onGiven({actionName: ACTIONS.TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER, originalMessage: {transactionID: '1'}}, (device, action) =>
            device.actions.dismissTrackExpenseActionableWhisper(ROOM, action),
        ),
    },
    {
        command: WRITE_COMMANDS.HORAVEL_REMOVE_OOO_EVENT,
        prepare: onGiven({originalMessage: {events: EVENTS}}, (device, action) => device.actions.removeEvent(ROOM, action.reportActionID, 'a', EVENTS)),
    },
    {command: WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ, prepare: (device) => () => device.actions.markAllMessagesAsRead()},

    // These are not taken back: nothing is lost, and the next answer about the chat puts them right.
    {
        command: WRITE_COMMANDS.REMOVE_EMOJI_REACTION,
        prepare: on('poster show', (device, action) => react(device, ROOM, action, '❤️')),
        stays: ['reportActionsReactions_#.heart.users.#'],
    },
    {command: WRITE_COMMANDS.TOGGLE_PINNED_CHAT, prepare: (device) => () => device.actions.togglePinnedState(ROOM, false), stays: ['report_#.isPinned']},
    {
        command: WRITE_COMMANDS.READ_NEWEST_ACTION,
        prepare: ({actions}) => {
            // Marking the room as unread belongs to the set-up: it gives the reading below
            // something to change, and just the reading is the act of this row.
            actions.markCommentAsUnread(ROOM);
            return () => actions.readNewestAction(ROOM);
        },
        stays: ['report_#.lastReadTime'],
    },
    {
        command: WRITE_COMMANDS.MARK_AS_UNREAD,
        prepare: on('poster show', (device, action) => device.actions.markCommentAsUnread(ROOM, action)),
        stays: ['report_#.lastReadTime'],
    },
]);
