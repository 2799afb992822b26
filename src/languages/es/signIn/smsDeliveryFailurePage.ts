/*
 * Spanish texts for when text messages to a number fail, including how long to wait before trying
 * again.
 */
import type {TranslationTable} from '../../types';

export const smsDeliveryFailurePage: TranslationTable['smsDeliveryFailurePage'] = {
    smsFailed: ({login}) => `No hemos podido entregar mensajes de texto a ${login}, así que hemos dejado de enviarlos por ahora.`,
    tryAgain: 'Reintentar',
    // The default argument lets this be called with nothing at all. That call, like one without
    // timeData, gets the general request to wait a moment.
    validationFailed: ({timeData} = {}) => {
        if (!timeData) {
            return 'Por favor, espera un momento antes de intentarlo de nuevo.';
        }
        // The order of the rows is the order in the sentence, largest unit first. The const
        // assertion keeps them as fixed triples, so the number and the two words keep their own
        // types when taken apart below.
        const units = [
            [timeData.days, 'día', 'días'],
            [timeData.hours, 'hora', 'horas'],
            [timeData.minutes, 'minuto', 'minutos'],
        ] as const;
        // A unit of 0 gives an empty array, which flatMap drops, so it leaves no gap. Days 0,
        // hours 1 and minutes 5 give "1 hora" and "5 minutos"; the singular is used for exactly 1.
        const parts = units.flatMap(([value, one, other]) => (value ? [`${value} ${value === 1 ? one : other}`] : []));
        const [first, second, third] = parts;
        // A third part exists just when no unit was dropped: 1, 2 and 3 give "1 día, 2 horas, y 3
        // minutos". Two parts are joined as "1 hora y 5 minutos", and a single part comes out of
        // join unchanged.
        const wait = third ? `${first}, ${second}, y ${third}` : parts.join(' y ');
        return `¡Un momento! Debes esperar ${wait} antes de intentar validar tu número nuevamente.`;
    },
};
