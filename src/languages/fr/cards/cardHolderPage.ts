/*
 * Supplies the French wording for asking and confirming a card holder's address, up to the notice
 * that the card is on its way.
 */
import type {TranslationTable} from '../../types';

/** Who holds a card, and where it is sent. */
export const cardHolderPage: TranslationTable['cardHolderPage'] = {
    address: 'Quelle est l’adresse de votre domicile ?',
    confirm: 'Est-ce exact ?',
    // contactMethod is where the code was sent, inserted unchanged.
    enterMagicCode: ({contactMethod}) => `Saisissez le code magique envoyé à ${contactMethod} pour confirmer vos informations.`,
    shipped: {
        button: 'Compris',
        text: 'Elle devrait arriver d’ici 2 à 3 jours ouvrés. Activez-la quand vous l’aurez en main.',
        title: 'Votre carte est en route !',
    },
    title: 'Ajouter l’adresse de livraison',
};
