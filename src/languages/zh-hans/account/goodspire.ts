/*
 * Simplified Chinese name and description of the charity Goodspire.
 */
import type {TranslationTable} from '../../types';

export const goodspire: TranslationTable['goodspire'] = {
    title: 'Goodspire',
    subtitle: '我们的慈善机构。其 Classmend 项目为老师提供支持。',
};
