export {WorkspaceNamePage} from './WorkspaceNamePage';
export {WorkspaceOverviewDescriptionPage} from './WorkspaceOverviewDescriptionPage';
export {WorkspaceOverviewPage} from './WorkspaceOverviewPage';
