export * from './categories';
export * from './createWorkspace';
export * from './defaultWorkspace';
export {deleteWorkspace} from './deleteWorkspace';
export * from './draftWorkspace';
export * from './duplicateWorkspace';
export * from './eReceipts';
export * from './exportMethod';
export * from './joinRequests';
export {leaveWorkspace} from './leaveWorkspace';
export * from './members';
export * from './openPolicyAccountingPage';
export * from './openWorkspace';
export {
    deleteWorkspaceAvatar,
    updateAddress,
    updateGeneralSettings,
    updateWorkspaceAvatar,
    updateWorkspaceDescription,
} from './profile';
export * from './workspaceName';
export {generatePolicyID} from './workspaceParts';
export {dismissWorkspaceError} from './workspaceRow';
