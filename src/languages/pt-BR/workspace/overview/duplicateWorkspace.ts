import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Dê um nome ao seu novo workspace',
    copyName: ({name}) => `${name} (cópia)`,
    selectFeatures: 'Selecione os recursos a copiar',
    whichFeatures: 'Quais recursos você quer copiar para o seu novo workspace?',
    confirmDuplicate: 'Você deseja continuar?',
    categories: 'categorias e suas regras de categorização automática',
    reimbursementAccount: 'conta de reembolso',
    welcomeNote: 'Comece a usar meu novo workspace',
    delayedSubmission: 'envio programado',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Você está prestes a criar e compartilhar ${newWorkspaceName} com ${totalMembers} membros do workspace original.`,
    error: 'Ocorreu um erro ao duplicar seu novo workspace. Tente novamente.',
};
