/**
 * Tells people that text messages can't reach them and how long to wait before trying again.
 */
type TimeData = {days?: number; hours?: number; minutes?: number};

export const smsDeliveryFailurePage = {
    smsFailed: ({login}: {login: string}) => `We couldn't deliver text messages to ${login}, so we've stopped sending them for now.`,
    tryAgain: 'Try again',
    // Can be called with no argument at all; without timeData the text names no duration.
    validationFailed: ({timeData}: {timeData?: TimeData | null} = {}) => {
        if (!timeData) {
            return 'Please wait a moment before trying again.';
        }
        // Largest unit first, as the parts are joined in this order.
        const units = [
            [timeData.days, 'day'],
            [timeData.hours, 'hour'],
            [timeData.minutes, 'minute'],
        ] as const;
        // Units that are zero or absent drop out, and 1 stays singular.
        const parts = units.flatMap(([value, unit]) => (value ? [`${value} ${unit}${value === 1 ? '' : 's'}`] : []));
        const [first, second, third] = parts;
        // 1 day, 2 hours and 3 minutes give "1 day, 2 hours, and 3 minutes"; two parts are joined
        // by "and" without a comma.
        const wait = third ? `${first}, ${second}, and ${third}` : parts.join(' and ');
        return `Hold tight! You need to wait ${wait} before trying to validate your number again.`;
    },
};
