/*
 * Supplies the French texts for acting on many search results at once: exporting, deleting, paying
 * and arranging the columns.
 */
import type {TranslationTable} from '../../types';

export const searchBulk: TranslationTable['searchBulk'] = {
    offline: 'Il faut une connexion pour cela. Votre sélection est conservée : réessayez une fois de nouveau en ligne.',
    exportAllTitle: 'Exporter tous les résultats',
    exportAllPrompt: 'C’est plus que ce qui peut être téléchargé ici. Dovetta peut vous envoyer le fichier dans votre discussion.',
    exportAllConfirm: 'M’envoyer le fichier',
    // Returns both plural forms and leaves the choice to the caller. Only other prints the number:
    // a count of 3 gives "ces 3 dépenses", while one says "cette dépense".
    deleteConfirmation: ({count}) => ({
        one: 'Voulez-vous vraiment supprimer cette dépense ?',
        other: `Voulez-vous vraiment supprimer ces ${count} dépenses ?`,
    }),
    payApart: {
        title: 'Payez un espace de travail à la fois',
        prompt: 'Ces rapports appartiennent à différents espaces de travail, et vous n’avez pas encore payé dans chacun d’eux. Sélectionnez les rapports d’un seul espace de travail et choisissez comment payer. Ensuite, vous pourrez tous les payer ensemble.',
    },
    payWays: {
        elsewhere: 'Marquer comme payé',
        businessAccount: 'Compte bancaire professionnel',
        personalAccount: 'Compte personnel',
    },
    columns: {
        explanation: 'Choisissez ce que le tableau affiche. Pour déplacer une colonne, faites-la glisser ou appuyez sur Alt et une flèche.',
        reset: 'Revenir aux colonnes habituelles',
        required: 'Toujours affichée',
        avatar: 'Image',
        // Prints position as given, so it must count from 1. Column "Date" at position 2 of 5
        // reads "Date est maintenant la colonne 2 sur 5".
        moved: ({column, position, total}) => `${column} est maintenant la colonne ${position} sur ${total}`,
    },
};
