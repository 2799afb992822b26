import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {buildRemovalUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inMember} from '@/libs/actions/settings/workspacePlaces';
import {getAllWorkspaceReports, getPendingChatMembers, getRootParentReport, isChatReport, isPolicyExpenseChat, isReportOwner} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Report} from '@/types';
import {forgetChoiceOf, inWorkspaceList} from './workspaceRow';

const {REPORT_METADATA, REPORT_NAME_VALUE_PAIRS} = KORUNDKEYS.COLLECTION;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

/** A chat of a workspace that is over can only be read. It keeps the workspace's name. */
export function buildClosing({reportID}: Report, policyName: string, closedAt: string): KorundUpdate[] {
    return [
        mergeReportUpdate(reportID, {statusNum: STATUS_NUM.CLOSED, stateNum: STATE_NUM.APPROVED, oldPolicyName: policyName, isPinned: false}),
        mergeUpdate(memberKey(REPORT_NAME_VALUE_PAIRS, reportID), {private_isArchived: closedAt}),
    ];
}

/** The rooms with their threads, and one's own chat for expenses. What has been handed in there is still approved and paid. */
function isLeft(report: Report): boolean {
    const root = getRootParentReport({report}) ?? report;
    return isChatReport(report) && (isPolicyExpenseChat(root) ? report === root && isReportOwner(root) : true);
}

/** Leaves a workspace. After a refusal everything is back, and the workspace's row says why. */
export function leaveWorkspace(policyID: string | undefined): void {
    if (!policyID) {
        return;
    }
    const email = getCurrentUserEmail();
    const closedAt = getDBTime();
    const policyName = getPolicy(policyID)?.name ?? '';
    const pendingChatMembers = getPendingChatMembers([getCurrentUserAccountID()], [], DELETE);
    const reports = getAllWorkspaceReports(policyID).filter(isLeft);
    const metadataKeys = reports.map(({reportID}) => memberKey(REPORT_METADATA, reportID));
    const error = 'workspace.people.error.genericRemove';
    const lists = joinUpdateLists(
        buildRemovalUpdates(inWorkspaceList(policyID), {change: {employeeList: {[email]: {pendingAction: DELETE}}}, error}),
        {failureData: inMember(policyID, email)({}, {errors: getMicroSecondKorundErrorWithTranslationKey(error)})},
        takenBack([...reports.flatMap((report) => buildClosing(report, policyName, closedAt)), ...forgetChoiceOf(policyID)]),
        takenBack(
            metadataKeys.map((key) => mergeUpdate(key, {pendingChatMembers})),
            metadataKeys.map((key) => mergeUpdate(key, {pendingChatMembers: null})),
        ),
    );
    write(WRITE_COMMANDS.LEAVE_POLICY, {policyID, email}, lists);
}
