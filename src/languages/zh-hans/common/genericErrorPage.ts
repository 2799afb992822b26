/*
 * Texts for the page shown after a failure. The help text comes in pieces, and helpTextMobile
 * reads on into helpTextWeb.
 */
import type {TranslationTable} from '../../types';

export const genericErrorPage: TranslationTable['genericErrorPage'] = {
    title: '哎呀，出错了！',
    body: {
        helpTextMobile: '请关闭并重新打开应用，或切换到',
        helpTextWeb: '网页。',
        helpTextBrowser: '请刷新后重试。',
        helpTextDovetta: '如果问题仍然存在，请联系',
    },
    refresh: '刷新',
};
