import type {TranslationTable} from '../../../types';

export const receiptPartners: TranslationTable['workspace']['receiptPartners'] = {
    title: 'Belegpartner',
    subtitle: 'Dienste, die die Belege deiner Mitglieder von selbst senden.',
    uber: {
        all: 'Alle',
        linked: 'Verknüpft',
        outstanding: 'Ausstehend',
        status: {
            CREATED: 'Erstellt',
            DELETED: 'Gelöscht',
            INVITED: 'Eingeladen',
            LINKED: 'Verknüpft',
            LINKED_PENDING_APPROVAL: 'Ausstehend',
            NONE: 'Keiner',
            SUSPENDED: 'Gesperrt',
            invite: 'Einladen',
            resend: 'Erneut senden',
        },
        subtitle: ({organizationName}) =>
            organizationName ? `Verbunden mit ${organizationName}` : 'Erhalte die Belege von Fahrten und Mahlzeiten, ohne einen Finger zu rühren.',
        invitationFailure: 'Die Einladung konnte nicht gesendet werden. Bitte versuche es erneut.',
        autoInvite: 'Neue Mitglieder automatisch einladen',
        autoRemove: 'Austretende Mitglieder automatisch entfernen',
        banner: {
            title: 'Belege von Fahrten kommen von selbst',
            subtitle: 'Verbinde diesen Workspace, und niemand muss sie mehr weiterleiten.',
            button: 'Loslegen',
        },
        billingAccount: 'Zentrales Abrechnungskonto',
        billingAccountDescription: 'Dieses Mitglied erhält die Rechnungen für alle Fahrten des Workspaces.',
        connectionError: 'Gib deine Daten erneut ein',
        disconnect: 'Trennen',
        disconnectPrompt: 'Die Belege deiner Mitglieder kommen dann nicht mehr von selbst. Was schon da ist, bleibt.',
        emptyTab: {title: 'Niemand hier', subtitle: 'Mitglieder dieses Workspaces erscheinen hier, sobald sie diesen Status haben.'},
        inviteMembers: 'Mitglieder einladen',
        inviteMembersDescription: 'Wer annimmt, erhält seine Belege in diesem Workspace.',
        invitations: 'Einladungen',
        invited: 'Einladungen gesendet',
        invitedDescription: 'Unter „Einladungen“ siehst du, wer angenommen hat.',
        sendInvitations: () => ({one: '1 Mitglied einladen', other: (count) => `${count} Mitglieder einladen`}),
    },
};
