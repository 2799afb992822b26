/*
 * Says the desktop app is discontinued and points to browser or phone.
 */
import type {TranslationTable} from '../../types';

export const desktopAppRetiredPage: TranslationTable['desktopAppRetiredPage'] = {
    title: 'デスクトップアプリの提供は終了しました',
    body: 'Ledgerra のデスクトップアプリは提供を終了しました。ブラウザまたはスマートフォンでご利用ください。',
    goToWeb: 'Web 版へ移動',
};
