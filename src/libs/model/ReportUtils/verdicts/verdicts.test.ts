import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund} from '@/korund';
import type {Report, Transaction, TransactionViolation} from '@/types';
import {
    ADA,
    aComment,
    aCreatedAction,
    aDM,
    anAction,
    anAdminsRoom,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoice,
    anInvoiceRoom,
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
    type Person,
    participantsOf,
    putRecords,
    type Records,
    STATE,
    signInWith,
    TOM,
    WORKSPACE_ID,
} from '../../../../../tests/builders';
import * as ReportUtils from '..';

Korund.init({keys: KORUNDKEYS});

const {TYPE: ACTION} = CONST.REPORT.ACTIONS;
const LIST = CONST.REPORT_IN_LHN_REASONS;
const ATTENTION = CONST.REQUIRES_ATTENTION_REASONS;

const EMPTY = {lastMessageText: ''};
const UNREAD = {lastReadTime: EARLIER};
const MENTIONED = {lastMentionedTime: LATER};

describe('why a report is listed', () => {
    const report = anExpenseReport();
    const expenses = [anExpense(report), anExpense(report, {transactionID: '501'})];
    const actions = expenses.map((expense) => anExpenseAction(expense));
    const expenseThread = aThread(report, anExpenseAction(anExpense(report)), EMPTY);
    const withExpenses = (count: number) => ({reports: [report], expenses: expenses.slice(0, count), actions: {[report.reportID]: actions.slice(0, count)}});
    const FOCUS = {isInFocusMode: true};
    const NO_EMPTY = {excludeEmptyChats: true};
    const DRAFT = {draftComment: 'Hi'};

    test.each<[string, Report, Partial<ReportUtils.OptionListInput>, Records, ReportUtils.ListReason | null]>([
        ['on screen beats a draft', aDM(), {currentReportId: '1', ...DRAFT}, {}, LIST.IS_FOCUSED],
        ['no name beats on screen', aDM({reportName: undefined}), {currentReportId: '1'}, {}, null],
        ['refused by the server beats on screen', aDM({errorFields: {notFound: {1: 'No'}}}), {currentReportId: '1'}, {}, null],
        ['the thread of an only expense beats on screen', expenseThread, {currentReportId: expenseThread.reportID}, withExpenses(1), null],
        ['a domain room needs its beta, pinned or not', aRoom({chatType: 'domainAll', isPinned: true}), {}, {}, null],
        ['submitted with nothing beats a draft', anExpenseReport({spend: 0, ...STATE.submitted}), DRAFT, {actions: {12: [aCreatedAction()]}}, null],
        ['a draft beats a mention', aDM(MENTIONED), DRAFT, {}, LIST.HAS_DRAFT_COMMENT],
        ['a mention beats a pin', aDM({...MENTIONED, isPinned: true}), {}, {}, LIST.HAS_GBR],
        ['archived silences the mention, not the pin', aDM({...MENTIONED, isPinned: true}), {isReportArchived: true}, {}, LIST.PINNED_BY_USER],
        ['violations beat an empty thread', expenseThread, {doesReportHaveViolations: true}, withExpenses(2), LIST.HAS_IOU_VIOLATIONS],
        ['an empty thread without them', expenseThread, {}, withExpenses(2), null],
        ['a refused room beats focus mode', aRoom({errorFields: {addWorkspaceRoom: {1: 'No'}}}), FOCUS, {}, LIST.HAS_ADD_WORKSPACE_ROOM_ERRORS],
        ['archived beats empty', aDM(EMPTY), {...NO_EMPTY, isReportArchived: true}, {}, LIST.IS_ARCHIVED],
        ['an empty chat', aDM(EMPTY), NO_EMPTY, {actions: {1: [aCreatedAction()]}}, null],
        ['an empty chat whose thread is on screen', aDM(EMPTY), {...NO_EMPTY, currentReportId: '9'}, {reports: [aThread(aDM(), aComment())]}, LIST.DEFAULT],
        ['a chat without a last text but with a message', aDM(EMPTY), NO_EMPTY, {actions: {1: [aComment()]}}, LIST.DEFAULT],
        ['an empty expense chat', anExpenseChat(EMPTY), NO_EMPTY, {}, LIST.DEFAULT],
        ["one's own space, asked for", aSelfDM(), {includeSelfDM: true}, {}, LIST.IS_SELF_DM],
        ['focus mode beats asking for it', aSelfDM(), {includeSelfDM: true, ...FOCUS}, {}, null],
        ['unread in focus mode', aDM(UNREAD), FOCUS, {}, LIST.IS_UNREAD],
        ['muted beats unread', aDM({...UNREAD, participants: participantsOf([MAYA, BEN], 'mute')}), FOCUS, {}, null],
        [
            'unread only in the thread of its one expense',
            report,
            FOCUS,
            {...withExpenses(1), reports: [{...expenseThread, lastMessageText: 'Hello', lastVisibleActionCreated: LATER}]},
            LIST.IS_UNREAD,
        ],
        ['a thread whose parent is missing', aThread(aDM({reportID: '99'}), aComment()), {}, {}, LIST.DEFAULT],
    ])('%s', async (_name, listed, input, records, reason) => {
        await signInWith({...records, workspaces: [aWorkspace()], reports: [listed, ...(records.reports ?? [])]});
        const defaults = {
            chatReport: undefined,
            currentReportId: undefined,
            betas: [],
            isInFocusMode: false,
            excludeEmptyChats: false,
            doesReportHaveViolations: false,
        };
        expect(ReportUtils.reasonForReportToBeInOptionList({...defaults, report: listed, ...input})).toBe(reason);
    });
});

