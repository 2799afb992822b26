import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildPreviewOf, changeReport, recordAction, withNextStep} from '@/libs/actions/IOU/workflow/step';
import {buildAddMembersToWorkspaceKorundData} from '@/libs/actions/Policy/members';
import {mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getLoginByAccountID} from '@/libs/model/PersonalDetailsUtils';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils';
import {isAcceptedReport, isPaid} from '@/libs/model/ReportUtils';
import {judgeExpense, readCircumstances, readWorkspaceRules} from '@/libs/model/ViolationsUtils';
import {getChildReports, getReport, getReportNameValuePairs} from '@/libs/records/reports';
import {getStoredViolations} from '@/libs/records/transactions';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import type {Policy, Report, ReportAction, Transaction, TransactionViolations} from '@/types';
import {addPreview, removePreview} from './createAndDelete';

const {TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

/** By the ID of a report, those of its threads. */
type ThreadMap = Readonly<Partial<Record<string, readonly string[]>>>;

/** Appends the updates that give a report and all threads below it another workspace. Without a map the threads are looked up. */
export function updatePolicyIdForReportAndThreads(
    reportID: string,
    policyID: string,
    threads: ThreadMap | undefined,
    optimisticData: KorundUpdate[],
    failureData: KorundUpdate[],
    seen = new Set<string>(),
): void {
    if (seen.has(reportID)) {
        return;
    }
    const before = getReport(reportID)?.policyID;
    if (before) {
        optimisticData.push(mergeReportUpdate(reportID, {policyID}));
        failureData.push(mergeReportUpdate(reportID, {policyID: before}));
    }
    const archivedAt = getReportNameValuePairs(reportID)?.private_isArchived;
    if (archivedAt) {
        // Its workspace is gone, and in the new one it goes on.
        const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID);
        optimisticData.push(mergeUpdate(key, {private_isArchived: null}));
        failureData.push(mergeUpdate(key, {private_isArchived: archivedAt}));
    }
    for (const threadID of threads ? (threads[reportID] ?? []) : getChildReports(reportID).map((thread) => thread.reportID)) {
        updatePolicyIdForReportAndThreads(threadID, policyID, threads, optimisticData, failureData, seen.add(reportID));
    }
}

/** What the new workspace has against each of the expenses. Those that were approved or paid elsewhere stay as they were judged. */
function judgeAnew(report: Report, expenses: readonly Transaction[], policy: Policy): TransactionViolations[] {
    const before = expenses.map(({transactionID}) => getStoredViolations(transactionID) ?? []);
    if (isAcceptedReport(report)) {
        return before;
    }
    const rules = readWorkspaceRules(policy);
    return expenses.map((transaction, index) => judgeExpense({...rules, ...readCircumstances(report, transaction), transaction}, before[index] ?? []));
}

export type Move = {
    report: Report;
    policy: Policy;
    /** The owner's chat in that workspace. */
    chatID: string;
    /** False for a chat that this device neither has nor is making. */
    isChatHere: boolean;
    /** As they will be stored. */
    expenses: readonly Transaction[];
    change: Partial<Report>;
    /** Tells of the move in the report. */
    action: ReportAction;
};

/** A report leaves its chat for that of its owner in another workspace, whose rules and approvers it gets. */
export function buildMove({report, policy, chatID, isChatHere, expenses, change, action}: Move): UpdateLists & {preview: ReportAction} {
    const place = {policyID: policy.id, policyName: policy.name, chatReportID: chatID, parentReportID: chatID, parentReportActionID: rand64()};
    const moved = {...report, ...place, ...change};
    // A paid report keeps the one who has approved it.
    const approverID = isPaid(report) ? 0 : getSubmitToAccountID(policy, moved);
    const managerID = change.managerID ?? (approverID > 0 ? approverID : report.managerID);
    const violations = judgeAnew(moved, expenses, policy);
    const next = withNextStep({...moved, managerID}, policy, violations);
    const preview = buildPreviewOf(next.report, getReport(chatID), place.parentReportActionID);
    const violationUpdates = expenses.map(({transactionID}, index) => setUpdate(memberKey(TRANSACTION_VIOLATIONS, transactionID), violations[index] ?? []));
    return {
        preview,
        ...joinUpdateLists(
            changeReport(report, {...place, ...change, managerID}, next.report, action),
            takenBack([next.update, ...violationUpdates, ...removePreview(report)]),
            isChatHere ? addPreview({reportID: chatID}, next.report, preview) : undefined,
            recordAction(report.reportID, action, 'reportChores.moveFailed'),
        ),
    };
}

/** Makes the owner of a report a member, with a chat for the report to go to. Nothing when their login is not known. */
export function inviteOwner({ownerAccountID}: Report, policy: Policy) {
    const login = getLoginByAccountID(ownerAccountID);
    if (!login || !ownerAccountID) {
        return undefined;
    }
    const members = buildAddMembersToWorkspaceKorundData(
        {[login]: ownerAccountID},
        policy.id,
        CONST.POLICY.ROLE.USER,
        CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS,
    );
    const chat = members.membersChats.reportCreationData[login];
    return (
        chat && {
            parameters: {policyExpenseChatReportID: chat.reportID, policyExpenseCreatedReportActionID: chat.reportActionID},
            /** The chat is there before the report comes, and goes after the report has left. */
            around: (move: UpdateLists): UpdateLists => ({...joinUpdateLists(members, move), failureData: [...move.failureData, ...members.failureData]}),
        }
    );
}
