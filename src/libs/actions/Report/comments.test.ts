import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {Visibility} from '@/platform/visibility';
import type {NotificationPreference, Report, ReportAction} from '@/types';
import {server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {
    clearAllRelatedReportActionErrors,
    createTransactionThreadReport,
    deleteReportComment,
    editReportComment,
    handleUserDeletedLinksInHtml,
    navigateToAndOpenChildReport,
    saveReportActionDraft,
    shouldShowReportActionNotification,
} from '.';

setUpTestApp();

const {REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE} = CONST.REPORT;
const OTHER = 9001;

const getMe = () => Korund.get(KORUNDKEYS.SESSION)?.accountID ?? 0;

const aComment = (reportActionID: string, html: string, fields: Partial<ReportAction> = {}): ReportAction => ({
    reportActionID,
    actionName: ACTIONS.TYPE.ADD_COMMENT,
    actorAccountID: OTHER,
    created: '2024-01-02 10:00:00.000',
    message: [{type: 'COMMENT', html, text: html}],
    ...fields,
});

async function put(report: Report, ...actions: ReportAction[]): Promise<void> {
    await Korund.set(memberKey(REPORT, report.reportID), {type: CONST.REPORT.TYPE.CHAT, ...report});
    await Korund.set(memberKey(REPORT_ACTIONS, report.reportID), Object.fromEntries(actions.map((action) => [action.reportActionID, action])));
}

type Scene = {path?: string; isSeen?: boolean; preference?: NotificationPreference; report?: Partial<Report>; action?: () => Partial<ReportAction>};

test.each<[string, Scene, boolean]>([
    ['news in another chat', {}, true],
    ['news in the chat on the screen', {path: '/r/1'}, false],
    ['the same while the app is not seen', {path: '/r/1', isSeen: false}, true],
    ['a chat that tells only daily', {preference: NOTIFICATION_PREFERENCE.DAILY}, false],
    ['a chat that is being deleted', {report: {pendingAction: 'delete'}}, false],
    ['read at that very time', {report: {lastReadTime: '2024-01-02 10:00:00.000'}}, false],
    ["the user's own", {action: () => ({actorAccountID: getMe()})}, false],
    ['deleted', {action: () => ({message: [{html: ''}]})}, false],
    ['whispered to somebody else', {action: () => ({originalMessage: {whisperedTo: [OTHER]}})}, false],
    ['whispered to the user', {action: () => ({originalMessage: {whisperedTo: [getMe()]}})}, true],
])('a notification: %s', async (_title, {path, isSeen = true, preference = NOTIFICATION_PREFERENCE.ALWAYS, report, action}, isShown) => {
    watchNavigation(path);
    jest.spyOn(Visibility, 'isVisible').mockReturnValue(isSeen);
    await put({reportID: '1', participants: {[getMe()]: {notificationPreference: preference}}, ...report});
    expect(shouldShowReportActionNotification('1', aComment('11', 'Hello', action?.()))).toBe(isShown);
});

test.each([
    ['a link that was taken away stays away', 'See https://a.com/?x=1&y=2', '[it](https://a.com/?x=1&y=2)', 'See https://a.com/?x=1&amp;y=2'],
    ['a new address becomes a link', 'https://b.com', '[it](https://a.com)', expect.stringContaining('<a href="https://b.com"')],
    ['a text too long to convert is still no markup', `<b>${'x'.repeat(CONST.MAX_MARKUP_LENGTH)}`, '', expect.stringMatching(/^&lt;b&gt;x/)],
])('an edited text: %s', (_title, markdown, before, html) => {
    expect(handleUserDeletedLinksInHtml(markdown, before)).toEqual(html);
});

test.each([
    ['*Hi*', []],
    ['*Ho*', [WRITE_COMMANDS.UPDATE_COMMENT]],
    ['  ', [WRITE_COMMANDS.DELETE_COMMENT]],
])('editing "*Hi*" into "%s" sends %j', async (markdown, commands) => {
    const action = aComment('11', '<strong>Hi</strong>', {actorAccountID: getMe()});
    await put({reportID: '1'}, action);
    editReportComment(getReport('1'), action, [], markdown);
    await settle();
    expect([WRITE_COMMANDS.UPDATE_COMMENT, WRITE_COMMANDS.DELETE_COMMENT].filter((command) => server.received(command).length)).toEqual(commands);
});

test('an edit that changes nothing leaves what another device has made of the comment', async () => {
    const say = (text: string) => aComment('11', text, {actorAccountID: getMe()});
    const [before, now] = [say('Hi'), say('Ho')];
    await put({reportID: '1'}, before);
    saveReportActionDraft('1', before, 'Hi');
    await put({reportID: '1'}, now);
    editReportComment(getReport('1'), now, [], 'Hi');
    await settle();
    expect(server.received(WRITE_COMMANDS.UPDATE_COMMENT)).toEqual([]);
});

test.each([
    ['/r/1/11', 0, ['back to r/1']],
    ['/r/2?backTo=%2Fr%2F1', 0, ['back']],
    ['/r/2', 3, []],
    ['/r/1', 0, []],
])('deleting a comment on %s, with %i replies, leads %j', async (path, childVisibleActionCount, expected) => {
    const {steps} = watchNavigation(path);
    const action = aComment('11', 'Hi', {childType: CONST.REPORT.TYPE.CHAT, childReportID: '2', childVisibleActionCount});
    await put({reportID: '1'}, action);
    deleteReportComment('1', action, []);
    await settle();
    expect(steps).toEqual(expected);
});

test.each([
    ['one from the own space is no second own space', CHAT_TYPE.SELF_DM, CONST.REPORT.TYPE.CHAT],
    ['a task from a room is no room', CHAT_TYPE.POLICY_ROOM, CONST.REPORT.TYPE.TASK],
])('a thread that the server has is only noted, and %s', async (_title, chatType, childType) => {
    watchNavigation('/r/1');
    const action = aComment('11', 'Hi', {childReportID: '2', childType});
    await put({reportID: '1', chatType}, action);
    navigateToAndOpenChildReport('2', action, '1');
    await settle();
    expect(server.received(WRITE_COMMANDS.OPEN_REPORT)).toEqual([]);
    expect(getReport('2')).toMatchObject({parentReportID: '1', parentReportActionID: '11'});
    expect(getReport('2')?.chatType).toBeUndefined();
});

test("the thread of an expense on no report hangs in the user's own space", async () => {
    const action = aComment('11', '', {actionName: ACTIONS.TYPE.IOU, originalMessage: {type: CONST.IOU.REPORT_ACTION_TYPE.TRACK, IOUTransactionID: '5'}});
    await put({reportID: '1', chatType: CHAT_TYPE.SELF_DM, ownerAccountID: getMe()}, action);
    const thread = createTransactionThreadReport(undefined, action);
    await settle();
    expect(getReport(thread?.reportID)).toMatchObject({parentReportID: '1', parentReportActionID: '11'});
    expect(getReportAction('1', '11')?.childReportID).toBe(thread?.reportID);
    expect(server.received(WRITE_COMMANDS.OPEN_REPORT)).toHaveLength(1);
});

test('closing an error closes the same one above and below, and no other', async () => {
    const action = aComment('21', 'Middle', {childReportID: '3', errors: {1: 'Shared', 2: 'Own'}});
    await put({reportID: '1'}, aComment('11', 'Above', {childReportID: '2', errors: {1: 'Shared', 3: 'Other'}}));
    await put({reportID: '2', parentReportID: '1', parentReportActionID: '11'}, action);
    await put(
        {reportID: '3', parentReportID: '2', parentReportActionID: '21'},
        aComment('31', 'Below', {errors: {2: 'Own'}}),
        aComment('32', 'Beside', {errors: {4: 'Other'}}),
    );
    clearAllRelatedReportActionErrors('2', action);
    const errors = ['1', '2', '3'].flatMap((reportID) => Object.values(getAllReportActions(reportID)).map((stored) => Object.keys(stored.errors ?? {})));
    expect(errors).toEqual([['3'], [], [], ['4']]);
});

test('an expense that never reached the server goes with its error, and so does its thread', async () => {
    const originalMessage = {type: CONST.IOU.REPORT_ACTION_TYPE.CREATE, IOUTransactionID: '5'};
    const action = aComment('11', '', {actionName: ACTIONS.TYPE.IOU, originalMessage, childReportID: '2', pendingAction: 'add', errors: {1: 'Refused'}});
    await put({reportID: '1'}, action);
    await put({reportID: '2', parentReportID: '1', parentReportActionID: '11'});
    await Korund.merge(memberKey(TRANSACTION, '5'), {transactionID: '5'});
    clearAllRelatedReportActionErrors('1', action);
    expect([getReportAction('1', '11'), getReport('2'), Korund.get(memberKey(TRANSACTION, '5'))]).toEqual([undefined, undefined, undefined]);
});