describe('why a report needs the user', () => {
    const fraudAlert = (resolution?: 'fraud') =>
        anAction(ACTION.ACTIONABLE_CARD_FRAUD_ALERT, {cardID: 1, maskedCardNumber: '1234', triggerAmount: 1, triggerMerchant: 'Shop', resolution});
    const joinRequest = anAction(ACTION.ACTIONABLE_JOIN_REQUEST, {choice: '', policyID: WORKSPACE_ID, email: 'new@example.com', accountID: 1000});
    const previewed = (report: Report, expenseFields?: Partial<Transaction>): Records => ({
        reports: [report],
        expenses: [anExpense(report, expenseFields)],
        actions: {[report.chatReportID ?? '']: [aPreviewAction(report)]},
    });
    const submitted = previewed(anExpenseReport(STATE.submitted));
    const pendingCharge = {
        ...previewed(anExpenseReport(STATE.submitted), {bank: CONST.LEDGERRA_CARD.BANK, cardID: 1, status: CONST.TRANSACTION.STATUS.PENDING}),
    };
    const paidInvoice = previewed(anInvoice(ReportUtils.REPORT_STATE.PAID_IN_APP));

    test.each<[string, Person, Report, Records, string | undefined]>([
        ['a fraud alert beats archived', MAYA, aDM(), {archived: [aDM()], actions: {1: [fraudAlert()]}}, ATTENTION.HAS_UNRESOLVED_CARD_FRAUD_ALERT],
        ['a resolved one does not', MAYA, aDM(MENTIONED), {archived: [aDM()], actions: {1: [fraudAlert('fraud')]}}, undefined],
        ['a request to join beats a mention', ADA, anAdminsRoom(MENTIONED), {actions: {5: [joinRequest]}}, ATTENTION.HAS_JOIN_REQUEST],
        ['a mention beats a task', MAYA, aTask(MENTIONED), {}, ATTENTION.IS_UNREAD_WITH_MENTION],
        ['a task beats money', BEN, anExpenseChat({hasOutstandingChildTask: true}), submitted, ATTENTION.IS_WAITING_FOR_ASSIGNEE_TO_COMPLETE_ACTION],
        ['an open task, for its assignee', MAYA, aTask(), {}, ATTENTION.IS_WAITING_FOR_ASSIGNEE_TO_COMPLETE_ACTION],
        ['not for its author', BEN, aTask(), {}, undefined],
        ['nor once it is deleted', MAYA, aTask({isDeletedParentAction: true}), {}, undefined],
        ['a report to approve', BEN, anExpenseChat(), submitted, ATTENTION.HAS_CHILD_REPORT_AWAITING_ACTION],
        ['not for its owner', MAYA, anExpenseChat(), submitted, undefined],
        ['nor while its only charge is pending', BEN, anExpenseChat(), pendingCharge, undefined],
        ["the server's word, without any preview", MAYA, aDM({hasOutstandingChildRequest: true}), {}, ATTENTION.HAS_CHILD_REPORT_AWAITING_ACTION],
        ['a paid invoice without a bank account', ADA, anInvoiceRoom(), paidInvoice, ATTENTION.HAS_MISSING_INVOICE_BANK_ACCOUNT],
        ['not when it was paid elsewhere', ADA, anInvoiceRoom(), previewed(anInvoice(STATE.paid)), undefined],
        ['not with one', ADA, anInvoiceRoom(), {...paidInvoice, workspaces: [aWorkspace({invoice: {bankAccount: {transferBankAccountID: 1}}})]}, undefined],
    ])('%s', async (_name, user, report, records, reason) => {
        await signInWith({workspaces: [aWorkspace()], ...records}, user);
        expect(ReportUtils.getReasonAndReportActionThatRequiresAttention(report, undefined, !!records.archived)?.reason).toBe(reason);
    });

    test('whether a chat still waits after a change of one of its reports', async () => {
        const report = anExpenseReport();
        await signInWith({workspaces: [aWorkspace()], ...previewed(report)}, BEN);
        const waits = (changed?: Report | string) => ReportUtils.hasOutstandingChildRequest(anExpenseChat(), changed, BEN.login);
        expect([waits(), waits(report.reportID), waits({...report, ...STATE.submitted}), waits({...report, ...STATE.approved})]).toEqual([
            true,
            false,
            true,
            false,
        ]);

        await putRecords({violations: {500: [{name: CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE, type: 'warning'}]}});
        expect(waits()).toBe(false);
    });
});

