/*
 * Supplies the Japanese title and description of the Goodspire charity section.
 */
import type {TranslationTable} from '../../types';

export const goodspire: TranslationTable['goodspire'] = {
    title: 'Goodspire',
    subtitle: '当社の慈善団体です。プログラム「Classmend」で教師を支援しています。',
};
