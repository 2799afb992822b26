/*
 * Simplified Chinese text telling the user a connection succeeded and the window can be closed.
 */
import type {TranslationTable} from '../../types';

export const connectionCompletePage: TranslationTable['connectionCompletePage'] = {
    title: '连接成功',
    supportingText: '您可以关闭此窗口并返回 Ledgerra 应用。',
};
