/*
 * Supplies the Japanese wording for choosing a dark or light theme, or following the device.
 */
import type {TranslationTable} from '../../types';

export const themePage: TranslationTable['themePage'] = {
    chooseTheme: 'テーマを選択するか、デバイスの設定に合わせます。',
    themes: {
        dark: 'ダーク',
        light: 'ライト',
        system: 'デバイスの設定に合わせる',
    },
};
