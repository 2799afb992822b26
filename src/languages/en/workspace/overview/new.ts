const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);

export const newTexts = {
    newWorkspace: 'New workspace',
    addDomain: 'Add domain',
    getTheLedgerraCardAndMore: 'Get the Ledgerra Card and more',
    confirmWorkspace: 'Confirm workspace',
    myGroupWorkspace: ({workspaceNumber}: {workspaceNumber?: number}) => withNumber('My Group Workspace', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}: {userName: string; workspaceNumber?: number}) => withNumber(`${userName}'s Workspace`, workspaceNumber),
};
