/*
 * Checks that words somebody has written aren't lost when the chat or the message they belong to
 * goes away. Tomas writes on one device while Priya, or a second device of his own, removes him or
 * the message. What he wrote then turns up either among the unsent words, under the name of the
 * chat, or in the composer of the chat. Each test also checks the other side: words that have
 * arrived, or that one gives up oneself, aren't kept.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {type ChatDevice, commentsOf, edit, findAction, htmlOf, loadChatActions, remove, say, showChat} from './chatActions';
import {setUpTestWorld} from './testWorld';
import {watchNavigation} from './watchNavigation';

const world = setUpTestWorld(loadChatActions);
const {REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT} = KORUNDKEYS.COLLECTION;

/** Priya runs the group, and Tomas is in it. */
async function openGroup(): Promise<{priya: ChatDevice; tomas: ChatDevice; reportID: string}> {
    // The two sign-ins follow each other, as each is awaited inside the list.
    const [priya, tomas] = [await world.signIn('priya'), await world.signIn('tomas')];
    const {reportID} = world.findReport(priya, ({reportName}) => reportName === 'Studio lunch');
    watchNavigation('/home', priya.app.Navigation);
    watchNavigation('/home', tomas.app.Navigation);
    await Promise.all([showChat(priya, reportID), showChat(tomas, reportID)]);
    return {priya, tomas, reportID};
}

const readDraft = (device: ChatDevice, reportID: string) => device.read(memberKey(REPORT_DRAFT_COMMENT, reportID));
/**
 * Drops the keys and gives a plain list, which is empty when nothing has been kept.
 */
const readUnsent = async (device: ChatDevice) => Object.values((await device.read(KORUNDKEYS.UNSENT_WORDS)) ?? {});

test('whoever is removed from a chat while away gets back what they had written there', async () => {
    const {priya, tomas, reportID} = await openGroup();
    say(tomas, reportID, 'All of this has arrived');
    await world.settle();
    // From here Tomas's message and edit can't reach the server, so both are still waiting when he
    // is removed.
    await tomas.goOffline();
    say(tomas, reportID, 'Soup for *me*');
    edit(tomas, reportID, findAction(tomas, reportID, 'All of this'), 'All of this is new');
    tomas.actions.saveReportDraftComment(reportID, 'And for the others');
    priya.actions.removeFromRoom(reportID, [tomas.accountID]);
    // Only Priya is settled, so that the removal is done on the server while Tomas knows nothing
    // of it.
    await priya.settle();
    // The words have to outlive a restart as well, so they can't be held in memory alone.
    await tomas.restart();
    await tomas.goOnline();
    await world.settle();
    expect(commentsOf(tomas, reportID)).toEqual([]);
    // New message, edit and draft become one entry, in this order and with a blank line between
    // them. The message that had arrived is kept only in its edited form.
    expect(await readUnsent(tomas)).toEqual([{chatName: 'Studio lunch', text: 'Soup for *me*\n\nAll of this is new\n\nAnd for the others'}]);
    expect(await readDraft(tomas, reportID)).toBeUndefined();
});

test('a message that was refused before the chat was lost is kept too, but nothing of a chat that one leaves', async () => {
    const {priya, tomas, reportID} = await openGroup();
    // The refusal meets the first message only; the one sent after it goes through and is
    // therefore absent from the kept words.
    await world.refuse('AddComment');
    say(tomas, reportID, 'Refused');
    await world.settle();
    say(tomas, reportID, 'Accepted');
    await world.settle();
    priya.actions.removeFromRoom(reportID, [tomas.accountID]);
    say(priya, reportID, 'Mine');
    await world.settle();
    expect(await readUnsent(tomas)).toEqual([{chatName: 'Studio lunch', text: 'Refused'}]);

    priya.actions.saveReportDraftComment(reportID, 'Never mind');
    // Priya leaves by her own choice, so her draft is dropped where that of a removed person would
    // be kept.
    priya.actions.leaveGroupChat(reportID, false);
    await world.settle();
    expect(await readUnsent(priya)).toEqual([]);
});

test('what somebody types over a message that is deleted meanwhile goes on in the composer', async () => {
    const {priya, tomas, reportID} = await openGroup();
    // A second device of the same person, so the deletions reach the first one from outside and
    // don't count as made there.
    const second = await world.signIn('tomas');
    await showChat(second, reportID);
    // Settles before it looks the message up, so the action it gives is one that the server knows.
    const write = async (text: string) => {
        say(tomas, reportID, text);
        await world.settle();
        return findAction(tomas, reportID, text);
    };
    const [typed, opened, sent] = [await write('Typed over'), await write('Only opened'), await write('Sent offline')];
    tomas.actions.saveReportDraftComment(reportID, 'Half a thought');
    tomas.actions.saveReportActionDraft(reportID, typed, 'Typed over at length', true);
    // This draft equals the message, so nothing was typed and nothing may move to the composer.
    tomas.actions.saveReportActionDraft(reportID, opened, 'Only opened');
    for (const action of [typed, opened]) {
        remove(second, reportID, action);
    }
    await world.settle();
    // The text is added after what the composer already held, not put in its place.
    expect(await readDraft(tomas, reportID)).toBe('Half a thought\n\nTyped over at length');
    expect(await tomas.read(memberKey(REPORT_ACTIONS_DRAFTS, reportID))).toEqual({});

    await tomas.goOffline();
    edit(tomas, reportID, sent, 'Sent in vain');
    remove(second, reportID, sent);
    // The deletion must reach the server before Tomas is back online, so that his edit comes to a
    // message that is already gone.
    await second.settle();
    await tomas.goOnline();
    await world.settle();
    expect(await readDraft(tomas, reportID)).toBe('Half a thought\n\nTyped over at length\n\nSent in vain');

    // One's own deletion is meant.
    const own = await write('Taken back');
    // The same kind of draft as for the first message, but deleted on the device that holds it,
    // and so it is thrown away.
    tomas.actions.saveReportActionDraft(reportID, own, 'Taken back by myself', true);
    remove(tomas, reportID, own);
    await world.settle();
    expect(await readDraft(tomas, reportID)).not.toContain('Taken back');
    expect(commentsOf(priya, reportID).map(htmlOf)).not.toContain('Taken back');
});
