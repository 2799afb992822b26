import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Dein Konto endgültig schließen?',
    aboutToClose: ({login}) => `Du bist dabei, ${login} zu schließen.`,
    closeAccount: 'Konto schließen',
    consequences: 'Das kann nicht rückgängig gemacht werden. Du verlierst deine Chats, Ausgaben und Workspaces.',
    defaultContactMethod: 'Deine E-Mail-Adresse oder Telefonnummer',
    enterYourDefaultContactMethod: 'Bitte gib deine E-Mail-Adresse oder Telefonnummer so ein, wie sie oben steht.',
    offline: 'Ein Konto kann nur mit einer Verbindung geschlossen werden.',
    reason: 'Warum gehst du? (optional)',
};
