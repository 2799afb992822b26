/*
 * Simplified Chinese confirmations that an unlink message was sent or succeeded.
 */
import type {TranslationTable} from '../../types';

export const unlinkLoginForm: TranslationTable['unlinkLoginForm'] = {
    linkSent: '链接已发送！',
    successfullyUnlinkedLogin: '已成功取消关联次要登录名！',
};
