/*
 * Reports in Italian that SMS delivery has stopped, and how long to wait before validating again.
 */
import type {TranslationTable} from '../../types';

export const smsDeliveryFailurePage: TranslationTable['smsDeliveryFailurePage'] = {
    smsFailed: ({login}) => `Non siamo riusciti a consegnare SMS a ${login}, quindi per ora abbiamo smesso di inviarli.`,
    tryAgain: 'Riprova',
    // Both defaults matter: without an argument or timeData, the text names no duration.
    validationFailed: ({timeData} = {}) => {
        if (!timeData) {
            return 'Attendi un momento prima di riprovare.';
        }
        const units = [
            [timeData.days, 'giorno', 'giorni'],
            [timeData.hours, 'ora', 'ore'],
            [timeData.minutes, 'minuto', 'minuti'],
        ] as const;
        // Zero units drop out: 0 days, 1 hour and 5 minutes give "1 ora e 5 minuti".
        const parts = units.flatMap(([value, one, other]) => (value ? [`${value} ${value === 1 ? one : other}`] : []));
        const [first, second, third] = parts;
        const wait = third ? `${first}, ${second}, e ${third}` : parts.join(' e ');
        return `Tieniti forte! Devi aspettare ${wait} prima di provare a convalidare di nuovo il tuo numero.`;
    },
};
