import type {TranslationTable} from '../../types';

/** The pages on which an approval workflow is made and changed. */
export const workflowEditor: TranslationTable['workflowEditor'] = {
    createTitle: 'Novo fluxo de aprovação',
    createSubtitle: 'Confira quem aprova e em que ordem.',
    editTitle: 'Editar fluxo de aprovação',
    editSubtitle: 'Altere quem aprova e em que ordem.',
    create: 'Adicionar fluxo',
    delete: 'Excluir fluxo',
    deletePrompt: 'Os membros dele voltam ao fluxo padrão. Os relatórios que eles já enviaram continuam com quem os recebeu.',
    expensesFromSubtitle: 'As despesas de quem devem seguir este caminho?',
    noMembers: 'Todos têm um fluxo próprio',
    noMembersSubtitle: 'Abra o fluxo das pessoas que você procura e altere-o lá.',
    approverSubtitle: 'Quem deve aprovar os relatórios delas?',
    noApprovers: 'Não resta ninguém para aprovar',
    noApproversSubtitle: 'Convide mais pessoas para o workspace para escolher um aprovador entre elas.',
};
