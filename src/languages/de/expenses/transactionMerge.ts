/*
 * Supplies the German wording for merging two expenses into one, grouped by page: picking the
 * other expense, picking a receipt, settling the details that differ and confirming the result.
 */
import type {TranslationTable} from '../../types';

export const transactionMerge: TranslationTable['transactionMerge'] = {
    listPage: {
        header: 'Ausgaben zusammenführen',
        // An empty merchant makes the && hand back the empty string, so the sentence runs straight
        // on from the amount. The merchant has to be a string, because undefined would be printed
        // as a word.
        intro: ({amount, merchant}) => `Wähle die Ausgabe, die mit ${amount}${merchant && ` bei ${merchant}`} zusammengeführt werden soll.`,
        chooseOne: 'Bitte wähle eine Ausgabe aus.',
        emptyTitle: 'Nichts zum Zusammenführen',
        emptySubtitle: 'Keine andere Ausgabe kann mit dieser zusammengeführt werden.',
    },
    receiptPage: {
        header: 'Beleg auswählen',
        intro: 'Wähle den Beleg aus, den du behalten möchtest.',
        chooseOne: 'Bitte wähle einen Beleg aus.',
    },
    detailsPage: {
        header: 'Details auswählen',
        intro: 'Hier unterscheiden sich die beiden Ausgaben. Wähle aus, was du behalten möchtest.',
        chooseOne: 'Bitte wähle eine Option aus.',
        chooseAll: 'Bitte triff für jedes Feld eine Auswahl.',
    },
    confirmationPage: {
        header: 'Details bestätigen',
        intro: 'Aus den beiden Ausgaben wird diese hier. Das kann nicht rückgängig gemacht werden.',
    },
};
