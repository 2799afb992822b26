/*
 * Supplies the Dutch title and subtitle that introduce the charity.
 */
import type {TranslationTable} from '../../types';

export const goodspire: TranslationTable['goodspire'] = {
    title: 'Goodspire',
    subtitle: 'Ons goede doel. Het programma Classmend steunt leraren.',
};
