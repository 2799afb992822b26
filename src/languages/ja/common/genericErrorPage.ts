/*
 * Supplies the Japanese wording of the general error page, with help text kept in separate pieces
 * for mobile, web and browser.
 */
import type {TranslationTable} from '../../types';

export const genericErrorPage: TranslationTable['genericErrorPage'] = {
    title: '問題が発生しました！',
    body: {
        helpTextMobile: 'アプリを閉じて開き直すか、次に切り替えてください：',
        helpTextWeb: 'Web 版',
        helpTextBrowser: 'ページを更新して、もう一度お試しください。',
        helpTextDovetta: '問題が解決しない場合のお問い合わせ先：',
    },
    refresh: '更新',
};
