/*
 * Supplies the French wording for replacing a lost, stolen or damaged card: the reason, the
 * address, a code to confirm and the result.
 */
import type {TranslationTable} from '../../types';

/**
 * The success text depends on the reason. stolen also says that the old card is deactivated, while
 * damaged speaks just of the delivery.
 */
export const reportCardLostOrDamaged: TranslationTable['reportCardLostOrDamaged'] = {
    address: 'Adresse de livraison',
    cardDamaged: 'Ma carte est endommagée',
    cardLostOrStolen: 'Ma carte a été perdue ou volée',
    // The same code prompt as for other card steps, but ending with what the code confirms here,
    // the order of a new card.
    enterMagicCode: ({contactMethod}) => `Saisissez le code magique envoyé à ${contactMethod} pour commander une nouvelle carte.`,
    error: {
        address: 'Ajoutez l’adresse à laquelle nous enverrons votre nouvelle carte.',
        reason: 'Veuillez choisir un motif.',
    },
    reasonTitle: 'Pourquoi avez-vous besoin d’une nouvelle carte ?',
    success: {
        button: 'Compris',
        damaged: 'Elle devrait arriver d’ici 2 à 3 jours ouvrés. Activez-la quand vous l’aurez en main.',
        stolen: 'Votre ancienne carte est désactivée. La nouvelle devrait arriver d’ici 2 à 3 jours ouvrés. Activez-la quand vous l’aurez en main.',
        title: 'Votre nouvelle carte est en route !',
    },
    title: 'Signaler une carte perdue ou endommagée',
};
