import type {TranslationTable} from '../../../types';

const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);

export const newTexts: TranslationTable['workspace']['new'] = {
    newWorkspace: 'Nowa przestrzeń robocza',
    addDomain: 'Dodaj domenę',
    getTheLedgerraCardAndMore: 'Zdobądź kartę Ledgerra i więcej',
    confirmWorkspace: 'Potwierdź przestrzeń roboczą',
    myGroupWorkspace: ({workspaceNumber}) => withNumber('Mój obszar roboczy grupy', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}) => withNumber(`Przestrzeń robocza użytkownika ${userName}`, workspaceNumber),
};
