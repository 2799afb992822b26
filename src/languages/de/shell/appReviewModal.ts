/*
 * Asks in German whether the user likes the app, with a yes, a no and a later answer.
 */
import type {TranslationTable} from '../../types';

export const appReviewModal: TranslationTable['appReviewModal'] = {
    title: 'Gefällt dir Ledgerra?',
    description: 'Sag uns, was du denkst. Das hilft uns, die App für dich besser zu machen.',
    positive: 'Ja, gefällt mir',
    negative: 'Nicht wirklich',
    skip: 'Später fragen',
};
