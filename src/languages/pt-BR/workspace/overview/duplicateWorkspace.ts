import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Dê um nome ao seu novo workspace',
    copyName: ({name}) => `${name} (cópia)`,
    currency: ({currency}) => `Moeda: ${currency}`,
    selectFeatures: 'Selecione os recursos a copiar',
    whichFeatures: 'Quais recursos você quer copiar para o seu novo workspace?',
    confirmDuplicate: 'Você deseja continuar?',
    members: ({count}) => ({one: `${count} membro`, other: `${count} membros`}),
    reportFields: ({count}) => ({one: `${count} campo de relatório`, other: `${count} campos de relatório`}),
    categories: ({count}) => ({
        one: `${count} categoria e suas regras de categorização automática`,
        other: `${count} categorias e suas regras de categorização automática`,
    }),
    taxes: ({count}) => ({one: `${count} imposto`, other: `${count} impostos`}),
    rates: ({count}) => ({one: `${count} tarifa`, other: `${count} tarifas`}),
    perDiem: ({count}) => ({one: `${count} diária`, other: `${count} diárias`}),
    rules: ({count, rules}) => ({
        one: `${count} regra do workspace: ${rules}`,
        other: `${count} regras do workspace: ${rules}`,
    }),
    reimbursementAccount: 'conta de reembolso',
    welcomeNote: 'Comece a usar meu novo workspace',
    delayedSubmission: 'envio programado',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Você está prestes a criar e compartilhar ${newWorkspaceName} com ${totalMembers} membros do workspace original.`,
    error: 'Ocorreu um erro ao duplicar seu novo workspace. Tente novamente.',
};
