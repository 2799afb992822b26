export {WorkspaceMoreFeaturesPage} from './WorkspaceMoreFeaturesPage';
