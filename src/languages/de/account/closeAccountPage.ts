import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Dein Konto endgültig schließen?',
    aboutToClose: ({login}) => `Du bist dabei, ${login} zu schließen.`,
    closeAccount: 'Konto schließen',
    consequences: 'Das kann nicht rückgängig gemacht werden. Du verlierst deine Chats, Ausgaben und Workspaces.',
    defaultContactMethod: 'Deine Standard-Kontaktmethode',
    enterYourDefaultContactMethod: 'Bitte gib deine Standard-Kontaktmethode ein, um dein Konto zu schließen.',
    offline: 'Ein Konto kann nur mit einer Verbindung geschlossen werden.',
    reason: 'Warum gehst du? (optional)',
};
