/*
 * Supplies the Japanese wording for the time zone setting, including how to leave automatic mode
 * before choosing by hand.
 */
import type {TranslationTable} from '../../types';

export const timezonePage: TranslationTable['timezonePage'] = {
    automatic: '自動で設定',
    automaticText: 'このデバイスのタイムゾーンに合わせます。',
    isAutomatic: 'タイムゾーンはデバイスに合わせて設定されています。手動で選ぶには、自動設定をオフにしてください。',
    text: 'あなたの現地時間がほかの人に表示されます。',
    timezone: 'タイムゾーン',
};
