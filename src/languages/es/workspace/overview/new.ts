import type {TranslationTable} from '../../../types';

const withNumber = (name: string, workspaceNumber?: number) => (workspaceNumber ? `${name} ${workspaceNumber}` : name);

export const newTexts: TranslationTable['workspace']['new'] = {
    newWorkspace: 'Nuevo espacio de trabajo',
    addDomain: 'Añadir dominio',
    getTheLedgerraCardAndMore: 'Consigue la tarjeta Ledgerra y más',
    confirmWorkspace: 'Confirmar espacio de trabajo',
    myGroupWorkspace: ({workspaceNumber}) => withNumber('Mi Espacio de Trabajo en Grupo', workspaceNumber),
    workspaceName: ({userName, workspaceNumber}) => `${withNumber('Espacio de trabajo', workspaceNumber)} de ${userName}`,
};
