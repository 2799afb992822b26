/*
 * Supplies the Japanese labels for the preferences page, covering sounds, news mail, notifications
 * and theme.
 */
import type {TranslationTable} from '../../types';

export const preferencesPage: TranslationTable['preferencesPage'] = {
    appSection: 'アプリの環境設定',
    appSectionSubtitle: 'アプリの見た目や言語をお好みに合わせられます。',
    muteSounds: 'サウンドをミュート',
    newsletter: '製品ニュースをメールで受け取る',
    notifications: '通知',
    theme: 'テーマ',
};
