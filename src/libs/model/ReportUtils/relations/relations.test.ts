import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {Log} from '@/libs/base/Log';
import type {PolicyReportField, Report, ReportAction, Transaction} from '@/types';
import {
    ADA,
    aComment,
    aDM,
    aGroup,
    anAction,
    anAdminsRoom,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoice,
    anIOUReport,
    aPreviewAction,
    aRoom,
    aSelfDM,
    aTask,
    aThread,
    aWorkspace,
    BEN,
    EARLIER,
    LATER,
    MAYA,
    NOW,
    type Person,
    participantsOf,
    putRecords,
    STATE,
    signInWith,
    TOM,
    WORKSPACE_ID,
} from '../../../../../tests/builders';
import * as ReportUtils from '..';

Korund.init({keys: KORUNDKEYS});

const {TYPE: ACTION} = CONST.REPORT.ACTIONS;
const {DOVETTA} = CONST.ACCOUNT_ID;

const ids = (reports: ReadonlyArray<Report | undefined>) => reports.map((report) => report?.reportID);

describe('kinds', () => {
    const report = anExpenseReport();
    const expenseAction = anExpenseAction(anExpense(report));
    const trackAction = anExpenseAction(anExpense(undefined, {transactionID: '501'}));
    const comment = aComment();
    const dovettaChat = aDM({reportID: '20', participants: participantsOf([MAYA, {accountID: DOVETTA}])});
    const KINDS = {
        isDM: ReportUtils.isDM,
        isOneOnOneChat: ReportUtils.isOneOnOneChat,
        isDovettaChatReport: ReportUtils.isDovettaChatReport,
        isRootGroupChat: ReportUtils.isRootGroupChat,
        isDeprecatedGroupDM: ReportUtils.isDeprecatedGroupDM,
        isSelfDMOrSelfDMThread: ReportUtils.isSelfDMOrSelfDMThread,
        isChatRoom: ReportUtils.isChatRoom,
        isDefaultRoom: ReportUtils.isDefaultRoom,
        isChatThread: ReportUtils.isChatThread,
        isWorkspaceThread: ReportUtils.isWorkspaceThread,
        isWorkspaceTaskReport: ReportUtils.isWorkspaceTaskReport,
        isMoneyRequest: ReportUtils.isMoneyRequest,
        isExpenseRequest: ReportUtils.isExpenseRequest,
        isTrackExpenseReport: ReportUtils.isTrackExpenseReport,
        isMoneyRequestReport: ReportUtils.isMoneyRequestReport,
    };

    beforeAll(() =>
        signInWith({
            reports: [aDM(), aGroup(), aSelfDM(), aRoom(), report],
            actions: {[report.reportID]: [expenseAction], [aSelfDM().reportID]: [trackAction]},
        }),
    );

    test.each<[string, Report | undefined, Array<keyof typeof KINDS>]>([
        ['a direct message', aDM(), ['isDM', 'isOneOnOneChat']],
        ['one that was just made on the device', aDM({policyID: CONST.POLICY.OWNER_EMAIL_FAKE}), ['isDM', 'isOneOnOneChat']],
        ['one inside a workspace', aDM({policyID: WORKSPACE_ID}), ['isDM']],
        ['its thread', aThread(aDM(), comment), ['isChatThread']],
        ['the chat with the assistant', dovettaChat, ['isDM', 'isOneOnOneChat', 'isDovettaChatReport']],
        ['a group that the assistant is in', aGroup({participants: dovettaChat.participants}), ['isRootGroupChat']],
        ['an old group', aGroup({chatType: undefined}), ['isDM', 'isRootGroupChat', 'isDeprecatedGroupDM']],
        ["a group's thread", aThread(aGroup(), comment), ['isChatThread']],
        ['a chat of the user alone', aDM({participants: participantsOf([MAYA])}), ['isDM', 'isSelfDMOrSelfDMThread']],
        ['a room of the user alone', anAdminsRoom({participants: participantsOf([MAYA])}), ['isChatRoom', 'isDefaultRoom']],
        ["a room's thread", aThread(aRoom(), comment), ['isChatRoom', 'isChatThread', 'isWorkspaceThread']],
        ['a task between people', aTask(), []],
        ['a task in a room', aTask({parentReportID: aRoom().reportID}), ['isWorkspaceTaskReport']],
        ['an expense report', report, ['isMoneyRequestReport']],
        ["its expense's thread", aThread(report, expenseAction), ['isChatThread', 'isMoneyRequest', 'isExpenseRequest']],
        ["a tracked expense's thread", aThread(aSelfDM(), trackAction), ['isSelfDMOrSelfDMThread', 'isChatThread', 'isTrackExpenseReport']],
        ['an invoice', anInvoice(), []],
        ['nothing', undefined, []],
    ])('%s', (_name, given, kinds) => {
        expect(Object.entries(KINDS).flatMap(([kind, isKind]) => (isKind(given) ? kind : []))).toEqual(kinds);
    });
});

