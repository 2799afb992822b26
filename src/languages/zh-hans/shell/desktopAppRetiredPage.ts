/*
 * Simplified Chinese text sending desktop app users to the web or phone.
 */
import type {TranslationTable} from '../../types';

export const desktopAppRetiredPage: TranslationTable['desktopAppRetiredPage'] = {
    title: '桌面应用已停用',
    body: 'Ledgerra 不再提供桌面应用。请在浏览器或手机上使用。',
    goToWeb: '前往网页版',
};
