/*
 * Supplies the Simplified Chinese texts for activating a card by its last four digits and then
 * showing its PIN once.
 */
import type {TranslationTable} from '../../types';

export const activateCardPage: TranslationTable['activateCardPage'] = {
    activate: '激活',
    error: {
        thatDidNotMatch: '与您卡号的后四位不符。请重试。',
    },
    gotIt: '知道了',
    lastFour: '您卡号的后四位',
    pinText: '使用此卡付款时需要该 PIN 码。它只显示一次，请务必记住。',
    pinTitle: '您的 PIN 码',
    pleaseEnterLastFour: '请输入您卡号的后四位。卡号印在卡片背面。',
    title: '激活卡片',
};