describe('the red dot', () => {
    const judge = (report: Report, isReportArchived = false) =>
        ReportUtils.generateReportAttributes({report: ReportUtils.getReport(report.reportID), chatReport: undefined, isReportArchived});

    test('messages stay whole; those of deleted actions and of a disconnected accounting system are left out', async () => {
        const receiptError = {source: 'file:a', filename: 'a.png'};
        const chat = anExpenseChat({errorFields: {description: {1: 'Too long'}, export: {2: 'Export failed'}}});
        const actions = [aComment('Hi', {errors: {3: 'Not sent', 4: receiptError}}), aComment('', {reportActionID: '903', errors: {5: 'Gone'}})];
        await signInWith({workspaces: [aWorkspace()], reports: [chat], actions: {[chat.reportID]: actions}});
        expect(judge(chat).reportErrors).toEqual({1: 'Too long', 3: 'Not sent', 4: receiptError});
        expect(ReportUtils.hasReportErrorsOtherThanFailedReceipt(chat, undefined, false)).toBe(true);
    });

    test("a failed scan marks its owner's chat, the same way each time, and leads to the preview before any other error", async () => {
        const chat = anExpenseChat();
        const report = anExpenseReport();
        const expense = anExpense(report, {merchant: '', amount: 0, receipt: {source: 'a.png', state: CONST.IOU.RECEIPT_STATE.SCAN_FAILED}});
        const preview = aPreviewAction(report);
        const records = {reports: [chat, report], expenses: [expense], actions: {[chat.reportID]: [preview], [report.reportID]: [anExpenseAction(expense)]}};
        await signInWith(records);

        expect(Object.values(judge(chat).reportErrors)).toEqual(['iou.error.genericLumireadFailureMessage']);
        expect(judge(chat)).toEqual(judge(chat));
        expect(judge(chat, true).hasErrors).toBe(false);
        expect(ReportUtils.hasReportErrorsOtherThanFailedReceipt(chat, undefined, false)).toBe(false);
        const actions = [aComment('Hi', {errors: {1: 'Not sent'}}), preview];
        expect(ReportUtils.getAllReportActionsErrorsAndReportActionThatRequiresAttention(chat, actions).reportAction).toBe(preview);

        await signInWith(records, BEN);
        expect(judge(chat).hasErrors).toBe(false);
    });

    test.each<[string, Person, Report, boolean]>([
        ['her open report', MAYA, anExpenseReport(), true],
        ['the same, for her approver', BEN, anExpenseReport(), false],
        ['her submitted report', MAYA, anExpenseReport(STATE.submitted), false],
        ['her report in another workspace', MAYA, anExpenseReport({policyID: 'OTHER'}), false],
    ])("whether Maya's chat shows a broken rule of %s", async (_name, user, report, isShown) => {
        const violation: TransactionViolation = {name: CONST.VIOLATIONS.MISSING_CATEGORY, type: 'violation', showInReview: true};
        await signInWith({workspaces: [aWorkspace()], reports: [anExpenseChat(), report], expenses: [anExpense(report)], violations: {500: [violation]}}, user);
        expect(judge(anExpenseChat()).hasAnyViolations).toBe(isShown);
    });
});

test("a chat is judged again when one of its own records changes, and not for anybody else's", async () => {
    const report = anExpenseReport();
    await signInWith({workspaces: [aWorkspace()], reports: [anExpenseChat(), report], expenses: [anExpense(report)], actions: {7: [aPreviewAction(report)]}});
    const judge = jest.fn(() => ReportUtils.generateReportAttributes({report: ReportUtils.getReport('7'), chatReport: undefined}).hasAnyViolations);
    const verdict = new Computation(judge);
    expect(verdict.get()).toBe(false);

    const toms = anExpenseReport({reportID: '30', ownerAccountID: TOM.accountID, chatReportID: '31', parentReportID: '31'});
    await putRecords({reports: [aDM(), aRoom(), toms], expenses: [anExpense(toms, {transactionID: '600'})], actions: {1: [aComment()]}});
    verdict.get();
    expect(judge).toHaveBeenCalledTimes(1);

    await putRecords({violations: {500: [{name: CONST.VIOLATIONS.MISSING_CATEGORY, type: 'violation', showInReview: true}]}});
    expect(verdict.get()).toBe(true);
});
