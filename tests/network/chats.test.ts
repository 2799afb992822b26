/*
 * Tests chats from end to end: devices, each signed in as a person, act against one test server,
 * and what they hold is compared with what is expected and often with the server's records. The
 * tests act largely through the helpers of `chatActions`, and wait with `settle` or `waitUntil`
 * for what has to travel. What is expected before such a wait is what the device shows on its own,
 * without an answer. Some tests go offline, restart a device or have a command refused in between,
 * to see that nothing is lost or doubled.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Report, ReportAction} from '@/types';
import {INSPIRATION_ROOM_ID as ROOM} from '../../server/demo/inspiration';
import {getLongChatActionID, LONG_CHAT_ID} from '../../server/demo/longChat';
import {actionsOf, type ChatDevice, commentsOf, edit, findAction, htmlOf, loadChatActions, react, remove, reportOf, say, showChat} from './chatActions';
import {setUpTestWorld} from './testWorld';
import {waitUntil} from './waitUntil';
import {watchNavigation} from './watchNavigation';

const world = setUpTestWorld(loadChatActions);
const {COLLECTION} = KORUNDKEYS;

async function openWith(names: [string, string], reportID?: string): Promise<[ChatDevice, ChatDevice, string]> {
    const [one, other] = [await world.signIn(names[0]), await world.signIn(names[1])];
    const chatID = reportID ?? world.findChat(one, other).reportID;
    // Both devices are left with the chat's actions in memory, which `findAction` and `commentsOf`
    // rely on.
    await Promise.all([showChat(one, chatID), showChat(other, chatID)]);
    return [one, other, chatID];
}

/** The ID of the report that an action leads to. */
function followTo(device: ChatDevice, act: () => void): string {
    const {steps} = watchNavigation('/home', device.app.Navigation);
    act();
    // The watch began before the act, and its last step counts: `r/123/456` gives `123`. A path of
    // another form, or no step at all, gives no ID.
    return /^r\/(\d+)/.exec(steps.at(-1) ?? '')?.[1] ?? '';
}

const waitingCommands = async ({app}: ChatDevice) => Object.values(await app.readCollectionOnce(COLLECTION.QUEUED_WRITE)).map(({command}) => command);

async function expectAsOnServer(devices: ChatDevice[], ...reportIDs: string[]): Promise<void> {
    // The whole world settles first, since one person's change may still be on its way to
    // another's device.
    await world.settle();
    for (const device of devices) {
        expect(await device.findDifferencesFromServer(...reportIDs)).toEqual([]);
    }
}

test('two people talk, edit, react, reply in a thread and delete, and end with the same records', async () => {
    const [maya, tomas, chatID] = await openWith(['maya', 'tomas']);
    const heard = jest.fn();
    watchNavigation('/home', tomas.app.Navigation);
    tomas.actions.subscribeToNewActionEvent(chatID, heard);
    say(maya, chatID, 'Lunch at *noon*?');
    say(maya, chatID, 'Wrong chat, sorry');
    await world.settle();
    expect(heard.mock.calls.map(([isOwn]) => isOwn)).toEqual([false, false]);
    expect(tomas.actions.model.isUnread(reportOf(tomas, chatID), undefined)).toBe(true);

    edit(maya, chatID, findAction(maya, chatID, 'Lunch'), 'Lunch at *one*?');
    remove(maya, chatID, findAction(maya, chatID, 'Wrong chat'));
    await react(maya, chatID, findAction(maya, chatID, 'Lunch'), '👍');
    // Maya and Tomas react alike, but he does so with a skin tone of 2; her second reaction
    // further down takes hers back.
    await react(tomas, chatID, findAction(tomas, chatID, 'Lunch'), '👍', 2);
    const threadID = followTo(tomas, () => tomas.actions.navigateToAndOpenChildReport(undefined, findAction(tomas, chatID, 'Lunch'), chatID));
    await showChat(tomas, threadID);
    say(tomas, threadID, 'Where?');
    say(tomas, threadID, 'Never mind');
    await world.settle();
    await showChat(maya, threadID);
    say(maya, threadID, 'At the harbour');
    remove(tomas, threadID, findAction(tomas, threadID, 'Never mind'));
    await react(maya, chatID, findAction(maya, chatID, 'Lunch'), '👍');
    await expectAsOnServer([maya, tomas], chatID, threadID);

    for (const device of [maya, tomas]) {
        const lunch = findAction(device, chatID, 'Lunch at <strong>one</strong>?');
        // Three replies were written and one was deleted, which leaves 2, one from each of the two
        // people.
        expect(lunch).toMatchObject({childReportID: threadID, childVisibleActionCount: 2, childCommenterCount: 2});
        expect(device.actions.model.getChildReportNotificationPreference(lunch)).toBe(CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS);
        expect(reportOf(device, chatID)?.lastMessageText).toBe('Lunch at one?');
        const reactions = await device.read(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, lunch.reportActionID));
        // `toEqual` allows no further user here, so a leftover of Maya's withdrawn reaction would
        // fail the test.
        expect(reactions?.['+1']?.users).toEqual({[tomas.accountID]: {skinTones: {2: expect.any(String)}}});
    }

    // A deleted message keeps its place for its replies.
    remove(maya, chatID, findAction(maya, chatID, 'Lunch'));
    expect(reportOf(maya, chatID)?.lastMessageText).toBe('Deleted message');
    await expectAsOnServer([maya, tomas], chatID, threadID);
    expect(reportOf(tomas, chatID)?.lastMessageText).toBe('Deleted message');
});

