import type {TranslationTable} from '../../../types';

export const inviteMessage: TranslationTable['workspace']['inviteMessage'] = {
    joinRequest: ({user, workspaceName}) => `${user} a demandé à rejoindre ${workspaceName}`,
    title: 'Invitation',
    invited: () => ({one: 'Personne invitée', other: (count) => `${count} personnes`}),
    /** Begins the message that each of them gets. */
    heading: ({inviterName, workspaceName}) => `${inviterName} vous a invité(e) dans ${workspaceName}`,
    message: 'Message',
    messageHint: 'Chaque personne invitée le trouve dans sa propre discussion de dépenses.',
    send: 'Envoyer l’invitation',
    nobody: 'Plus personne n’est choisi',
    nobodyDescription: 'Revenez en arrière et choisissez qui inviter.',
    chooseSomebody: 'Choisir quelqu’un',
};
