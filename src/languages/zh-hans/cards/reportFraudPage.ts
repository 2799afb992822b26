/*
 * Supplies the Simplified Chinese texts for reporting fraud on a virtual card, deactivating it and
 * showing its replacement.
 */
import type {TranslationTable} from '../../types';

export const reportFraudPage: TranslationTable['reportFraudPage'] = {
    button: '停用卡片并获取新卡',
    enterMagicCode: ({contactMethod}) => `请输入发送到 ${contactMethod} 的验证码以停用您的卡片。`,
    replacement: {
        button: '显示新卡',
        text: '您的旧卡已永久停用。请记得将新卡号提供给定期向您扣款的商家。',
        title: '您的新卡已准备就绪',
    },
    text: '如果有人获取了您的卡号，我们会立即停用卡片并为您提供一张新卡，您可以马上使用。',
    title: '举报虚拟卡欺诈',
};
