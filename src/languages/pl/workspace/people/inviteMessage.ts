import type {TranslationTable} from '../../../types';

export const inviteMessage: TranslationTable['workspace']['inviteMessage'] = {
    joinRequest: ({user, workspaceName}) => `${user} prosi o dołączenie do ${workspaceName}`,
    title: 'Zaproszenie',
    invited: () => ({one: 'Zaproszona osoba', other: (count) => `${count} osoby`, many: (count) => `${count} osób`}),

    heading: ({inviterName, workspaceName}) => `${inviterName} zaprasza Cię do ${workspaceName}`,
    message: 'Wiadomość',
    messageHint: 'Każda zaproszona osoba znajdzie ją na swoim czacie wydatków.',
    send: 'Wyślij zaproszenie',
    nobody: 'Nikt nie jest już wybrany',
    nobodyDescription: 'Wróć i wybierz, kogo chcesz zaprosić.',
    chooseSomebody: 'Wybierz kogoś',
};
