/*
 * Explains that text messages to a number have stopped and how long to wait before verifying it
 * again.
 */
import type {TranslationTable} from '../../types';

export const smsDeliveryFailurePage: TranslationTable['smsDeliveryFailurePage'] = {
    smsFailed: ({login}) => `${login} にテキストメッセージを配信できなかったため、現在送信を停止しています。`,
    tryAgain: '再試行',
    // The default argument allows a call with nothing; without timeData the text names no
    // duration.
    validationFailed: ({timeData} = {}) => {
        if (!timeData) {
            return 'もう一度お試しになる前に、しばらくお待ちください。';
        }
        // Largest unit first, since the parts are joined in this order. The const assertion keeps
        // each pair a tuple, so value and unit keep separate types below.
        const units = [
            [timeData.days, '日'],
            [timeData.hours, '時間'],
            [timeData.minutes, '分'],
        ] as const;
        // Zero or absent units yield an empty array and vanish: 0 days, 2 hours, 5 minutes gives 2
        // 時間 and 5 分.
        const parts = units.flatMap(([value, unit]) => (value ? [`${value} ${unit}`] : []));
        const [first, second, third] = parts;
        // A third part exists only when all three units are non-zero, as in 1 日, 2 時間, と 5 分. Two
        // parts give 2 時間と 5 分, one stands alone, and none leaves the duration blank.
        const wait = third ? `${first}, ${second}, と ${third}` : parts.join('と ');
        return `少々お待ちください！番号を再度認証するには、${wait}お待ちいただく必要があります。`;
    },
};
