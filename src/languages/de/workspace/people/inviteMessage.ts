import type {TranslationTable} from '../../../types';

export const inviteMessage: TranslationTable['workspace']['inviteMessage'] = {
    joinRequest: ({user, workspaceName}) => `${user} möchte ${workspaceName} beitreten`,
    title: 'Einladung',
    invited: () => ({one: 'Eingeladen', other: (count) => `${count} Personen`}),
    heading: ({inviterName, workspaceName}) => `${inviterName} hat dich zu ${workspaceName} eingeladen`,
    message: 'Nachricht',
    messageHint: 'Alle Eingeladenen finden sie in ihrem eigenen Spesen-Chat.',
    send: 'Einladung senden',
    nobody: 'Niemand ist mehr ausgewählt',
    nobodyDescription: 'Geh zurück und wähle aus, wen du einladen möchtest.',
    chooseSomebody: 'Jemanden auswählen',
};
