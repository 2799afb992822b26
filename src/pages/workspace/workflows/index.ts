export {WorkspaceWorkflowsApprovalsApproverPage} from './approvals/WorkspaceWorkflowsApprovalsApproverPage';
export {WorkspaceWorkflowsApprovalsCreatePage} from './approvals/WorkspaceWorkflowsApprovalsCreatePage';
export {WorkspaceWorkflowsApprovalsEditPage} from './approvals/WorkspaceWorkflowsApprovalsEditPage';
export {WorkspaceWorkflowsApprovalsExpensesFromPage} from './approvals/WorkspaceWorkflowsApprovalsExpensesFromPage';
export {WorkspaceAutoReportingFrequencyPage} from './WorkspaceAutoReportingFrequencyPage';
export {WorkspaceAutoReportingMonthlyOffsetPage} from './WorkspaceAutoReportingMonthlyOffsetPage';
export {WorkspaceWorkflowsPage} from './WorkspaceWorkflowsPage';
export {WorkspaceWorkflowsPayerPage} from './WorkspaceWorkflowsPayerPage';
