/*
 * Holds the German title and subtitle for the Goodspire foundation.
 */
import type {TranslationTable} from '../../types';

export const goodspire: TranslationTable['goodspire'] = {
    title: 'Goodspire',
    subtitle: 'Unsere Stiftung. Ihr Programm Classmend unterstützt Lehrkräfte.',
};
