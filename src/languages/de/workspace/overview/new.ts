import type {TranslationTable} from '../../../types';

const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);

export const newTexts: TranslationTable['workspace']['new'] = {
    newWorkspace: 'Neuer Workspace',
    addDomain: 'Domain hinzufügen',
    getTheLedgerraCardAndMore: 'Hol dir die Ledgerra Card und mehr',
    confirmWorkspace: 'Workspace bestätigen',
    myGroupWorkspace: ({workspaceNumber}) => withNumber('Mein Gruppen-Arbeitsbereich', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}) => withNumber(`Workspace von ${userName}`, workspaceNumber),
};
