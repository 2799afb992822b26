/*
 * Supplies the Simplified Chinese theme names, including the one that follows the device.
 */
import type {TranslationTable} from '../../types';

export const themePage: TranslationTable['themePage'] = {
    chooseTheme: '选择主题，或由您的设备决定。',
    themes: {
        dark: '深色',
        light: '浅色',
        system: '跟随设备设置',
    },
};
