import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

const workspacePages = () => import('@/pages/workspace');

export const WORKSPACE_PAGES: PageTable = {
    [SCREENS.WORKSPACES_LIST]: later(workspacePages, 'WorkspacesListPage'),
    [SCREENS.WORKSPACE_CONFIRMATION.ROOT]: later(() => import('@/pages/workspace/WorkspaceConfirmationPage'), 'WorkspaceConfirmationPage'),
    [SCREENS.WORKSPACE.INITIAL]: later(workspacePages, 'WorkspaceInitialPage'),
    [SCREENS.WORKSPACE.PROFILE]: later(workspacePages, 'WorkspaceOverviewPage'),
    [SCREENS.WORKSPACE.NAME]: later(workspacePages, 'WorkspaceNamePage'),
    [SCREENS.WORKSPACE.DESCRIPTION]: later(workspacePages, 'WorkspaceOverviewDescriptionPage'),
};
