/*
 * Gives the Chinese texts shown while submitted information is reviewed.
 */
import type {TranslationTable} from '../../types';

export const finishStep: TranslationTable['finishStep'] = {
    chat: '与 Dovetta 聊天',
    reviewing: '我们正在审核您的信息',
    reviewingDescription: '大约需要一个工作日。银行账户准备就绪或缺少信息时，我们会通知您。',
};