test.each([
    ['with somebody new', 'new@example.com', false],
    ['with somebody whose account the device does not know', 'leo@example.com', false],
    ['that the other has made meanwhile', 'leo@example.com', true],
])('a chat %s is made offline, written in, and arrives after a restart', async (_title, login, isMadeMeanwhile) => {
    const tomas = await world.signIn('tomas');
    // From here to `goOnline` Tomas's device works with a chat ID of its own making, and what he
    // does has to survive the restart in the queue.
    await tomas.goOffline();
    const madeUpID = followTo(tomas, () => tomas.actions.navigateToAndOpenReport([login]));
    await showChat(tomas, madeUpID);
    for (const text of ['Hello', 'A typo', 'Forget this']) {
        say(tomas, madeUpID, text);
    }
    edit(tomas, madeUpID, findAction(tomas, madeUpID, 'typo'), 'No typo');
    remove(tomas, madeUpID, findAction(tomas, madeUpID, 'Forget'));
    tomas.actions.saveReportDraftComment(madeUpID, 'Still typing');
    // Three messages, an edit and a deletion leave two messages to send beside the opening of the
    // chat: the edit goes into the message that waits, and the deleted one is dropped together
    // with its deletion.
    expect((await waitingCommands(tomas)).sort()).toEqual([WRITE_COMMANDS.ADD_COMMENT, WRITE_COMMANDS.ADD_COMMENT, WRITE_COMMANDS.OPEN_REPORT]);

    let chatID = madeUpID;
    if (isMadeMeanwhile) {
        const leo = await world.signIn('leo');
        // Leo's chat reaches the server first, so its ID is the one that stays and `madeUpID` has
        // to give way.
        chatID = followTo(leo, () => leo.actions.navigateToAndOpenReport(['tomas@example.com']));
        say(leo, chatID, 'Me first');
        await leo.settle();
    }
    await tomas.restart();
    // The restarted app is placed on the chat that may be replaced, and the spy below is set
    // before going online, as the replacement comes with the answer.
    watchNavigation(`/r/${madeUpID}`, tomas.app.Navigation);
    const replaceReport = jest.spyOn(tomas.app.Navigation, 'replaceReport').mockImplementation(() => {});
    await tomas.goOnline();
    await world.settle();
    await waitUntil('only one of the two chats is left', () => chatID === madeUpID || !reportOf(tomas, madeUpID));

    expect(replaceReport.mock.calls).toEqual(isMadeMeanwhile ? [[madeUpID, chatID]] : []);
    await expectAsOnServer([tomas], chatID, madeUpID);
    await showChat(tomas, chatID);
    // Leo's message stands first though Tomas wrote his before it: offline messages take their
    // place when they reach the server.
    expect(commentsOf(tomas, chatID).map(htmlOf)).toEqual([...(isMadeMeanwhile ? ['Me first'] : []), 'Hello', 'No typo']);
    expect(await tomas.read(memberKey(COLLECTION.REPORT_DRAFT_COMMENT, chatID))).toBe('Still typing');
    const people = Object.values((await tomas.read(KORUNDKEYS.PERSONAL_DETAILS_LIST)) ?? {});
    // One entry for the login, and no longer a provisional one: a guess left beside the real
    // account would give a second element.
    expect(people.filter((person) => person?.login === login).map((person) => !!person?.isOptimisticPersonalDetail)).toEqual([false]);
    expect(followTo(tomas, () => tomas.actions.navigateToAndOpenReport([login]))).toBe(chatID);
});

