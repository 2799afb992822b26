import {CONST} from '@/CONST';

type Connection = {connectionName: string};

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
/** The name of an accounting connection as people know it. */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;

export const common = {
    accounting: 'Accounting',
    authenticationError: (connectionName: string) => `Can't connect to ${connectionName} due to an authentication error.`,
    categories: 'Categories',
    createNewConnection: 'Create new connection',
    customField1: 'Custom field 1',
    customField2: 'Custom field 2',
    delete: 'Delete workspace',
    distanceRates: 'Distance rates',
    duplicateWorkspace: 'Duplicate workspace',
    exportIntegrationSelected: ({connectionName}: Connection) => `Export to ${nameConnection(connectionName)}`,
    goToWorkspace: 'Go to workspace',
    invoices: 'Invoices',
    lastSyncDate: ({connectionName, formattedDate}: Connection & {formattedDate: string}) => `${nameConnection(connectionName)} - Last synced ${formattedDate}`,
    learnMore: 'Learn more',
    markAsEntered: 'Mark as manually entered',
    markAsExported: 'Mark as exported',
    members: 'Members',
    notAuthorized: "You don't have access to this page. If you're trying to join this workspace, ask its owner to add you as a member.",
    perDiem: 'Per diem',
    planType: 'Plan type',
    policyExpenseChatName: ({displayName}: {displayName: string}) => `${displayName}'s expenses`,
    profile: 'Overview',
    reportFields: 'Report fields',
    reports: 'Reports',
    reuseExistingConnection: 'Reuse existing connection',
    roleName: ({role}: {role?: string} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return 'Admin';
            case CONST.POLICY.ROLE.AUDITOR:
                return 'Auditor';
            default:
                return 'Member';
        }
    },
    rules: 'Rules',
    unavailable: 'Unavailable workspace',
    selected: () => ({one: '1 selected', other: (count: number) => `${count} selected`}),
    setAsDefault: 'Set as default workspace',
    subscription: 'Subscription',
    tags: 'Tags',
    taxes: 'Taxes',
    workflows: 'Workflows',
    workspace: 'Workspace',
    workspaceName: 'Workspace name',
    workspaceOwner: 'Owner',
    workspaceType: 'Workspace type',
};
