/*
 * Simplified Chinese text asking whether the user likes the app, with positive, negative and
 * postponing answers.
 */
import type {TranslationTable} from '../../types';

export const appReviewModal: TranslationTable['appReviewModal'] = {
    title: '您喜欢 Ledgerra 吗？',
    description: '告诉我们您的想法，帮助我们为您改进应用。',
    positive: '是的，我喜欢',
    negative: '不太喜欢',
    skip: '稍后再问',
};
