/*
 * Holds the Brazilian Portuguese texts of the prompt asking whether the user likes the app, with
 * positive, negative and postponing answers.
 */
import type {TranslationTable} from '../../types';

export const appReviewModal: TranslationTable['appReviewModal'] = {
    title: 'Você está gostando do Ledgerra?',
    description: 'Conte o que você acha. Isso nos ajuda a melhorar o app para você.',
    positive: 'Sim, estou gostando',
    negative: 'Na verdade, não',
    skip: 'Pergunte mais tarde',
};
