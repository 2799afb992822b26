/*
 * Dutch texts for merging two expenses, grouped by page: pick the other expense, pick the receipt,
 * settle the differing details, then confirm. The confirmation warns that the merge cannot be
 * undone.
 */
import type {TranslationTable} from '../../types';

export const transactionMerge: TranslationTable['transactionMerge'] = {
    listPage: {
        header: 'Uitgaven samenvoegen',
        // An empty merchant makes the inner expression an empty string, so the full stop follows
        // the amount directly; otherwise " bij" and the name come between.
        intro: ({amount, merchant}) => `Kies de uitgave om samen te voegen met ${amount}${merchant && ` bij ${merchant}`}.`,
        chooseOne: 'Kies een uitgave.',
        emptyTitle: 'Niets om mee samen te voegen',
        emptySubtitle: 'Er is geen andere uitgave die met deze kan worden samengevoegd.',
    },
    receiptPage: {
        header: 'Bon kiezen',
        intro: 'Kies de bon die je wilt houden.',
        chooseOne: 'Kies een bon.',
    },
    detailsPage: {
        header: 'Details kiezen',
        intro: 'Hier verschillen de twee uitgaven. Kies wat je wilt houden.',
        chooseOne: 'Kies er een.',
        chooseAll: 'Maak een keuze voor elk veld.',
    },
    confirmationPage: {
        header: 'Details bevestigen',
        intro: 'De twee uitgaven worden samengevoegd tot deze ene. Dit kan niet ongedaan worden gemaakt.',
    },
};
