export {WorkspaceOwnerChangeErrorPage, WorkspaceOwnerChangeSuccessPage} from './outcomePages';
export {WorkspaceOwnerChangeWrapperPage} from './WorkspaceOwnerChangeWrapperPage';
