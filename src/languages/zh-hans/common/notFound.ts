/*
 * Texts for a page that is missing or no longer accessible.
 */
import type {TranslationTable} from '../../types';

export const notFound: TranslationTable['notFound'] = {
    goHome: '前往收件箱',
    subtitle: '页面可能已被移动或删除，或者您已无权访问。',
    title: '找不到此页面',
};
