/*
 * Deletes a workspace in one of two ways. If its creation still waits in the request queue and
 * nothing but its own settings hangs on it, those requests are taken out of the queue and the
 * local traces are removed. Otherwise the deletion is sent, with updates that mark the row, close
 * its chats and reopen its unsettled reports. `deleteWorkspace` decides between the two by what
 * `findUnsent` returns, and the other functions build the pieces it joins.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {buildRemovalUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {
    buildOptimisticClosedReportAction,
    getAllWorkspaceReports,
    isChatReport,
    isInvoiceRoom,
    isThread,
    isUnsettledReport,
    REPORT_STATE,
} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import * as PersistedRequests from '@/libs/network/queue/PersistedRequests';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import type {ApiRequest, Report} from '@/types';
import {buildClosing} from './leaveWorkspace';
import {findUntriedCreation} from './profile';
import {forgetChoiceOf, forgetWorkspace, inWorkspaceList} from './workspaceRow';

const {POLICY_DELETED, INVOICE_RECEIVER_POLICY_DELETED} = CONST.REPORT.ARCHIVE_REASON;

/** Of a workspace that has not been sent yet, all that waits: its creation and its own settings. Nothing when more hangs on it, such as an expense. */
function findUnsent(waiting: readonly ApiRequest[], policyID: string): number[] {
    const creation = waiting[findUntriedCreation(waiting, policyID)];
    if (!creation) {
        return [];
    }
    const {adminsChatReportID, expenseChatReportID} = creation.data ?? {};
    const names = [policyID, adminsChatReportID, expenseChatReportID].map(String);
    // The whole data of a request is searched as text, so the workspace or one of its two chats is
    // found however deep it is nested. An expense in the new workspace's chat is caught this way.
    const indices = waiting.flatMap(({data}, index) => (names.some((name) => JSON.stringify(data).includes(name)) ? [index] : []));
    const isOwn = (index: number) => {
        const {command, data, isRollback} = waiting[index] ?? {};
        // A rollback, a request for another workspace or a command outside `SETTINGS` does not
        // count as the workspace's own.
        return !isRollback && data?.policyID === policyID && SETTINGS.has(command ?? '');
    };
    // All or nothing: with a creation at 0, a description at 1 and an expense at 2 the result is
    // empty, and the deletion goes the ordinary way.
    return indices.every(isOwn) ? indices : [];
}

/**
 * The commands that may be dropped together with the creation. Whatever is added here is thrown
 * away unsent when such a workspace is deleted, so it must concern nothing but the workspace.
 */
const SETTINGS: ReadonlySet<string> = new Set([
    WRITE_COMMANDS.CREATE_WORKSPACE,
    WRITE_COMMANDS.DELETE_WORKSPACE_AVATAR,
    WRITE_COMMANDS.UPDATE_POLICY_ADDRESS,
    WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR,
    WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION,
    WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS,
]);

function closeChat(report: Report, policyID: string, policyName: string, closedAt: string) {
    // An invoice room that belongs to another workspace is closed because its receiver is gone,
    // not its owner.
    const reason = isInvoiceRoom(report) && report.policyID !== policyID ? INVOICE_RECEIVER_POLICY_DELETED : POLICY_DELETED;
    const action = buildOptimisticClosedReportAction(getCurrentUserEmail(), policyName, reason);
    const {reportID} = report;
    // The pair becomes one entry of `closedActionIDs`, which tells the server the ID of the
    // closing message that is already shown in that chat.
    return {
        closedActionID: [reportID, action.reportActionID] as const,
        lists: takenBack(
            [...buildClosing(report, policyName, closedAt), mergeActionUpdate(reportID, action.reportActionID, action)],
            [mergeActionUpdate(reportID, action.reportActionID, {pendingAction: null})],
        ),
    };
}

/** What the workspace has not approved or paid goes back to whoever has claimed it. */
function returnToOwner({reportID}: Report, archivedAt: string) {
    // The report is open again for its owner and archived at the same time, as its workspace no
    // longer exists.
    return takenBack([
        mergeReportUpdate(reportID, {...REPORT_STATE.OPEN, hasReportBeenReopened: true, nextStep: null}),
        mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID), {private_isArchived: archivedAt}),
    ]);
}

/** Deletes a workspace. Its chats can still be read. After a refusal everything is back, and the workspace's `errors` say why. */
export function deleteWorkspace(policyID: string): void {
    const policy = getPolicy(policyID);
    if (!policy) {
        return;
    }
    const indices = findUnsent(PersistedRequests.getAll(), policyID);
    if (indices.length > 0) {
        // The lowest index is taken as the creation. Its failure updates clear the chats and
        // categories, but they also leave a row with an error. `forgetWorkspace` therefore has to
        // come after them.
        const creation = PersistedRequests.getAll()[indices[0] ?? -1];
        // What a refusal would take back, and no row that tells of one.
        const updates = [...(creation?.failureData ?? []), ...forgetWorkspace(policyID)];
        // The waiting requests are named by their position in the queue, so the indices hold only
        // for the queue as it was just read.
        write(
            WRITE_COMMANDS.DELETE_WORKSPACE,
            {policyID},
            {optimisticData: updates, successData: updates},
            {checkAndFixConflictingRequest: () => ({conflictAction: {type: 'delete', indices}})},
        );
        return;
    }
    // One time for all, so that every chat and report of this workspace is closed at the same
    // moment.
    const closedAt = getDBTime();
    const reports = getAllWorkspaceReports(policyID);
    // Reports that are not settled are reopened, and chats that are no threads get a closing
    // message. The two lists are chosen by separate tests on the same reports, read before
    // anything is changed.
    const returned = reports.filter((report) => isUnsettledReport(report, policy)).map((report) => returnToOwner(report, closedAt));
    const closings = reports.filter((report) => isChatReport(report) && !isThread(report)).map((report) => closeChat(report, policyID, policy.name, closedAt));
    // With two chats 12 and 15 the parameter reads like `{"12":"…","15":"…"}`, each chat with its
    // closing message. All updates travel with this one request, so a refusal takes them back
    // together.
    write(
        WRITE_COMMANDS.DELETE_WORKSPACE,
        {policyID, closedActionIDs: JSON.stringify(Object.fromEntries(closings.map(({closedActionID}) => closedActionID)))},
        joinUpdateLists(buildRemovalUpdates(inWorkspaceList(policyID)), takenBack(forgetChoiceOf(policyID)), ...returned, ...closings.map(({lists}) => lists)),
    );
}