test('a chat is found by its people, its workspace or its owner, and never one of its threads', async () => {
    const chats = [aDM(), aGroup({participants: aDM().participants}), anAdminsRoom(), anExpenseChat()];
    const threads = chats.map((chat) => aThread(chat, aComment(), {reportID: `0${chat.reportID}`, ownerAccountID: chat.ownerAccountID}));
    await signInWith({reports: [...threads, ...chats]});
    const people = Object.freeze([BEN.accountID, MAYA.accountID]);

    expect(
        ids([
            ReportUtils.getChatByParticipants(people),
            ReportUtils.getChatByParticipants(people, [...threads, ...chats], true),
            ReportUtils.getRoom(CONST.REPORT.CHAT_TYPE.POLICY_ADMINS, WORKSPACE_ID),
            ReportUtils.findPolicyExpenseChatByPolicyID(WORKSPACE_ID),
        ]),
    ).toEqual(ids(chats));
    expect(ReportUtils.getChatByParticipants([MAYA.accountID, TOM.accountID])).toBeUndefined();
});

describe('the way up', () => {
    const chat = anExpenseChat();
    const report = anExpenseReport();
    const expenseAction = anExpenseAction(anExpense(report));
    const expenseThread = aThread(report, expenseAction);
    const comment = aComment('Why?', {childReportID: '40'});
    const thread = aThread(expenseThread, comment);
    const records = {
        reports: [chat, report, expenseThread, thread],
        actions: {[chat.reportID]: [aPreviewAction(report)], [report.reportID]: [expenseAction], [expenseThread.reportID]: [comment]},
        expenses: [anExpense(report)],
    };

    test('leads from a thread to the chat', async () => {
        await signInWith(records);
        expect(ReportUtils.getRootParentReport({report: thread})?.reportID).toBe(chat.reportID);
        expect(ids(ReportUtils.getAncestors(thread).map((ancestor) => ancestor.report))).toEqual(ids([chat, report, expenseThread]));
        expect(ReportUtils.getAncestors(thread, null, null, null, (_action, isNearest) => !isNearest)).toHaveLength(1);
        expect(ReportUtils.getAllAncestorReportActionIDs(thread)).toEqual({reportIDs: [expenseThread.reportID], reportActionsIDs: [comment.reportActionID]});
        expect(ReportUtils.getAllAncestorReportActionIDs(thread, true).reportIDs).toEqual(ids([expenseThread, report, chat]));
    });

    test('an action is traced to the report that stores it', async () => {
        await signInWith(records);
        expect(ReportUtils.getOriginalReportID(report.reportID, expenseAction)).toBe(report.reportID);
        expect(ReportUtils.getOriginalReportID(report.reportID, comment)).toBe(expenseThread.reportID);
        expect(ReportUtils.getOriginalReportID(thread.reportID, comment)).toBe(expenseThread.reportID);
        expect(ReportUtils.getDisplayedReportID(expenseThread.reportID)).toBe(report.reportID);
        // The others have yet to come to this device.
        await Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, report.reportID), {transactionCount: 2});
        expect(ReportUtils.getDisplayedReportID(expenseThread.reportID)).toBe(expenseThread.reportID);
    });

    const hang = (reportID: string, parentReportID: string) => aThread(aDM({reportID: parentReportID}), aComment(), {reportID});
    test.each<[string, Report[], string[], string[] | undefined]>([
        ['a report hangs from itself', [hang('41', '41')], [], ['41']],
        ['two hang from each other', [hang('41', '42'), hang('42', '41')], ['42'], ['41', '42']],
        ['the parent is missing', [hang('41', '43')], [], undefined],
    ])('ends when %s', async (_name, reports, ancestorIDs, ancestry) => {
        await signInWith({reports, actions: {41: [aComment()], 42: [aComment()]}});
        const alert = jest.spyOn(Log, 'alert').mockImplementation(() => {});
        const [damaged] = reports;

        expect(ReportUtils.getRootParentReport({report: damaged})).toBeUndefined();
        expect(alert.mock.calls).toEqual(ancestry ? [['Report ancestry cycle detected.', {reportID: '41', ancestry}]] : []);
        expect(ids(ReportUtils.getAncestors(damaged).map((ancestor) => ancestor.report))).toEqual(ancestorIDs);
        expect(ReportUtils.getAllAncestorReportActionIDs(damaged, true).reportIDs).toEqual(ancestorIDs);
        expect(ReportUtils.isSelfDMOrSelfDMThread(damaged)).toBe(false);
        expect(ReportUtils.generateReportAttributes({report: damaged, chatReport: undefined})).toMatchObject({hasErrors: false, requiresAttention: false});
        alert.mockRestore();
    });
});