test('a thread that two people begin becomes one, and a reply that was refused on the way comes along', async () => {
    const [maya, tomas] = await openWith(['maya', 'tomas'], ROOM);
    const begin = (device: ChatDevice) =>
        followTo(device, () => device.actions.navigateToAndOpenChildReport(undefined, findAction(device, ROOM, 'paper'), ROOM));
    await tomas.goOffline();
    // The array is evaluated from left to right, but Tomas is offline, so Maya's thread is the
    // first on the server and the one that stays.
    const [madeUpID, threadID] = [begin(tomas), begin(maya)];
    say(tomas, madeUpID, 'Accepted');
    await world.refuseWritesOf(tomas, () => say(tomas, madeUpID, 'Refused'));
    await maya.settle();
    await tomas.goOnline();
    await world.settle();
    await waitUntil('the second thread is gone', () => !reportOf(tomas, madeUpID));

    await showChat(tomas, threadID);
    expect(findAction(tomas, ROOM, 'paper')).toMatchObject({childReportID: threadID, childVisibleActionCount: 1});
    // Finding the reply under `threadID` shows that it moved along. Clearing its error removes it,
    // without which the comparison with the server would find one comment too many.
    tomas.actions.clearAllRelatedReportActionErrors(threadID, findAction(tomas, threadID, 'Refused'));
    expect(commentsOf(tomas, threadID).map(htmlOf)).toEqual(['Accepted']);
    await expectAsOnServer([maya, tomas], ROOM, threadID);
});

test('a message that is deleted while its first reply is being written keeps its place for the thread', async () => {
    const [maya, tomas, chatID] = await openWith(['maya', 'tomas']);
    say(maya, chatID, 'Wrong chat, sorry');
    await world.settle();
    const {reportActionID} = findAction(tomas, chatID, 'Wrong chat');
    const threadID = followTo(tomas, () => tomas.actions.navigateToAndOpenChildReport(undefined, findAction(tomas, chatID, 'Wrong chat'), chatID));
    await showChat(tomas, threadID);
    remove(maya, chatID, findAction(maya, chatID, 'Wrong chat'));
    await world.settle();
    const findPlace = (device: ChatDevice) => actionsOf(device, chatID).find((action) => action.reportActionID === reportActionID);
    const isShown = (device: ChatDevice) => device.actions.messages.shouldReportActionBeVisible(findPlace(device), reportActionID);
    // A deleted message without replies is hidden on both devices; the thread that Tomas has
    // opened is still empty.
    expect([maya, tomas].map(isShown)).toEqual([false, false]);
    expect(tomas.actions.model.getReportName(reportOf(tomas, threadID))).toBe('Deleted message');

    say(tomas, threadID, 'No, right chat');
    // The first reply brings the place back, on Tomas's device before an answer and on Maya's
    // after it. When the reply goes, the place is hidden again.
    expect(isShown(tomas)).toBe(true);
    await expectAsOnServer([maya, tomas], chatID, threadID);
    expect(isShown(maya)).toBe(true);
    remove(tomas, threadID, findAction(tomas, threadID, 'right chat'));
    await expectAsOnServer([maya, tomas], chatID, threadID);
    expect([maya, tomas].map(isShown)).toEqual([false, false]);
});

