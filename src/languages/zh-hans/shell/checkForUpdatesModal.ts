/*
 * Simplified Chinese text for the three outcomes of an update check: available, not available and
 * failed.
 */
import type {TranslationTable} from '../../types';

export const checkForUpdatesModal: TranslationTable['checkForUpdatesModal'] = {
    available: {
        title: '有可用更新',
        // A silent update drops the second sentence, which promises a notice.
        message: ({isSilentUpdating}) => `新版本将很快可用。${isSilentUpdating ? '' : '我们准备好更新时会通知您。'}`,
        soundsGood: '好的',
    },
    notAvailable: {
        title: '没有可用更新',
        message: '现在没有可用的更新。请稍后再来查看！',
        okay: '好',
    },
    error: {
        title: '更新检查失败',
        message: '我们无法检查更新。请稍后再试。',
    },
};