describe('totals', () => {
    beforeAll(async () => {
        await IntlStore.load('en');
        await signInWith({reports: [anIOUReport()]});
    });

    test.each<[string, Report, number, number]>([
        ['an expense report', anExpenseReport({spend: 150, nonReimbursableTotal: -50}), 150, 50],
        ['a refund', anExpenseReport({spend: -150}), -150, 0],
        ['an IOU report', anIOUReport({spend: 150}), 150, 0],
        ['an invoice', anInvoice({spend: 150}), 150, 0],
        ['a chat with a report', aDM({iouReportID: anIOUReport().reportID}), 2500, 0],
        ['a chat whose report is missing', aDM({iouReportID: '99'}), 0, 0],
    ])('what was spent on %s', (_name, report, totalDisplaySpend, nonReimbursableSpend) => {
        expect(ReportUtils.getMoneyRequestSpendBreakdown(report)).toEqual({
            totalDisplaySpend,
            nonReimbursableSpend,
            reimbursableSpend: totalDisplaySpend - nonReimbursableSpend,
        });
    });

    test('with expenses on hold there are two amounts', () => {
        const report = anExpenseReport({spend: 15000, unheldTotal: -10000, nonReimbursableTotal: -5000});
        expect(ReportUtils.getNonHeldAndFullAmount(report, false)).toEqual({nonHeldAmount: '$100.00', fullAmount: '$150.00', hasValidNonHeldAmount: true});
        expect(ReportUtils.getNonHeldAndFullAmount(report, true)).toEqual({nonHeldAmount: '$100.00', fullAmount: '$100.00', hasValidNonHeldAmount: false});
    });

    test.each<[string, Partial<Report>, Partial<Transaction>, boolean]>([
        ['a new expense in its currency', {}, {pendingAction: 'add'}, true],
        ['a new expense in another', {}, {pendingAction: 'add', currency: 'EUR'}, false],
        ['a confirmed one in another', {}, {currency: 'EUR'}, true],
        ['a hold, and nothing left to pay', {unheldTotal: 0}, {comment: {hold: '1'}}, true],
        ['a hold that is not counted yet', {unheldTotal: undefined}, {comment: {hold: '1'}}, false],
    ])('whether the total is final with %s', async (_name, fields, expenseFields, isFinal) => {
        const report = anExpenseReport(fields);
        await putRecords({expenses: [anExpense(report, expenseFields)]});
        expect(ReportUtils.hasUpdatedTotal(report, aWorkspace())).toBe(isFinal);
    });
});

