/*
 * Supplies the Simplified Chinese texts for replacing a card, from the reason and address to the
 * confirmation. Success has two wordings because only the one for a stolen card says that the old
 * card is deactivated.
 */
import type {TranslationTable} from '../../types';

export const reportCardLostOrDamaged: TranslationTable['reportCardLostOrDamaged'] = {
    address: '收货地址',
    cardDamaged: '我的卡片已损坏',
    cardLostOrStolen: '我的卡片丢失或被盗',
    enterMagicCode: ({contactMethod}) => `请输入发送到 ${contactMethod} 的验证码以申请新卡。`,
    error: {
        address: '请添加接收新卡的地址。',
        reason: '请选择原因。',
    },
    reasonTitle: '您为什么需要新卡？',
    success: {
        button: '知道了',
        damaged: '新卡应会在 2-3 个工作日内送达。收到后请激活。',
        stolen: '您的旧卡已停用。新卡应会在 2-3 个工作日内送达。收到后请激活。',
        title: '您的新卡已寄出！',
    },
    title: '报告卡片丢失或损坏',
};
