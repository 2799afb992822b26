import type {TranslationTable} from '../../../types';

export const people: TranslationTable['workspace']['people'] = {
    genericFailureMessage: 'Ocorreu um erro ao remover um membro do workspace, tente novamente',
    removeMembersPrompt: ({memberName}) => ({
        one: `Tem certeza de que deseja remover ${memberName}?`,
        other: 'Tem certeza de que deseja remover estes membros?',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} é um aprovador neste espaço de trabalho. Quando você deixar de compartilhar este espaço de trabalho com ele(a), nós o(a) substituiremos no fluxo de aprovação pelo proprietário do espaço de trabalho, ${ownerName}`,
    removeApproversPrompt: ({names, ownerName}) => `${names} aprovam relatórios aqui. ${ownerName}, proprietário do workspace, assumirá o lugar deles.`,
    removeMembersTitle: () => ({one: 'Remover membro', other: 'Remover membros'}),
    findMember: 'Buscar membro',
    removeWorkspaceMemberButtonTitle: 'Remover do workspace',
    removeGroupMemberButtonTitle: 'Remover do grupo',
    removeRoomMemberButtonTitle: 'Remover do chat',
    removeMemberPrompt: ({memberName}) => `Tem certeza de que deseja remover ${memberName}?`,
    removeCardsPrompt:
        'Os Ledgerra Cards serão desativados, e os outros cartões da empresa deixarão de estar atribuídos. Peça ao banco que bloqueie estes últimos.',
    removeWithOpenReportsPrompt: ({count, amount}) => ({
        one: `Um relatório de ${amount} ainda não foi aprovado ou pago.`,
        other: `${count} relatórios, com total de ${amount}, ainda não foram aprovados ou pagos.`,
    }),
    removeMemberTitle: 'Remover membro',
    transferOwner: 'Transferir propriedade',
    makeMember: () => ({one: 'Tornar membro', other: 'Tornar membros'}),
    makeAdmin: () => ({one: 'Tornar administrador', other: 'Tornar administradores'}),
    makeAuditor: () => ({one: 'Tornar auditor', other: 'Tornar auditores'}),
    selectAll: 'Selecionar tudo',
    error: {
        genericAdd: 'Houve um problema ao adicionar este membro do workspace',
        cannotRemove: 'Você não pode remover a si mesmo ou o proprietário do workspace',
        join: 'Não foi possível entrar nesse workspace. Peça a um dos membros que convide você.',
        genericRemove: 'Houve um problema ao remover esse membro do workspace',
    },
    addedWithPrimary: 'Alguns membros foram adicionados com seus logins principais.',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Adicionado pelo login secundário ${secondaryLogin}.`,
    workspaceMembersCount: ({count}) => `Total de membros do workspace: ${count}`,
    importMembers: 'Importar membros',
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Se você remover ${approver} deste workspace, nós o substituiremos no fluxo de aprovação por ${workspaceOwner}, o proprietário do workspace.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} tem relatórios de despesas pendentes para aprovar. Peça que os aprove ou assuma o controle dos relatórios antes de removê-lo do workspace.`,
    removeMemberPromptReimburser: ({memberName}) =>
        `Você não pode remover ${memberName} deste workspace. Defina um novo reembolsador em Fluxos de Trabalho > Fazer ou acompanhar pagamentos e tente novamente.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Se você remover ${memberName} deste espaço de trabalho, nós o substituiremos como exportador preferencial por ${workspaceOwner}, o proprietário do espaço de trabalho.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Se você remover ${memberName} deste workspace, nós o substituiremos como contato técnico por ${workspaceOwner}, o proprietário do workspace.`,
    /** Why somebody can be neither ticked nor removed. */
    staying: {
        self: 'Você',
        payer: 'Paga os relatórios',
    },
    cards: 'Cartões',
    noMembers: 'Nenhum membro ainda',
    noMembersDescription: 'Convide as pessoas que enviarão despesas a este workspace.',
    roleDescription: {
        admin: 'Altera o workspace, convida pessoas e vê todos os relatórios.',
        auditor: 'Lê todos os relatórios sem alterar nada.',
        user: 'Envia despesas e aprova quando um fluxo de trabalho determina.',
    },
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} tem um relatório em processamento pendente de ação. Peça a ele(a) que conclua a ação necessária antes de removê-lo(a) do workspace.`,
};
