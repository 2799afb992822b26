/*
 * Maps workspace screens to their pages: the list, the overview and its fields, duplication,
 * members, change of owner, and plan changes. Nearly all entries share one loader and differ only
 * in the page name they hand to `later`. The table holds no state and decides nothing about access
 * or order; it only ties a screen to the place its page comes from.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

/**
 * Being a function, it can be handed to many entries without starting the import. However many of
 * them call it, the module is evaluated once.
 */
const workspacePages = () => import('@/pages/workspace');

/**
 * `WORKSPACE_CONFIRMATION.ROOT` has a loader of its own that names the page's module directly, so
 * calling it does not go through the shared workspace module. The payment currency screen is keyed
 * under settings, yet its page comes from the workspace module. A key written twice would keep
 * only its last entry.
 */
export const WORKSPACE_PAGES = {
    [SCREENS.WORKSPACES_LIST]: later(workspacePages, 'WorkspacesListPage'),
    [SCREENS.WORKSPACE_CONFIRMATION.ROOT]: later(() => import('@/pages/workspace/WorkspaceConfirmationPage'), 'WorkspaceConfirmationPage'),
    [SCREENS.WORKSPACE.INITIAL]: later(workspacePages, 'WorkspaceInitialPage'),
    [SCREENS.WORKSPACE.PROFILE]: later(workspacePages, 'WorkspaceOverviewPage'),
    [SCREENS.WORKSPACE.NAME]: later(workspacePages, 'WorkspaceNamePage'),
    [SCREENS.WORKSPACE.DESCRIPTION]: later(workspacePages, 'WorkspaceOverviewDescriptionPage'),
    [SCREENS.WORKSPACE.CURRENCY]: later(workspacePages, 'WorkspaceOverviewCurrencyPage'),
    [SCREENS.WORKSPACE.ADDRESS]: later(workspacePages, 'WorkspaceOverviewAddressPage'),
    [SCREENS.SETTINGS.PREFERENCES.PAYMENT_CURRENCY]: later(workspacePages, 'PaymentCurrencyPage'),
    [SCREENS.WORKSPACE.MORE_FEATURES]: later(workspacePages, 'WorkspaceMoreFeaturesPage'),
    [SCREENS.WORKSPACE_DUPLICATE.ROOT]: later(workspacePages, 'WorkspaceDuplicatePage'),
    [SCREENS.WORKSPACE_DUPLICATE.SELECT_FEATURES]: later(workspacePages, 'WorkspaceDuplicateSelectFeaturesPage'),
    [SCREENS.WORKSPACE.SHARE]: later(workspacePages, 'WorkspaceOverviewSharePage'),

    [SCREENS.WORKSPACE_JOIN_USER]: later(workspacePages, 'WorkspaceJoinUserPage'),
    [SCREENS.WORKSPACE.MEMBERS]: later(workspacePages, 'WorkspaceMembersPage'),
    [SCREENS.WORKSPACE.INVITE]: later(workspacePages, 'WorkspaceInvitePage'),
    [SCREENS.WORKSPACE.INVITE_MESSAGE]: later(workspacePages, 'WorkspaceInviteMessagePage'),
    [SCREENS.WORKSPACE.INVITE_MESSAGE_ROLE]: later(workspacePages, 'WorkspaceInviteMessageRolePage'),
    [SCREENS.WORKSPACE.MEMBER_DETAILS]: later(workspacePages, 'WorkspaceMemberDetailsPage'),
    [SCREENS.WORKSPACE.MEMBER_DETAILS_ROLE]: later(workspacePages, 'WorkspaceMemberDetailsRolePage'),
    [SCREENS.WORKSPACE.MEMBER_CUSTOM_FIELD]: later(workspacePages, 'WorkspaceMemberCustomFieldPage'),
    [SCREENS.WORKSPACE.OWNER_CHANGE_CHECK]: later(workspacePages, 'WorkspaceOwnerChangeWrapperPage'),
    [SCREENS.WORKSPACE.OWNER_CHANGE_SUCCESS]: later(workspacePages, 'WorkspaceOwnerChangeSuccessPage'),
    [SCREENS.WORKSPACE.OWNER_CHANGE_ERROR]: later(workspacePages, 'WorkspaceOwnerChangeErrorPage'),

    [SCREENS.WORKSPACE.PLAN]: later(workspacePages, 'WorkspaceOverviewPlanTypePage'),
    [SCREENS.WORKSPACE.UPGRADE]: later(workspacePages, 'WorkspaceUpgradePage'),
    [SCREENS.WORKSPACE.DOWNGRADE]: later(workspacePages, 'WorkspaceDowngradePage'),
    [SCREENS.WORKSPACE.PAY_AND_DOWNGRADE]: later(workspacePages, 'PayAndDowngradePage'),
} satisfies PageTable;
