/*
 * Simplified Chinese text for a failed data load, with a retry label.
 */
import type {TranslationTable} from '../../types';

export const openAppFailureModal: TranslationTable['openAppFailureModal'] = {
    title: '无法加载您的数据',
    subtitle: '您的更改已保留在此设备上。请检查网络连接后重试。',
    refreshAndTryAgain: '刷新并重试',
};
