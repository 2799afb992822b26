/*
 * Supplies the French wording for activating a card with its last four digits and then showing its
 * PIN.
 */
import type {TranslationTable} from '../../types';

/**
 * pinText warns that the PIN appears just once, so it belongs beside the PIN itself.
 */
export const activateCardPage: TranslationTable['activateCardPage'] = {
    activate: 'Activer',
    error: {
        thatDidNotMatch: 'Cela ne correspond pas aux 4 derniers chiffres de votre carte. Veuillez réessayer.',
    },
    gotIt: 'Compris',
    lastFour: '4 derniers chiffres de votre carte',
    pinText: 'Vous avez besoin de ce code PIN pour payer avec votre carte. Il ne s’affiche qu’une seule fois : mémorisez-le bien.',
    pinTitle: 'Votre code PIN',
    pleaseEnterLastFour: 'Saisissez les 4 derniers chiffres du numéro de votre carte. Il figure au dos de la carte.',
    title: 'Activer la carte',
};
