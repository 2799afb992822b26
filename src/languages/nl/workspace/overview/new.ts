import type {TranslationTable} from '../../../types';

const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);

export const newTexts: TranslationTable['workspace']['new'] = {
    newWorkspace: 'Nieuwe werkruimte',
    addDomain: 'Domein toevoegen',
    getTheLedgerraCardAndMore: 'Vraag de Ledgerra Card en meer aan',
    confirmWorkspace: 'Werkruimte bevestigen',
    myGroupWorkspace: ({workspaceNumber}) => withNumber('Mijn Groepswerkruimte', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}) => withNumber(`Workspace van ${userName}`, workspaceNumber),
};
