export {TagSettingsPage} from './TagSettingsPage';
export {EditTagPage, TagApproverPage, TagGLCodePage, WorkspaceCreateTagPage} from './tagPages';
export {WorkspaceEditTagsPage} from './WorkspaceEditTagsPage';
export {WorkspaceTagsPage} from './WorkspaceTagsPage';
export {WorkspaceTagsSettingsPage} from './WorkspaceTagsSettingsPage';
export {WorkspaceViewTagsPage} from './WorkspaceViewTagsPage';
