/*
 * Holds the Italian texts for merging two expenses, grouped by page: choosing the other expense,
 * the receipt, the differing details, and confirming. The last page warns that the merge cannot be
 * undone.
 */
import type {TranslationTable} from '../../types';

export const transactionMerge: TranslationTable['transactionMerge'] = {
    listPage: {
        header: 'Unisci spese',
        // An empty merchant short-circuits to an empty string, so the sentence closes right after
        // the amount; otherwise " presso" and the name come before the full stop.
        intro: ({amount, merchant}) => `Scegli la spesa da unire a ${amount}${merchant && ` presso ${merchant}`}.`,
        chooseOne: 'Scegli una spesa.',
        emptyTitle: 'Nessuna spesa da unire',
        emptySubtitle: "Nessun'altra spesa si può unire a questa.",
    },
    receiptPage: {
        header: 'Seleziona ricevuta',
        intro: 'Scegli la ricevuta da tenere.',
        chooseOne: 'Scegli una ricevuta.',
    },
    detailsPage: {
        header: 'Seleziona dettagli',
        intro: 'Qui le due spese sono diverse. Scegli che cosa tenere.',
        chooseOne: "Scegli un'opzione.",
        chooseAll: 'Fai una scelta per ogni campo.',
    },
    confirmationPage: {
        header: 'Conferma dettagli',
        intro: 'Le due spese diventeranno questa. Non si può annullare.',
    },
};
