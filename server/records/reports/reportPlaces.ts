import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import {getStateAfterMove} from '@/libs/model/ReportUtils/facts/steps';
import {isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import type {Maybe, Policy, Report, ReportAction, Transaction} from '@/types';
import {Refusal} from '../../commands/Refusal';
import {isPolicyAdmin} from '../access';
import {buildComment, buildEvent, createID} from '../builders';
import {updateLastMessage} from '../chats/chats';
import {reopen} from '../chats/closedChats';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {linkDuplicates} from './duplicates';
import {canConvert} from './exchangeRates';
import {findFirstApprover, moveExpenseReport} from './expenseReports';
import {policyOf} from './moneyReports';
import {refreshWaitingMark} from './refreshExpenseReport';

// Where an expense report stands, and who hears of it.

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, ROLE, TYPE} = CONST.REPORT;

export function listExpenses(store: RecordStore, reportID: string): Transaction[] {
    return store.listTransactionsOfReport(reportID).flatMap((transactionID) => store.getTransaction(transactionID) ?? []);
}

export function findExpenseChat(store: RecordStore, policyID: string, ownerAccountID: number | undefined): Report | undefined {
    return store
        .listReportsOfPolicy(policyID)
        .find((chat) => chat.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && chat.ownerAccountID === ownerAccountID && !chat.parentReportID);
}

/** Followers hear of every change to the report, and are not notified. */
export function addFollowers(records: Records, reportID: string, accountIDs: readonly number[]): void {
    const newIDs = accountIDs.filter((accountID) => !records.store.isReportMember(reportID, accountID));
    if (newIDs.length === 0) {
        return;
    }
    const place = {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN, role: ROLE.MEMBER};
    records.merge(memberKey(COLLECTION.REPORT, reportID), {participants: Object.fromEntries(newIDs.map((accountID) => [accountID, place]))});
    records.introduce(reportID, newIDs);
}

/** Any admin may have to pay a report that is under way, or step in. */
export function letAdminsFollow(records: Records, {reportID, policyID, type}: Report): void {
    const {store} = records;
    if (policyID && type === TYPE.EXPENSE) {
        addFollowers(
            records,
            reportID,
            store.listPolicyMembers(policyID).filter((accountID) => isPolicyAdmin(store, accountID, policyID)),
        );
    }
}

/** The threads below a report, and those below them. */
export function listThreadsBelow(store: RecordStore, reportID: string, seen = new Set([reportID])): Report[] {
    return store.listThreadsIn(reportID).flatMap((threadID) => {
        const thread = seen.has(threadID) ? undefined : store.getReport(threadID);
        return thread ? [thread, ...listThreadsBelow(store, threadID, seen.add(threadID))] : [];
    });
}

/** Takes a report's preview out of its chat. */
export function removePreview(records: Records, report: Report): void {
    const preview = records.store.actions.get(report.parentReportActionID ?? '');
    if (!preview) {
        return;
    }
    records.removeAction(preview);
    if (records.store.getReport(preview.reportID)?.iouReportID === report.reportID) {
        records.merge(memberKey(COLLECTION.REPORT, preview.reportID), {iouReportID: null});
    }
    updateLastMessage(records, preview.reportID);
    refreshWaitingMark(records, report);
}

/** Who has a report before them that comes back from approval or payment. Whoever approved it may have left the workspace since. */
export function findApproverOfReturned(records: Records, report: Report): Maybe<number> {
    const {managerID, ownerAccountID = 0, reportID} = report;
    const policy = policyOf(records, report);
    const isStillThere = !policy || !!records.store.getPolicyRole(policy.id, managerID ?? 0);
    return isStillThere ? managerID : findFirstApprover(records, policy, ownerAccountID, listExpenses(records.store, reportID));
}

export type ReportMove = {
    policy: Policy;
    /** The owner's chat there. */
    chat: Report;
    /** An admin of that workspace has brought a debt of their own. */
    isAccepted?: boolean;
    previewActionID?: string;
    /** Tells of the move in the report. */
    action: ReportAction;
};

/** People who had a place only through the former workspace lose it. */
function findLostPlaces(store: RecordStore, policyID: string, {participants = {}}: Report, keptIDs: readonly unknown[]) {
    const lost = Object.keys(participants).filter((accountID) => !keptIDs.includes(Number(accountID)) && !isPolicyAdmin(store, Number(accountID), policyID));
    return Object.fromEntries(lost.map((accountID) => [accountID, null]));
}

