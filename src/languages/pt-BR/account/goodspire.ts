/*
 * Brazilian Portuguese title and one-line description of a charity.
 */
import type {TranslationTable} from '../../types';

export const goodspire: TranslationTable['goodspire'] = {
    title: 'Goodspire',
    subtitle: 'Nossa organização beneficente. O programa Classmend apoia professores.',
};
