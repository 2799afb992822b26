/*
 * Names the charity and describes its teacher programme in Polish.
 */
import type {TranslationTable} from '../../types';

export const goodspire: TranslationTable['goodspire'] = {
    title: 'Goodspire',
    subtitle: 'Nasza organizacja charytatywna. Jej program Classmend wspiera nauczycieli.',
};
