import type {TranslationTable} from '../../../types';

const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);

export const newTexts: TranslationTable['workspace']['new'] = {
    newWorkspace: 'Nouvel espace de travail',
    addDomain: 'Ajouter un domaine',
    getTheLedgerraCardAndMore: 'Obtenir la carte Ledgerra et plus encore',
    confirmWorkspace: 'Confirmer l’espace de travail',
    myGroupWorkspace: ({workspaceNumber}) => withNumber('Mon espace de travail de groupe', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}) => withNumber(`Espace de travail de ${userName}`, workspaceNumber),
};
