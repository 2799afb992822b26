/*
 * Supplies the Simplified Chinese texts for a time zone set automatically or by hand.
 */
import type {TranslationTable} from '../../types';

export const timezonePage: TranslationTable['timezonePage'] = {
    automatic: '自动设置',
    automaticText: '跟随此设备的时区。',
    isAutomatic: '您的时区跟随设备。关闭此选项即可自行选择。',
    text: '其他人可以看到您的当地时间。',
    timezone: '时区',
};
