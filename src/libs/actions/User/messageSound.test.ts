/*
 * Checks which sound, if any, playSoundForMessageType picks for pushed report actions. The player
 * is a mock, and the tests compare the names it was called with. Report 1 is on screen and account
 * 7 is signed in; the table varies the updates, while the last test varies what can silence them.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import * as player from '@/platform/sound';
import {Visibility} from '@/platform/visibility';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {playSoundForMessageType} from './messageSound';

// Replaces the real player, so nothing is heard and the calls can be counted.
jest.mock('@/platform/sound', () => ({play: jest.fn(async () => {}), release: jest.fn()}));

const {ADD_COMMENT, TASK_COMPLETED} = CONST.REPORT.ACTIONS.TYPE;
const {ALWAYS, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    // The mentions below are measured against this account ID and address.
    await Korund.set(KORUNDKEYS.SESSION, {accountID: 7, email: 'anna@example.com'});
});

beforeEach(() => {
    watchNavigation('/r/1');
    // Calls pile up on the shared mock, so without this a row would also see the sounds of earlier
    // ones.
    jest.mocked(player.play).mockClear();
});

/** New actions of a report, as the server pushes them. */
function news(reportID: string, ...actions: ({actionName?: string; originalMessage?: object} | null)[]): KorundUpdate {
    // The index serves as the action's key. A null stays null, which is how a removed action
    // arrives, and an actionName given by the row wins over ADD_COMMENT.
    const value = Object.fromEntries(actions.map((action, index) => [index, action && {actionName: ADD_COMMENT, ...action}]));
    // The helper supplies the shape and key of an update; value comes after the spread so that it
    // replaces the empty object.
    return {...mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID), {}), value};
}

const message = (html: string) => ({originalMessage: {html}});
const mention = message('Hi <mention-user>@anna@example.com</mention-user>');

// Where several sounds could apply one is played: success goes before attention, and attention
// before receive. The mention by account carries an old address, so the ID alone has to match.
// With report 1 among the updates, a mention in report 2 counts too; alone it stays silent.
test.each<[string, KorundUpdate[], string[]]>([
    ['a message', [news('1', message('Hi'))], ['receive']],
    ['a mention of this person', [news('1', mention)], ['attention']],
    ['a mention of this person by account', [news('1', message('<mention-user accountID="7">@anna@old.example</mention-user>'))], ['attention']],
    ['a mention of somebody else', [news('1', message('<mention-user>@ben@example.com</mention-user>'))], ['receive']],
    ['a mention of all', [news('1', message('<mention-here>@here</mention-here>'))], ['attention']],
    ['a new task', [news('1', {originalMessage: {taskReportID: '5', html: 'x'}})], ['attention']],
    ['an expense', [news('1', {originalMessage: {IOUTransactionID: '5', IOUReportID: '6'}})], ['attention']],
    ['a payment', [news('1', {originalMessage: {IOUTransactionID: '5', IOUDetails: {}}})], ['success']],
    ['a finished task beside a mention', [news('1', mention, {actionName: TASK_COMPLETED})], ['success']],
    ['actions of another report beside the one on screen', [news('2', mention), news('1', message('Hi'))], ['attention']],
    ['a report that is not on screen', [news('2', mention)], []],
    ['an event without a message', [news('1', {})], []],
    ['removed actions', [news('1', null)], []],
])('%s', async (_name, updates, sounds) => {
    // Without a preference the report would count as muted and no row could expect a sound.
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, '1'), {reportID: '1', participants: {7: {notificationPreference: ALWAYS}}});
    await playSoundForMessageType(updates);
    // Flattened, the calls show names and number at once: an empty list means silence, and a
    // second sound would add an entry.
    expect(jest.mocked(player.play).mock.calls.flat()).toEqual(sounds);
});

// The same mention is sent three times, with one reason for silence at a time. Each reason is
// lifted before the next is set up, so none can hide behind another.
test('a muted report, an app in the background and a muted device stay silent', async () => {
    const reportKey = memberKey(KORUNDKEYS.COLLECTION.REPORT, '1');
    await Korund.set(reportKey, {reportID: '1', participants: {7: {notificationPreference: MUTE}}});
    await playSoundForMessageType([news('1', mention)]);

    await Korund.merge(reportKey, {participants: {7: {notificationPreference: ALWAYS}}});
    const visibility = jest.spyOn(Visibility, 'isVisible').mockReturnValue(false);
    await playSoundForMessageType([news('1', mention)]);
    // Put back before the last step, or the hidden app would explain that silence as well.
    visibility.mockRestore();

    await Korund.set(KORUNDKEYS.NVP_MUTED_PLATFORMS, {[CONST.PLATFORM.WEB]: true});
    await playSoundForMessageType([news('1', mention)]);
    // One check at the end covers the three attempts, since the mock is not cleared between them.
    expect(player.play).not.toHaveBeenCalled();
});
