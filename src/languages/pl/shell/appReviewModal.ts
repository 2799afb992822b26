/*
 * Supplies the Polish text of the prompt asking whether the user likes the app, with positive,
 * negative and ask-later answers.
 */
import type {TranslationTable} from '../../types';

export const appReviewModal: TranslationTable['appReviewModal'] = {
    title: 'Podoba Ci się Ledgerra?',
    description: 'Powiedz nam, co myślisz. Pomoże nam to ulepszać aplikację dla Ciebie.',
    positive: 'Tak, podoba mi się',
    negative: 'Niezbyt',
    skip: 'Zapytaj później',
};
