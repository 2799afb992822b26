import {isApprover} from '@/libs/model/PolicyUtils/facts/approvers';
import {replaceExporters} from '@/libs/model/PolicyUtils/facts/exporters';
import {isReimburser} from '@/libs/model/PolicyUtils/facts/leaving';
import {isPolicyAdmin, isPolicyAuditor} from '@/libs/model/PolicyUtils/facts/roles';
import {getPersonalDetail} from '@/libs/records/people';
import {translateLocal} from '@/libs/text/Localize';
import type {Policy} from '@/types';

type Duty = 'approver' | 'exporter' | 'payer' | 'technicalContact';

/** What somebody does for a workspace that the owner takes over when they are gone. Only the first that holds is told. */
function getDuty(policy: Policy, login: string): Duty | undefined {
    if (isReimburser(policy, login)) {
        return 'payer';
    }
    if (policy.technicalContact === login) {
        return 'technicalContact';
    }
    if (replaceExporters(policy, (exporter) => exporter === login, '')) {
        return 'exporter';
    }
    return isApprover(policy, login) ? 'approver' : undefined;
}

const getOwnerName = (policy: Policy) => getPersonalDetail(policy.ownerAccountID)?.displayName ?? '';

/** What it means for a workspace, and for the user, whose login this is, that they leave it. */
export function getLeavePrompt(policy: Policy, login: string): string {
    const workspaceOwner = getOwnerName(policy);
    switch (getDuty(policy, login)) {
        case 'payer':
            return translateLocal('common.leaveWorkspaceReimburser');
        case 'technicalContact':
            return translateLocal('common.leaveWorkspaceConfirmationTechContact', {workspaceOwner});
        case 'exporter':
            return translateLocal('common.leaveWorkspaceConfirmationExporter', {workspaceOwner});
        case 'approver':
            return translateLocal('common.leaveWorkspaceConfirmationApprover', {workspaceOwner});
        default:
            if (isPolicyAdmin(policy)) {
                return translateLocal('common.leaveWorkspaceConfirmationAdmin');
            }
            return translateLocal(isPolicyAuditor(policy) ? 'common.leaveWorkspaceConfirmationAuditor' : 'common.leaveWorkspaceConfirmation');
    }
}

/** What it means for a workspace that somebody is removed from it. Whoever pays its reports can't be. */
export function getRemovalPrompt(policy: Policy, login: string, memberName: string): string {
    const workspaceOwner = getOwnerName(policy);
    switch (getDuty(policy, login)) {
        case 'payer':
            return translateLocal('workspace.people.removeMemberPromptReimburser', {memberName});
        case 'technicalContact':
            return translateLocal('workspace.people.removeMemberPromptTechContact', {memberName, workspaceOwner});
        case 'exporter':
            return translateLocal('workspace.people.removeMemberPromptExporter', {memberName, workspaceOwner});
        case 'approver':
            return translateLocal('workspace.people.removeMemberPromptApprover', {approver: memberName, workspaceOwner});
        default:
            return translateLocal('workspace.people.removeMemberPrompt', {memberName});
    }
}