describe('who approves next', () => {
    const members = aWorkspace().employeeList;
    const workspace = aWorkspace({
        type: CONST.POLICY.TYPE.CORPORATE,
        approvalMode: CONST.POLICY.APPROVAL_MODE.ADVANCED,
        employeeList: {
            ...members,
            [BEN.login]: {...members?.[BEN.login], forwardsTo: TOM.login},
            [TOM.login]: {...members?.[TOM.login], forwardsTo: BEN.login},
        },
    });
    const report = anExpenseReport(STATE.submitted);
    const takeOver = anAction(ACTION.TAKE_CONTROL, undefined, {reportActionID: '1', actorAccountID: ADA.accountID});
    const later = (name: typeof ACTION.SUBMITTED | typeof ACTION.REROUTE) => anAction(name, undefined, {reportActionID: '2', created: LATER});

    test.each<[string, Person, ReportAction[], Person | undefined]>([
        ['the first of the chain, for somebody outside it', MAYA, [], BEN],
        ['the one after the user', BEN, [], TOM],
        ['nobody after the last, who forwards to the first', TOM, [], undefined],
        ['an admin who took over, before the chain', BEN, [takeOver], ADA],
        ['nobody after that admin', ADA, [takeOver], undefined],
        ['the chain again after a new submission', BEN, [takeOver, later(ACTION.SUBMITTED)], TOM],
        ['the manager after a rerouting', TOM, [takeOver, later(ACTION.REROUTE)], BEN],
    ])('%s', async (_name, user, actions, next) => {
        await signInWith({workspaces: [workspace], reports: [report], actions: {[report.reportID]: actions}}, user);
        expect(ReportUtils.getNextApproverAccountID(report)).toBe(next?.accountID);
    });

    test.each<[string, ReportAction, number]>([
        ['an automatic payment', anAction(ACTION.IOU, {type: 'pay', automaticAction: true}), DOVETTA],
        ['an automatic expense', anAction(ACTION.IOU, {type: 'create', automaticAction: true}), MAYA.accountID],
        ["a submission on somebody's behalf", anAction(ACTION.SUBMITTED, undefined, {adminAccountID: ADA.accountID}), ADA.accountID],
        ['a scheduled one', anAction(ACTION.SUBMITTED, {amount: 1, currency: 'USD', harvesting: true}, {adminAccountID: ADA.accountID}), DOVETTA],
        ['a preview outside an expense chat', aPreviewAction(report), BEN.accountID],
    ])('the actor shown for %s', (_name, action, accountID) => {
        expect(ReportUtils.getReportActionActorAccountID(action, report, aDM())).toBe(accountID);
    });
});

test('the report to return to: a visit beats reading, and the report being left, archived ones and hidden threads never count', async () => {
    const hiddenThread = aThread(aDM(), aComment(), {participants: participantsOf([MAYA], 'hidden')});
    await signInWith({
        workspaces: [aWorkspace()],
        reports: [aDM({lastReadTime: LATER}), aGroup({lastReadTime: EARLIER}), anAdminsRoom(), hiddenThread],
        archived: [anExpenseChat({lastReadTime: LATER})],
    });
    const visit = ({reportID}: Report, lastVisitTime: string) => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, reportID), {lastVisitTime});
    expect(ReportUtils.findLastAccessedReport(false)?.reportID).toBe(aGroup().reportID);

    await Promise.all([visit(aGroup(), EARLIER), visit(hiddenThread, LATER), visit(anExpenseChat(), LATER)]);
    expect(ReportUtils.findLastAccessedReport(false)?.reportID).toBe(aGroup().reportID);
    expect(ReportUtils.findLastAccessedReport(false, false, undefined, aGroup().reportID)?.reportID).toBe(aDM().reportID);
    expect(ReportUtils.findLastAccessedReport(false, true, WORKSPACE_ID)?.reportID).toBe(anAdminsRoom().reportID);
});

