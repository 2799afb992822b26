export {WorkspaceInitialPage} from './WorkspaceInitialPage';
