/*
 * Covers the three outcomes of saving a file: success, a general failure and missing storage
 * permission. Success has a separate message for QR codes.
 */
import type {TranslationTable} from '../../types';

export const fileDownload: TranslationTable['fileDownload'] = {
    success: {
        title: '已下载！',
        message: '附件下载成功！',
        qrMessage: '请在照片或下载文件夹中查看您的二维码副本。小贴士：将它添加到演示文稿中，观众扫一扫即可直接与您联系。',
    },
    generalError: {
        title: '附件错误',
        message: '附件无法下载',
    },
    permissionError: {
        title: '存储权限',
        message: 'Ledgerra 在没有存储访问权限的情况下无法保存附件。点击“设置”来更新权限。',
    },
};
