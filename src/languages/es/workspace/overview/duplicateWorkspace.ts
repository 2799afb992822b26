import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Ponle nombre a tu nuevo espacio de trabajo',
    copyName: ({name}) => `${name} (copia)`,
    currency: ({currency}) => `Moneda: ${currency}`,
    selectFeatures: 'Selecciona las funciones que quieres copiar',
    whichFeatures: '¿Qué funciones quieres copiar a tu nuevo espacio de trabajo?',
    confirmDuplicate: '\n\n¿Quieres continuar?',
    members: ({count}) => ({one: `${count} miembro`, other: `${count} miembros`}),
    reportFields: ({count}) => ({one: `${count} campo de informe`, other: `${count} campos de informe`}),
    categories: ({count}) => ({
        one: `${count} categoría y tus reglas de categorización automática`,
        other: `${count} categorías y tus reglas de categorización automática`,
    }),
    taxes: ({count}) => ({one: `${count} impuesto`, other: `${count} impuestos`}),
    rates: ({count}) => ({one: `${count} tasa`, other: `${count} tasas`}),
    perDiem: ({count}) => ({one: `${count} dieta`, other: `${count} dietas`}),
    rules: ({count, rules}) => ({
        one: `${count} regla del espacio de trabajo: ${rules}`,
        other: `${count} reglas del espacio de trabajo: ${rules}`,
    }),
    reimbursementAccount: 'cuenta de reembolsos',
    welcomeNote: 'Empieza a usar mi nuevo espacio de trabajo',
    delayedSubmission: 'envío programado',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Estás a punto de crear ${newWorkspaceName} y compartirlo con ${totalMembers} miembros del espacio de trabajo original.`,
    error: 'Se ha producido un error al duplicar tu nuevo espacio de trabajo. Inténtalo de nuevo.',
};
