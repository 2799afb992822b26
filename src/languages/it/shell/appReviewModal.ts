/*
 * Asks in Italian whether the person likes the app, with a positive, a negative and a postponing
 * answer.
 */
import type {TranslationTable} from '../../types';

export const appReviewModal: TranslationTable['appReviewModal'] = {
    title: 'Ti piace Ledgerra?',
    description: "Dicci che cosa ne pensi. Ci aiuta a migliorare l'app per te.",
    positive: 'Sì, mi piace',
    negative: 'Non molto',
    skip: 'Chiedimelo più tardi',
};
