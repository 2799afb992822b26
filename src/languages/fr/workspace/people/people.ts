import type {TranslationTable} from '../../../types';

export const people: TranslationTable['workspace']['people'] = {
    genericFailureMessage: 'Une erreur est survenue lors du retrait d’un membre de l’espace de travail, veuillez réessayer',
    removeMembersPrompt: ({memberName}) => ({
        one: `Voulez-vous vraiment retirer ${memberName} ?`,
        other: 'Voulez-vous vraiment retirer ces membres ?',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} est approbateur dans cet espace de travail. Quand vous cesserez de le partager avec cette personne, nous la remplacerons dans le workflow d’approbation par le propriétaire de l’espace de travail, ${ownerName}`,
    removeApproversPrompt: ({names, ownerName}) => `Approbateurs ici : ${names}. ${ownerName}, propriétaire de l’espace de travail, prendra leur place.`,
    removeMembersTitle: () => ({one: 'Retirer le membre', other: 'Retirer les membres'}),
    findMember: 'Rechercher un membre',
    removeWorkspaceMemberButtonTitle: 'Retirer de l’espace de travail',
    removeGroupMemberButtonTitle: 'Retirer du groupe',
    removeRoomMemberButtonTitle: 'Retirer de la discussion',
    removeMemberPrompt: ({memberName}) => `Voulez-vous vraiment retirer ${memberName} ?`,
    removeCardsPrompt:
        'Ses Ledgerra Cards seront désactivées et ses autres cartes d’entreprise ne seront plus attribuées. Veuillez demander à la banque de bloquer ces dernières.',
    removeWithOpenReportsPrompt: ({count, amount}) => ({
        one: `Un rapport de ${amount} n’est pas encore approuvé ou payé.`,
        other: `${count} rapports, pour un total de ${amount}, ne sont pas encore approuvés ou payés.`,
    }),
    removeMemberTitle: 'Retirer le membre',
    transferOwner: 'Transférer la propriété',
    makeMember: () => ({one: 'Nommer membre', other: 'Nommer membres'}),
    makeAdmin: () => ({one: 'Nommer admin', other: 'Nommer admins'}),
    makeAuditor: () => ({one: 'Nommer auditeur', other: 'Nommer auditeurs'}),
    selectAll: 'Tout sélectionner',
    error: {
        genericAdd: 'Un problème est survenu lors de l’ajout de ce membre à l’espace de travail',
        cannotRemove: 'Vous ne pouvez retirer ni vous-même ni le propriétaire de l’espace de travail',
        join: 'Vous n’avez pas pu rejoindre cet espace de travail. Demandez à l’un de ses membres de vous inviter.',
        genericRemove: 'Un problème est survenu lors du retrait de ce membre de l’espace de travail',
    },
    addedWithPrimary: 'Certains membres ont été ajoutés avec leur identifiant principal.',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Ajouté avec l’identifiant secondaire ${secondaryLogin}.`,
    workspaceMembersCount: ({count}) => `Total des membres de l’espace de travail : ${count}`,
    importMembers: 'Importer des membres',
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Si vous retirez ${approver} de cet espace de travail, nous remplacerons cette personne dans le workflow d’approbation par ${workspaceOwner}, propriétaire de l’espace de travail.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} a encore des rapports à approuver. Demandez à cette personne de les approuver, ou prenez le contrôle de ses rapports avant de la retirer de l’espace de travail.`,
    removeMemberPromptReimburser: ({memberName}) =>
        `Vous ne pouvez pas retirer ${memberName} de cet espace de travail. Désignez une autre personne chargée des remboursements dans Workflows > Effectuer ou suivre les paiements, puis réessayez.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Si vous retirez ${memberName} de cet espace de travail, nous remplacerons cette personne comme exportateur privilégié par ${workspaceOwner}, propriétaire de l’espace de travail.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Si vous retirez ${memberName} de cet espace de travail, nous remplacerons cette personne comme contact technique par ${workspaceOwner}, propriétaire de l’espace de travail.`,
    staying: {
        self: 'Vous',
        payer: 'Paie les rapports',
    },
    cards: 'Cartes',
    noMembers: 'Pas encore de membres',
    noMembersDescription: 'Invitez les personnes dont cet espace de travail gère les dépenses.',
    roleDescription: {
        admin: 'Modifie l’espace de travail, invite des personnes et voit tous les rapports.',
        auditor: 'Lit tous les rapports sans rien modifier.',
        user: 'Soumet des dépenses, et approuve là où un workflow le prévoit.',
    },
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} a encore un rapport en cours à traiter. Demandez à cette personne de faire le nécessaire avant de la retirer de l’espace de travail.`,
};
