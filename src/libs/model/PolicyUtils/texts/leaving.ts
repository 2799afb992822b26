import {isApprover} from '@/libs/model/PolicyUtils/facts/approvers';
import {replaceExporters} from '@/libs/model/PolicyUtils/facts/exporters';
import {isReimburser} from '@/libs/model/PolicyUtils/facts/leaving';
import {isPolicyAdmin, isPolicyAuditor} from '@/libs/model/PolicyUtils/facts/roles';
import {getPersonalDetail} from '@/libs/records/people';
import {translateLocal} from '@/libs/text/Localize';
import type {Policy} from '@/types';

/** What it means for a workspace, and for the user, whose login this is, that they leave it. */
export function getLeavePrompt(policy: Policy, login: string): string {
    const workspaceOwner = getPersonalDetail(policy.ownerAccountID)?.displayName ?? '';
    if (isReimburser(policy, login)) {
        return translateLocal('common.leaveWorkspaceReimburser');
    }
    if (policy.technicalContact === login) {
        return translateLocal('common.leaveWorkspaceConfirmationTechContact', {workspaceOwner});
    }
    if (replaceExporters(policy, (exporter) => exporter === login, '')) {
        return translateLocal('common.leaveWorkspaceConfirmationExporter', {workspaceOwner});
    }
    if (isApprover(policy, login)) {
        return translateLocal('common.leaveWorkspaceConfirmationApprover', {workspaceOwner});
    }
    if (isPolicyAdmin(policy)) {
        return translateLocal('common.leaveWorkspaceConfirmationAdmin');
    }
    return translateLocal(isPolicyAuditor(policy) ? 'common.leaveWorkspaceConfirmationAuditor' : 'common.leaveWorkspaceConfirmation');
}
