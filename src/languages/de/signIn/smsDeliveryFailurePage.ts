/*
 * German texts for a phone number that SMS can't reach, including a waiting time built from days,
 * hours and minutes.
 */
import type {TranslationTable} from '../../types';

export const smsDeliveryFailurePage: TranslationTable['smsDeliveryFailurePage'] = {
    smsFailed: ({login}) => `Wir konnten keine SMS an ${login} zustellen und haben den Versand daher vorerst gestoppt.`,
    tryAgain: 'Erneut versuchen',
    // The `{}` default allows a call without an argument, which, like missing `timeData`, gives
    // the general request to wait.
    validationFailed: ({timeData} = {}) => {
        if (!timeData) {
            return 'Bitte warte einen Moment, bevor du es erneut versuchst.';
        }
        const units = [
            [timeData.days, 'Tag', 'Tage'],
            [timeData.hours, 'Stunde', 'Stunden'],
            [timeData.minutes, 'Minute', 'Minuten'],
        ] as const;
        // Zero units drop out, and exactly 1 takes the singular: 1 day, 0 hours, 5 minutes gives
        // "1 Tag und 5 Minuten". The list runs from days to minutes because the parts keep its
        // order.
        const parts = units.flatMap(([value, one, other]) => (value ? [`${value} ${value === 1 ? one : other}`] : []));
        const [first, second, third] = parts;
        const wait = third ? `${first}, ${second}, und ${third}` : parts.join(' und ');
        return `Bitte warten! Du musst ${wait} abwarten, bevor du erneut versuchst, deine Nummer zu bestätigen.`;
    },
};
