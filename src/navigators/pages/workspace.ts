import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

export const WORKSPACE_PAGES: PageTable = {
    [SCREENS.WORKSPACES_LIST]: later(() => import('@/pages/workspace'), 'WorkspacesListPage'),
    [SCREENS.WORKSPACE_CONFIRMATION.ROOT]: later(() => import('@/pages/workspace/WorkspaceConfirmationPage'), 'WorkspaceConfirmationPage'),
};
