export {useWorkspaceConfirmationAvatar} from './useWorkspaceConfirmationAvatar';
export {type ConfirmedWorkspace, WorkspaceConfirmationForm} from './WorkspaceConfirmationForm';
export {getWorkspaceErrors, getWorkspaceNameError} from './workspaceRules';
