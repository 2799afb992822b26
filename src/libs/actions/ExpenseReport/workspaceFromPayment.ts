import {createWorkspace} from '@/libs/actions/Policy/createWorkspace';
import {getLoginByAccountID} from '@/libs/model/PersonalDetailsUtils';
import {isIOUReport, isReportManager} from '@/libs/model/ReportUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Report} from '@/types';
import {moveDebtAndInviteOwner} from './moveIOUReport';

/**
 * Lets somebody pay their debt as a business. They get a workspace, the one who is owed becomes its member, and the debt a report that is
 * ready to be paid. Should only the move be refused, the workspace stays. Gives nothing for what is no debt of the user's.
 */
export function createWorkspaceFromIOUPayment(iouReport: Maybe<Report>) {
    const report = getReport(iouReport?.reportID);
    if (!report || !isIOUReport(report) || !isReportManager(report) || !getLoginByAccountID(report.ownerAccountID)) {
        return undefined;
    }
    const {adminsChatReportID, policyID} = createWorkspace({currency: report.currency});
    const policy = getPolicy(policyID);
    const moved = policy && moveDebtAndInviteOwner(report, policy);
    return {
        policyID,
        adminsChatReportID,
        workspaceChatReportID: moved?.policyExpenseChatReportID,
        reportPreviewReportActionID: moved?.reportPreviewReportActionID,
    };
}
