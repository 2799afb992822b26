/*
 * Holds the French texts for services that send in members' receipts, with everything for the Uber
 * connection nested under one key. They follow that connection from the banner that proposes it,
 * through inviting members and watching their status, to disconnecting.
 */
import type {TranslationTable} from '../../../types';

/**
 * The labels linked and outstanding name groups of members, while the entries in status describe
 * one member, hence 'Associés' against 'Associé'. Within status, the upper-case keys are states,
 * and the lower-case invite and resend are actions. LINKED_PENDING_APPROVAL reads 'En attente',
 * just like the outstanding group, so the two should be reworded together.
 */
export const receiptPartners: TranslationTable['workspace']['receiptPartners'] = {
    title: 'Partenaires de reçus',
    subtitle: 'Des services qui envoient tout seuls les reçus de vos membres.',
    uber: {
        all: 'Tous',
        linked: 'Associés',
        outstanding: 'En attente',
        status: {
            CREATED: 'Créé',
            DELETED: 'Supprimé',
            INVITED: 'Invité',
            LINKED: 'Associé',
            LINKED_PENDING_APPROVAL: 'En attente',
            NONE: 'Aucun',
            SUSPENDED: 'Suspendu',
            invite: 'Inviter',
            resend: 'Renvoyer',
        },
        // A missing or empty name counts as not connected and gives the sentence that presents the
        // service; a name such as 'Acme' gives 'Connecté à Acme'.
        subtitle: ({organizationName}) =>
            organizationName ? `Connecté à ${organizationName}` : 'Recevez les reçus des courses et des repas sans lever le petit doigt.',
        invitationFailure: 'L’invitation n’a pas pu être envoyée. Veuillez réessayer.',
        autoInvite: 'Inviter automatiquement les nouveaux membres',
        autoRemove: 'Retirer automatiquement les membres qui partent',
        banner: {
            title: 'Les reçus de vos courses arrivent tout seuls',
            subtitle: 'Connectez cet espace de travail, et plus personne n’aura à les transférer.',
            button: 'Commencer',
        },
        billingAccount: 'Compte de facturation centrale',
        billingAccountDescription: 'Ce membre reçoit les factures de toutes les courses de l’espace de travail.',
        connectionError: 'Saisissez de nouveau vos informations',
        disconnect: 'Déconnecter',
        disconnectPrompt: 'Les reçus de vos membres n’arriveront plus tout seuls. Ceux qui sont arrivés restent.',
        emptyTab: {title: 'Personne ici', subtitle: 'Les membres de cet espace de travail apparaissent ici dès qu’ils ont ce statut.'},
        inviteMembers: 'Inviter des membres',
        inviteMembersDescription: 'Ceux qui acceptent reçoivent leurs reçus dans cet espace de travail.',
        invitations: 'Invitations',
        invited: 'Invitations envoyées',
        invitedDescription: 'Vous pouvez voir qui a accepté sous Invitations.',
        // Both forms are functions here, because the count is part of the text: one(1) gives
        // 'Inviter 1 membre', other(5) gives 'Inviter 5 membres'. The outer call takes nothing and
        // just hands back the pair.
        sendInvitations: () => ({one: (count) => `Inviter ${count} membre`, other: (count) => `Inviter ${count} membres`}),
    },
};
