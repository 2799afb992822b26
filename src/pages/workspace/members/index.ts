export {WorkspaceMemberCustomFieldPage, WorkspaceMemberDetailsRolePage} from './memberValuePages';
export {WorkspaceInviteMessagePage, WorkspaceInviteMessageRolePage} from './WorkspaceInviteMessagePage';
export {WorkspaceInvitePage} from './WorkspaceInvitePage';
export {WorkspaceJoinUserPage} from './WorkspaceJoinUserPage';
export {WorkspaceMemberDetailsPage} from './WorkspaceMemberDetailsPage';
export {WorkspaceMembersPage} from './WorkspaceMembersPage';
