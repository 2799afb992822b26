/*
 * Supplies the German texts for starting an expense: its kind, currency, recipient and workspace,
 * plus a warning before a second empty report is created.
 */
import type {TranslationTable} from '../../types';

export const expenseEntry: TranslationTable['expenseEntry'] = {
    paySomeone: 'Jemandem Geld senden',
    splitExpense: 'Ausgabe aufteilen',
    sendInvoice: 'Rechnung senden',
    trackExpense: 'Für mich selbst notieren',
    flipSign: 'Zwischen Ausgabe und Rückerstattung wechseln',
    selectCurrency: 'Währung auswählen',
    chooseRecipient: 'Empfänger:in auswählen',
    nobodyYet: 'Gib eine beliebige E-Mail-Adresse oder Telefonnummer ein. Ein Konto ist dafür noch nicht nötig.',
    // The count is shown in brackets even when it is zero, giving 'Weiter (0)'.
    nextWith: ({count}) => `Weiter (${count})`,
    newWorkspace: 'Neuer Workspace',
    whatsItFor: 'Wofür ist das?',
    // The name comes first because the German infinitive closes the phrase.
    payName: ({name}) => `${name} bezahlen`,
    emptyReport: {
        title: 'Du hast bereits einen leeren Bericht',
        prompt: ({workspaceName}) => `Möchtest du wirklich einen weiteren Bericht in ${workspaceName} erstellen?`,
        dontAskAgain: 'Nicht mehr fragen',
    },
};