test('a refused message is sent anew when it is edited', async () => {
    const [maya, tomas, chatID] = await openWith(['maya', 'tomas']);
    await world.refuse(WRITE_COMMANDS.ADD_COMMENT);
    say(maya, chatID, 'Once more');
    await world.settle();
    expect(findAction(maya, chatID, 'Once more').errors).toBeTruthy();
    edit(maya, chatID, findAction(maya, chatID, 'Once more'), 'Once more');
    await expectAsOnServer([maya, tomas], chatID);
    // A single copy shows that the new message replaced the failed one instead of joining it.
    expect(
        commentsOf(maya, chatID)
            .map(htmlOf)
            .filter((html) => html === 'Once more'),
    ).toHaveLength(1);
    expect(findAction(tomas, chatID, 'Once more').errors).toBeFalsy();
});

test('files become a comment each, and editing the text beside one keeps it', async () => {
    const [maya, tomas, chatID] = await openWith(['maya', 'tomas']);
    const aFile = (name: string, type: string) => Object.assign(new File(['content'], name, {type}), {uri: `blob:${name}`});
    maya.actions.addAttachmentWithComment(chatID, chatID, [], [aFile('a.png', 'image/png'), aFile('b.txt', 'text/plain')], 'Look');
    // Before the server answers, the files are shown from their local `blob:` sources. The text
    // goes with the first file, and the second becomes a comment of its own.
    expect(commentsOf(maya, chatID).slice(-2).map(htmlOf)).toEqual([
        expect.stringMatching(/^Look.*blob:a.png/),
        expect.stringMatching(/^<a href="blob:b.txt"/),
    ]);
    await expectAsOnServer([maya, tomas], chatID);

    const sent = findAction(maya, chatID, 'Look');
    const source = new RegExp(`${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="/[^"]+"`).exec(htmlOf(sent) ?? '')?.[0];
    // Goes by way of Markdown, as an editor would: the attachment has to survive the conversion to
    // text and back.
    edit(maya, chatID, sent, maya.actions.Parser.htmlToMarkdown(htmlOf(sent) ?? '').replace('Look', 'See'));
    await expectAsOnServer([maya, tomas], chatID);
    expect(htmlOf(findAction(tomas, chatID, 'See'))).toContain(source);
});

test('the mark of a mention moves back when its comment goes, and the inbox names who was mentioned', async () => {
    const [maya, tomas] = await openWith(['maya', 'tomas'], ROOM);
    const earlier = findAction(tomas, ROOM, 'small press').created;
    // The HTML of the mention is written by hand, past the action that `say` uses, so Maya's
    // device too gets the comment from the server.
    maya.app.api.write(WRITE_COMMANDS.ADD_COMMENT, {
        reportID: ROOM,
        reportActionID: '5',
        reportComment: `Ask <mention-user accountID="${tomas.accountID}"></mention-user>`,
    });
    await world.settle();
    expect(reportOf(tomas, ROOM)).toMatchObject({lastMessageText: 'Ask @tomas@example.com', lastMentionedTime: findAction(tomas, ROOM, 'Ask ').created});
    remove(maya, ROOM, findAction(maya, ROOM, 'Ask '));
    await world.settle();
    // Back to the time of the older message, not cleared and not left at a comment that no longer
    // exists.
    expect(reportOf(tomas, ROOM)?.lastMentionedTime).toBe(earlier);
});

