/*
 * Dutch texts for a phone number that text messages could not reach, including how long to wait
 * before validating it again.
 */
import type {TranslationTable} from '../../types';

export const smsDeliveryFailurePage: TranslationTable['smsDeliveryFailurePage'] = {
    smsFailed: ({login}) => `We konden geen sms-berichten afleveren bij ${login}, dus we versturen ze voorlopig niet meer.`,
    tryAgain: 'Opnieuw proberen',
    // The default lets callers leave out the argument. Without timeData the user gets a general
    // request to wait, since no duration can be given.
    validationFailed: ({timeData} = {}) => {
        if (!timeData) {
            return 'Wacht even voordat je het opnieuw probeert.';
        }
        const units = [
            [timeData.days, 'dag', 'dagen'],
            [timeData.hours, 'uur', 'uren'],
            [timeData.minutes, 'minuut', 'minuten'],
        ] as const;
        // Units that are zero drop out and a value of 1 takes the singular: 0 days, 1 hour and 5
        // minutes leave "1 uur" and "5 minuten".
        const parts = units.flatMap(([value, one, other]) => (value ? [`${value} ${value === 1 ? one : other}`] : []));
        const [first, second, third] = parts;
        // Three parts need a comma, as in "1 dag, 2 uren en 3 minuten". Two are joined by "en",
        // and a single part stays as it is.
        const wait = third ? `${first}, ${second} en ${third}` : parts.join(' en ');
        return `Blijf even geduldig! Je moet ${wait} wachten voordat je je nummer opnieuw probeert te valideren.`;
    },
};