/** The report is one of another workspace from now on, with that one's approvers, fields and rules. */
export function moveReportToWorkspace(
    records: Records,
    report: Report,
    {policy, chat, isAccepted = false, previewActionID = createID(), action}: ReportMove,
): void {
    const {store} = records;
    const {reportID, ownerAccountID = 0, currency = policy.outputCurrency} = report;
    if (!canConvert(currency, policy.outputCurrency)) {
        throw new Refusal(`This server has no exchange rate between ${currency} and ${policy.outputCurrency}.`);
    }
    const keepsManager = isAccepted || (isPaid(report) && !!store.getPolicyRole(policy.id, report.managerID ?? 0));
    const managerID = keepsManager ? report.managerID : findFirstApprover(records, policy, ownerAccountID, listExpenses(store, reportID));
    // Whoever has an expense on it must still see what becomes of that.
    const spenderIDs = store.listTransactionsOfReport(reportID).map((transactionID) => store.getTransactionOwner(transactionID));
    const lose = (place: Report) => findLostPlaces(store, policy.id, place, [ownerAccountID, managerID, ...spenderIDs]);
    removePreview(records, report);
    records.addAction(chat.reportID, {
        ...buildComment(action.created, ownerAccountID, '', '', previewActionID),
        actionName: ACTIONS.TYPE.REPORT_PREVIEW,
        originalMessage: {linkedReportID: reportID},
        childReportID: reportID,
        childType: TYPE.EXPENSE,
        childLastActorAccountID: records.accountID,
    });
    records.merge(memberKey(COLLECTION.REPORT, chat.reportID), {iouReportID: reportID});
    reopen(records, reportID);
    for (const thread of listThreadsBelow(store, reportID)) {
        records.merge(memberKey(COLLECTION.REPORT, thread.reportID), {policyID: policy.id, participants: lose(thread)});
        reopen(records, thread.reportID);
    }
    const formerFields = Object.fromEntries(Object.keys(report.fieldList ?? {}).map((fieldID) => [fieldID, null]));
    records.merge(memberKey(COLLECTION.REPORT, reportID), {
        type: TYPE.EXPENSE,
        policyID: policy.id,
        policyName: policy.name,
        managerID,
        ...(isAccepted && {debtorAccountID: report.managerID}),
        // Its owner takes it to a workspace that owes them nothing yet.
        ...(report.debtorAccountID && records.accountID === ownerAccountID && {debtorAccountID: null}),
        chatReportID: chat.reportID,
        parentReportID: chat.reportID,
        parentReportActionID: previewActionID,
        participants: lose(report),
        approvals: null,
        // What the other books didn't take may suit these.
        ...(report.hasExportError && {hasExportError: false}),
        fieldList: {...formerFields, ...policy.fieldList},
    });
    letAdminsFollow(records, store.getReport(reportID) ?? report);
    moveExpenseReport(records, store.getReport(reportID) ?? report, {...getStateAfterMove(report, policy, isAccepted), managerID}, action);
    for (const {transactionID} of listExpenses(store, reportID)) {
        linkDuplicates(records, transactionID, action.created);
    }
}

export type DebtMove = Omit<ReportMove, 'action'> & {moverID: number; now: string; reportActionID?: string; chatActionID?: string};

/** A debt between two people becomes an expense report. What the one who owes has laid out for the other is a credit on it. */
export function moveDebtToWorkspace(records: Records, report: Report, {moverID, now, reportActionID, chatActionID, ...move}: DebtMove): void {
    const {policy, chat} = move;
    const turn = (stored: unknown) => (typeof stored === 'number' ? 0 - stored : undefined);
    for (const expense of listExpenses(records.store, report.reportID)) {
        const {transactionID, amount, modifiedAmount, taxAmount} = expense;
        if (isManagedCardTransaction(expense)) {
            records.mergeExpense(transactionID, {reimbursable: false});
        }
        if (records.store.getTransactionOwner(transactionID) === report.ownerAccountID) {
            records.mergeExpense(transactionID, {amount: turn(amount), modifiedAmount: turn(modifiedAmount), taxAmount: turn(taxAmount)});
        }
    }
    const details = {toPolicyID: policy.id, newParentReportID: chat.reportID, movedReportID: report.reportID};
    const tell = (actionID: string | undefined) =>
        buildEvent(now, moverID, ACTIONS.TYPE.MOVED, `moved this report to the ${policy.name} workspace`, details, actionID);
    moveReportToWorkspace(records, report, {...move, action: tell(reportActionID)});
    if (report.chatReportID) {
        records.addAction(report.chatReportID, tell(chatActionID));
        updateLastMessage(records, report.chatReportID);
    }
}
