/*
 * Supplies the French question on whether the user likes the app, with two answers and a way to
 * postpone.
 */
import type {TranslationTable} from '../../types';

export const appReviewModal: TranslationTable['appReviewModal'] = {
    title: 'Ledgerra vous plaît ?',
    description: 'Dites-nous ce que vous en pensez. Cela nous aide à améliorer l’application pour vous.',
    positive: 'Oui, j’aime bien',
    negative: 'Pas vraiment',
    skip: 'Me demander plus tard',
};
