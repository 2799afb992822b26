/*
 * Supplies the Simplified Chinese texts for viewing attachments. The password prompt is cut into
 * three pieces that form one sentence around the link, so they must be edited together.
 */
import type {TranslationTable} from '../../types';

export const attachmentView: TranslationTable['attachmentView'] = {
    pdfPasswordForm: {
        title: '受密码保护的 PDF',
        infoText: '此 PDF 受密码保护。',
        beforeLinkText: '请',
        linkText: '输入密码',
        afterLinkText: '以查看。',
    },
    failedToLoad: '无法显示此文件。',
    notFound: '它可能已被删除，或者您没有访问权限。',
    notFoundTitle: '找不到此内容',
    passwordIncorrect: '密码不正确。请重试。',
    position: ({page, total}) => `第 ${page} 页，共 ${total} 页`,
    tryAgain: '重试',
    unknownFilename: '未知文件名',
};
