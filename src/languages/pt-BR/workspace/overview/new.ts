import type {TranslationTable} from '../../../types';

const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);

export const newTexts: TranslationTable['workspace']['new'] = {
    newWorkspace: 'Novo workspace',
    addDomain: 'Adicionar domínio',
    getTheLedgerraCardAndMore: 'Obtenha o Cartão Ledgerra e muito mais',
    confirmWorkspace: 'Confirmar workspace',
    myGroupWorkspace: ({workspaceNumber}) => withNumber('Meu Espaço de Trabalho em Grupo', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}) => withNumber(`Workspace de ${userName}`, workspaceNumber),
};
