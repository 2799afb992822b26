/*
 * Labels the Italian steps for starting an expense, payment, split or invoice, and warns before a
 * second empty report is made.
 */
import type {TranslationTable} from '../../types';

export const expenseEntry: TranslationTable['expenseEntry'] = {
    paySomeone: 'Paga qualcuno',
    splitExpense: 'Dividi spesa',
    sendInvoice: 'Invia fattura',
    trackExpense: 'Registra solo per me',
    flipSign: 'Passa da spesa a rimborso e viceversa',
    selectCurrency: 'Seleziona una valuta',
    chooseRecipient: 'Scegli destinatario',
    nobodyYet: "Scrivi l'email o il numero di telefono di chiunque. Non serve che abbia già un account.",
    // The count is shown even when it is 0.
    nextWith: ({count}) => `Avanti (${count})`,
    newWorkspace: 'Nuovo workspace',
    whatsItFor: 'Per che cosa?',
    // Expects a display-ready name.
    payName: ({name}) => `Paga ${name}`,
    emptyReport: {
        title: 'Hai già un report vuoto',
        // Names the workspace, since the empty report belongs to that one.
        prompt: ({workspaceName}) => `Vuoi davvero creare un altro report in ${workspaceName}?`,
        dontAskAgain: 'Non chiedermelo più',
    },
};
