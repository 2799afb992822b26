import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} und seine Einstellungen verschwinden für alle Mitglieder. Chats und Berichte bleiben zum Lesen erhalten.`,
    openReports: ({count, amount}) => ({
        one: `Ein Bericht über ${amount} ist noch nicht genehmigt oder bezahlt. Er geht an die Person zurück, die ihn eingereicht hat, und du kannst ihn hier nicht mehr bezahlen.`,
        other: `${count} Berichte über insgesamt ${amount} sind noch nicht genehmigt oder bezahlt. Sie gehen an die Personen zurück, die sie eingereicht haben, und du kannst sie hier nicht mehr bezahlen.`,
    }),
    unpaidInvoices: ({count, amount}) => ({
        one: `Eine Rechnung über ${amount} ist noch nicht bezahlt. Ohne diesen Workspace kann sie hier niemand mehr bezahlen.`,
        other: `${count} Rechnungen über insgesamt ${amount} sind noch nicht bezahlt. Ohne diesen Workspace kann sie hier niemand mehr bezahlen.`,
    }),
    ledgerraCards: ({count}) => ({one: 'Eine Ledgerra Card wird deaktiviert.', other: `${count} Ledgerra Cards werden deaktiviert.`}),
    bankCards: ({count}) => ({
        one: 'Eine Firmenkarte ist nicht mehr zugewiesen. Lass sie bitte von der Bank sperren.',
        other: `${count} Firmenkarten sind nicht mehr zugewiesen. Lass sie bitte von der Bank sperren.`,
    }),
    refused: ({name}) => `${name} wurde nicht gelöscht`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `${name} verlassen`,
};