test('who takes a comment back before it was sent follows the chat no more than before', async () => {
    const maya = await world.signIn('maya');
    const {HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;
    const findPreference = (report: Report | undefined) => report?.participants?.[maya.accountID]?.notificationPreference;
    // A chat whose notifications are hidden for Maya. Writing in it changes that at once, and
    // taking the unsent comment back has to restore it without the server's help, as she stays
    // offline.
    const {reportID} = world.findReport(maya, (report) => findPreference(report) === HIDDEN);
    await showChat(maya, reportID);
    await maya.goOffline();
    say(maya, reportID, 'Never mind');
    expect(findPreference(reportOf(maya, reportID))).not.toBe(HIDDEN);
    remove(maya, reportID, findAction(maya, reportID, 'Never mind'));
    expect(findPreference(reportOf(maya, reportID))).toBe(HIDDEN);
});

test('reading, marking as unread and reading again offline ends as read, with one reading sent', async () => {
    const [maya, , chatID] = await openWith(['maya', 'tomas']);
    const isUnread = () => maya.actions.model.isUnread(reportOf(maya, chatID), undefined);
    await maya.goOffline();
    maya.actions.readNewestAction(chatID);
    maya.actions.markCommentAsUnread(chatID);
    expect(isUnread()).toBe(true);
    maya.actions.readNewestAction(chatID);
    // Three actions leave two commands, as just one of the readings is kept. The chat has to end
    // as read, so that reading must take effect after the marking.
    expect((await waitingCommands(maya)).sort()).toEqual([WRITE_COMMANDS.MARK_AS_UNREAD, WRITE_COMMANDS.READ_NEWEST_ACTION]);
    await maya.goOnline();
    await expectAsOnServer([maya], chatID);
    expect(isUnread()).toBe(false);
});

// The skew of 10,000,000 ms is about 2 hours and 47 minutes. A reading time moved ahead by that
// much would cover what Tomas writes next, and his message would pass for read.
test('what others write is unread, also for a device that takes it to be later', async () => {
    const [maya, tomas, chatID] = await openWith(['maya', 'tomas']);
    // Its clock was hours behind when the server told the time, and has been put right since.
    await maya.app.Korund.merge(KORUNDKEYS.NETWORK, {timeSkew: 10_000_000});
    const isUnread = () => maya.actions.model.isUnread(reportOf(maya, chatID), undefined);
    for (const read of [() => maya.actions.readNewestAction(chatID), () => maya.actions.markAllMessagesAsRead()]) {
        read();
        await world.settle();
        expect(isUnread()).toBe(false);
        say(tomas, chatID, 'Are you there?');
        await world.settle();
        expect(isUnread()).toBe(true);
    }
});

test('what others write while a message waits for a connection is still unread when it has been sent', async () => {
    const [maya, tomas, chatID] = await openWith(['maya', 'tomas']);
    const isUnread = () => maya.actions.model.isUnread(reportOf(maya, chatID), undefined);
    await maya.goOffline();
    say(maya, chatID, 'Written in a tunnel');
    await waitUntil('the message lies in the queue', async () => (await waitingCommands(maya)).length > 0);
    say(tomas, chatID, 'Where are you?');
    await tomas.settle();
    await maya.goOnline();
    await expectAsOnServer([maya, tomas], chatID);
    // The later arrival comes last: Maya wrote first, but the server had Tomas's message before
    // hers.
    expect(commentsOf(maya, chatID).slice(-2).map(htmlOf)).toEqual(['Where are you?', 'Written in a tunnel']);
    // Sending a message that was written before Tomas's doesn't count as reading his, while the
    // next one, written with his in view, does.
    expect(isUnread()).toBe(true);
    say(maya, chatID, 'Here I am');
    await world.settle();
    expect(isUnread()).toBe(false);
});

test('what others have written is still unread for somebody who was reading older news without a connection', async () => {
    const [maya, tomas, chatID] = await openWith(['maya', 'tomas']);
    const isUnread = () => maya.actions.model.isUnread(reportOf(maya, chatID), undefined);
    say(tomas, chatID, 'Are you on the train?');
    await world.settle();
    await maya.goOffline();
    say(tomas, chatID, 'Then bring some bread');
    await tomas.settle();
    // Maya has the first message but not the second, which her device doesn't know of. Her reading
    // reaches the server after both, and has to cover just what she had before her.
    maya.actions.readNewestAction(chatID);
    expect(isUnread()).toBe(false);
    await maya.goOnline();
    await expectAsOnServer([maya, tomas], chatID);
    expect(isUnread()).toBe(true);
});

test('an old comment of a closed chat is on disk, and is whole again after a refused deletion', async () => {
    const [maya, , chatID] = await openWith(['maya', 'priya']);
    const old = commentsOf(maya, chatID).find(({actorAccountID}) => actorAccountID === maya.accountID);
    await maya.restart();
    // After the restart the comment isn't in memory, so the deletion has to bring it from disk to
    // mark it. A refusal that restored just the changed fields of a comment that wasn't loaded
    // would leave a fragment, which the comparison at the end would find.
    expect(actionsOf(maya, chatID)).not.toContainEqual(old);
    await world.refuse(WRITE_COMMANDS.DELETE_COMMENT);
    const find = () => actionsOf(maya, chatID).find(({reportActionID}) => reportActionID === old?.reportActionID);
    await maya.goOffline();
    maya.actions.deleteReportComment(chatID, old ?? findAction(maya, chatID, ''), []);
    await waitUntil('the comment is marked', () => find()?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
    await maya.goOnline();
    await expectAsOnServer([maya], chatID);
});

test('after the newest comment of a closed chat was deleted, the chat tells of the one before it', async () => {
    const [maya, , chatID] = await openWith(['maya', 'priya']);
    for (const text of ['See you at noon', 'Or rather at one']) {
        say(maya, chatID, text);
    }
    await world.settle();
    // The action is found before the restart; afterwards the chat's comments aren't kept in
    // memory, and the device has to find the one before it elsewhere.
    const newest = findAction(maya, chatID, 'Or rather');
    await maya.restart();
    remove(maya, chatID, newest);
    await waitUntil('the comment before it is the last message', () => reportOf(maya, chatID)?.lastMessageText === 'See you at noon');
    await expectAsOnServer([maya], chatID);
});

test('a long chat that is opened in its middle is loaded page by page to both ends', async () => {
    const maya = await world.signIn('maya');
    await world.order({do: 'addLongChat', logins: ['priya@example.com', 'tomas@example.com'], messages: 300});
    const priya = await world.signIn('priya');
    await showChat(priya, LONG_CHAT_ID, getLongChatActionID(150));
    // The first page of the chat, as a list of action IDs with the newest in front: newer ones are
    // asked for from `page[0]` and older ones from `page.at(-1)`.
    const readPage = async () => (await priya.read(memberKey(COLLECTION.REPORT_ACTIONS_PAGES, LONG_CHAT_ID)))?.[0] ?? [];
    const loadOn = async (load: (page: string[]) => void, isDone: (page: string[]) => boolean) => {
        // Reads the page anew after each load and goes on until its end marker is there. A load
        // that brings nothing would leave the length as it is, and the wait would not be met.
        for (let page = await readPage(); !isDone(page); page = await readPage()) {
            const {length} = page;
            load(page);
            await waitUntil('a page has come', async () => (await readPage()).length > length);
        }
    };
    await loadOn(
        (page) => priya.actions.getOlderActions(LONG_CHAT_ID, page.at(-1)),
        (page) => page.includes(CONST.PAGINATION_END_ID),
    );
    await loadOn(
        (page) => priya.actions.getNewerActions(LONG_CHAT_ID, page[0]),
        (page) => page.includes(CONST.PAGINATION_START_ID),
    );
    // The messages begin with their number, so 1 to 300 in order means that none is missing,
    // doubled or out of place.
    expect(commentsOf(priya, LONG_CHAT_ID).map((action) => Number.parseInt(htmlOf(action) ?? '', 10))).toEqual(
        Array.from({length: 300}, (_, index) => index + 1),
    );

    await showChat(maya, LONG_CHAT_ID);
    // Maya isn't among the logins of the chat, so for her it counts as not found.
    expect(reportOf(maya, LONG_CHAT_ID)?.errorFields?.notFound).toBeTruthy();
});

test('a change of a message that a device has never loaded leaves no piece of it there', async () => {
    await world.order({do: 'addLongChat', logins: ['priya@example.com', 'tomas@example.com'], messages: 300});
    const [priya, tomas] = [await world.signIn('priya'), await world.signIn('tomas')];
    await showChat(tomas, LONG_CHAT_ID);
    // Tomas opens the chat at its end and Priya near its beginning, so the message she edits is
    // one that his device hasn't loaded.
    await showChat(priya, LONG_CHAT_ID, getLongChatActionID(5));
    const old = commentsOf(priya, LONG_CHAT_ID).find(({actorAccountID}) => actorAccountID === priya.accountID);
    expect(old && priya.actions.model.canEditReportAction(old)).toBe(true);
    edit(priya, LONG_CHAT_ID, old as ReportAction, 'Long ago');
    await world.settle();
    // An update merged into nothing would leave an entry with just some of a message's fields.
    expect((await tomas.read(memberKey(COLLECTION.REPORT_ACTIONS, LONG_CHAT_ID)))?.[old?.reportActionID ?? '']).toBeUndefined();
});

test('typing shows on the other device and ends by itself; leaving is heard only by the same person', async () => {
    const [maya, tomas, chatID] = await openWith(['maya', 'tomas']);
    const mayasOther = await world.signIn('maya');
    for (const {actions, app} of [maya, tomas, mayasOther]) {
        actions.subscribeToReportTypingEvents(chatID);
        actions.subscribeToReportLeavingEvents(chatID);
        // Waits until the subscription stands, since an event sent earlier could be missed.
        await app.channel.subscribe(actions.getReportChannelName(chatID), 'anything');
    }
    const readTyping = (device: ChatDevice) => device.read(memberKey(COLLECTION.REPORT_USER_IS_TYPING, chatID));
    const readLeaving = (device: ChatDevice) => device.read(memberKey(COLLECTION.REPORT_USER_IS_LEAVING_ROOM, chatID));
    // The two share a channel: the end of one must not end the other.
    tomas.actions.unsubscribeFromLeavingRoomReportChannel(chatID);
    maya.actions.sendUserTypingEvent(chatID);
    maya.actions.broadcastUserIsLeavingRoom(chatID);
    await waitUntil('Tomas sees Maya type', async () => (await readTyping(tomas))?.[maya.accountID] === true);
    await waitUntil('her other device knows that she leaves', async () => !!(await readLeaving(mayasOther)));
    // Nothing here says that Maya has stopped; the sign has to go off without a further event from
    // her.
    await waitUntil('the sign is off', async () => (await readTyping(tomas))?.[maya.accountID] === false);
    // Maya's typing isn't shown on her own other device, and Tomas isn't told that she leaves.
    expect([await readTyping(mayasOther), await readLeaving(tomas)]).toEqual([{}, false]);
});

test('the assistant shows that it is at work, and answers', async () => {
    const maya = await world.signIn('maya');
    const chatID = followTo(maya, () => maya.actions.navigateToDovettaChat());
    const readLabel = async () => (await maya.read(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, chatID)))?.vantaroProcessingRequestIndicator;
    say(maya, chatID, 'What about receipts?');
    await maya.settle();
    // The label has to be there once the question is sent, or the wait for its end below would be
    // over at once.
    expect(await readLabel()).toBeTruthy();
    await waitUntil('the label is gone', async () => !(await readLabel()));
    expect(reportOf(maya, chatID)).toMatchObject({lastActorAccountID: CONST.ACCOUNT_ID.DOVETTA, lastMessageText: expect.stringContaining('receipt')});
});

test.each([
    ['#open-studio', true],
    ['#design', false],
])('somebody without an account follows a link to %s, and is let in as a visitor: %s', async (name, isLetIn) => {
    const device = await world.signIn('maya');
    // Maya signs in just to learn the room's ID, which is then followed without an account after
    // her sign-out.
    const {reportID} = world.findReport(device, ({reportName}) => reportName === name);
    await device.signOut();
    await device.actions.openPublicRoom(reportID);
    await waitUntil('the answer is in the store', () => !isLetIn || !!reportOf(device, reportID));
    expect((await device.read(KORUNDKEYS.SESSION))?.authTokenType).toBe(isLetIn ? CONST.AUTH_TOKEN_TYPES.ANONYMOUS : undefined);
    expect(commentsOf(device, reportID)).toHaveLength(isLetIn ? 2 : 0);
});
