import type {TranslationTable} from '../../../types';

export const inviteMessage: TranslationTable['workspace']['inviteMessage'] = {
    joinRequest: ({user, workspaceName}) => `${user} ha chiesto di entrare in ${workspaceName}`,
    title: 'Invito',
    invited: () => ({one: 'Invitato', other: (count) => `${count} persone`}),
    /** Begins the message that each of them gets. */
    heading: ({inviterName, workspaceName}) => `${inviterName} ti ha invitato in ${workspaceName}`,
    message: 'Messaggio',
    messageHint: 'Ogni invitato lo trova nella propria chat per le spese.',
    send: 'Invia invito',
    nobody: 'Non hai più scelto nessuno',
    nobodyDescription: 'Torna indietro e scegli chi invitare.',
    chooseSomebody: 'Scegli qualcuno',
};
