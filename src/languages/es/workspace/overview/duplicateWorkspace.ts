import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Ponle nombre a tu nuevo espacio de trabajo',
    copyName: ({name}) => `${name} (copia)`,
    selectFeatures: 'Selecciona las funciones que quieres copiar',
    whichFeatures: '¿Qué funciones quieres copiar a tu nuevo espacio de trabajo?',
    confirmDuplicate: '\n\n¿Quieres continuar?',
    categories: 'categorías y tus reglas de categorización automática',
    reimbursementAccount: 'cuenta de reembolsos',
    welcomeNote: 'Empieza a usar mi nuevo espacio de trabajo',
    delayedSubmission: 'envío programado',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Estás a punto de crear ${newWorkspaceName} y compartirlo con ${totalMembers} miembros del espacio de trabajo original.`,
    error: 'Se ha producido un error al duplicar tu nuevo espacio de trabajo. Inténtalo de nuevo.',
};
