import type {TranslationTable} from '../../../types';

const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);

export const newTexts: TranslationTable['workspace']['new'] = {
    newWorkspace: 'Nuovo workspace',
    addDomain: 'Aggiungi dominio',
    getTheLedgerraCardAndMore: 'Ottieni la carta Ledgerra e altro',
    confirmWorkspace: 'Conferma workspace',
    myGroupWorkspace: ({workspaceNumber}) => withNumber('Il mio spazio di lavoro del gruppo', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}) => withNumber(`Workspace di ${userName}`, workspaceNumber),
};
