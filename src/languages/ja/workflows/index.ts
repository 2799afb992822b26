export {workflowEditor} from './workflowEditor';
export {workflowsApproverPage} from './workflowsApproverPage';
export {workflowsDelayedSubmissionPage} from './workflowsDelayedSubmissionPage';
export {workflowsPage} from './workflowsPage';
export {workflowsPayerPage} from './workflowsPayerPage';
export {workspaceApprovalModes} from './workspaceApprovalModes';
