/*
 * Simplified Chinese text for undeliverable text messages and the wait before retrying.
 */
import type {TranslationTable} from '../../types';

export const smsDeliveryFailurePage: TranslationTable['smsDeliveryFailurePage'] = {
    smsFailed: ({login}) => `我们的短信无法送达 ${login}，因此已暂停发送。`,
    tryAgain: '重试',
    // The default argument allows a call with nothing; without timeData the text asks for a short
    // wait.
    validationFailed: ({timeData} = {}) => {
        if (!timeData) {
            return '请稍候片刻后再试。';
        }
        const {days, hours, minutes} = timeData;
        // Zero units are falsy, so filter removes them.
        const parts = [days && `${days} 天`, hours && `${hours} 小时`, minutes && `${minutes} 分钟`].filter(Boolean);
        // Commas separate the parts except before the last, which follows 和: 1, 2 and 3 give 1 天,
        // 2 小时和3 分钟. A single part stands alone.
        const wait = parts.length > 1 ? `${parts.slice(0, -1).join(', ')}和${parts.at(-1)}` : parts.join('');
        return `请稍等！在再次尝试验证您的号码之前，您需要等待 ${wait}。`;
    },
};
