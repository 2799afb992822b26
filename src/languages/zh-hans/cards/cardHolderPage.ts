import type {TranslationTable} from '../../types';

/** Who holds a card, and where it is sent. */
export const cardHolderPage: TranslationTable['cardHolderPage'] = {
    address: '您的家庭住址是？',
    confirm: '这些信息正确吗？',
    enterMagicCode: ({contactMethod}) => `请输入发送到 ${contactMethod} 的验证码以确认您的信息。`,
    shipped: {
        button: '知道了',
        text: '卡片应会在 2-3 个工作日内送达。收到后请激活。',
        title: '您的卡片已寄出！',
    },
    title: '添加收货信息',
};
