/*
 * Supplies the Japanese texts for viewing attachments, including load errors and
 * password-protected PDFs. The three link pieces of the password form read as one sentence, so
 * they must be changed together.
 */
import type {TranslationTable} from '../../types';

export const attachmentView: TranslationTable['attachmentView'] = {
    pdfPasswordForm: {
        title: 'パスワードで保護された PDF',
        infoText: 'この PDF はパスワードで保護されています。',
        beforeLinkText: '表示するには',
        linkText: 'パスワードを入力',
        afterLinkText: 'してください。',
    },
    failedToLoad: 'このファイルを表示できません。',
    notFound: '削除されたか、アクセス権がない可能性があります。',
    notFoundTitle: 'ここにはありません',
    passwordIncorrect: 'パスワードが正しくありません。もう一度お試しください。',
    // Page 2 of 5 gives 2/5.
    position: ({page, total}) => `${page}/${total}`,
    tryAgain: '再試行',
    unknownFilename: '不明なファイル名',
};