test("which of a member's reports can take expenses, and which are empty", async () => {
    const [open, submitted, forwarded, leaving, approved, archived, foreign, refused] = [
        {},
        STATE.submitted,
        STATE.submitted,
        {pendingFields: {preview: 'delete'}} as const,
        STATE.approved,
        {},
        {ownerAccountID: TOM.accountID},
        {errorFields: {createChat: {1: 'No'}}},
    ].map((fields, index) => anExpenseReport({reportID: `5${index}`, ...fields}));
    const reports = [open, submitted, forwarded, leaving, approved, foreign, refused].flatMap((report) => report ?? []);
    await signInWith({workspaces: [aWorkspace()], reports, archived: archived && [archived], actions: {52: [anAction(ACTION.FORWARDED)]}});

    expect(ids(ReportUtils.getOutstandingReportsForUser(WORKSPACE_ID, MAYA.accountID))).toEqual(['50', '51']);
    expect(ids(ReportUtils.getOutstandingReportsForUser(WORKSPACE_ID, MAYA.accountID, undefined, undefined, false))).toEqual(['50']);

    await putRecords({expenses: [open, submitted, forwarded, archived, refused].map((report, index) => anExpense(report, {transactionID: `6${index}`}))});
    expect(ReportUtils.hasEmptyReportsForPolicy(undefined, WORKSPACE_ID, MAYA.accountID)).toBe(false);
    await putRecords({expenses: [anExpense(submitted, {transactionID: '61', pendingAction: 'delete'})]});
    expect(ReportUtils.getPolicyIDsWithEmptyReportsForAccount(undefined, MAYA.accountID)).toEqual({[WORKSPACE_ID]: true});
});

test('a report counts as exported while exports outnumber the complaints of the accounting system', () => {
    const exported = (details: {markedManually?: boolean; type?: string} = {}) =>
        anAction(ACTION.EXPORTED_TO_INTEGRATION, {label: 'Books', lastModified: NOW, ...details});
    const complaint = anAction(ACTION.INTEGRATIONS_MESSAGE);
    const lists = [[exported()], [exported(), complaint], [exported({markedManually: true}), complaint], [exported({type: CONST.EXPORT_TEMPLATE})]];
    expect(lists.map((actions) => ReportUtils.isExported(actions))).toEqual([true, false, true, false]);
    expect(ReportUtils.isExported([exported()], {isExportedToIntegration: false})).toBe(false);
});

test("a report has its workspace's fields and choices with its own values, until it is paid", () => {
    const client = {fieldID: 'client', name: 'Client', type: 'list', values: ['A', 'B'], defaultValue: 'A'} satisfies PolicyReportField;
    const note = {fieldID: 'note', name: 'Note', type: 'text'} satisfies PolicyReportField;
    const fieldList = {client: {...client, values: ['A'], value: 'A'}};
    expect(ReportUtils.getAvailableReportFields(anExpenseReport({fieldList}), [note, client])).toEqual([note, {...client, value: 'A'}]);
    expect(ReportUtils.getAvailableReportFields(anExpenseReport({fieldList, ...STATE.paid}), [note, client])).toEqual([fieldList.client]);
    expect([ReportUtils.getFieldViolation(undefined, client), ReportUtils.getFieldViolation({}, client)]).toEqual([undefined, 'fieldRequired']);
    expect(
        [aWorkspace(), aWorkspace({role: 'admin'})].map((workspace) => ReportUtils.isReportFieldDisabled(anExpenseReport(STATE.approved), note, workspace)),
    ).toEqual([true, false]);
});
