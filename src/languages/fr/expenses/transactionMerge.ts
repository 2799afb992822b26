/*
 * French texts for merging two expenses, grouped by page: picking the other expense, picking a
 * receipt, settling the details that differ, and confirming. The selection pages carry their own
 * prompts for a missing choice, and the last page warns that the merge is final.
 */
import type {TranslationTable} from '../../types';

export const transactionMerge: TranslationTable['transactionMerge'] = {
    listPage: {
        header: 'Fusionner des dépenses',
        // An empty merchant makes the inner expression an empty string, so the sentence ends right
        // after the amount.
        intro: ({amount, merchant}) => `Choisissez la dépense à fusionner avec ${amount}${merchant && ` chez ${merchant}`}.`,
        chooseOne: 'Veuillez choisir une dépense.',
        emptyTitle: 'Rien à fusionner',
        emptySubtitle: 'Aucune autre dépense ne peut être fusionnée avec celle-ci.',
    },
    receiptPage: {
        header: 'Choisir le reçu',
        intro: 'Choisissez le reçu à garder.',
        chooseOne: 'Veuillez choisir un reçu.',
    },
    detailsPage: {
        header: 'Choisir les détails',
        intro: 'Les deux dépenses diffèrent ici. Choisissez ce que vous gardez.',
        chooseOne: 'Veuillez choisir une valeur.',
        chooseAll: 'Veuillez faire un choix pour chaque champ.',
    },
    confirmationPage: {
        header: 'Confirmer les détails',
        intro: 'Les deux dépenses n’en feront plus qu’une. Cette action est définitive.',
    },
};
