/*
 * Builds the Brazilian Portuguese texts for undeliverable text messages, including how long to
 * wait before validating the number again.
 */
import type {TranslationTable} from '../../types';

export const smsDeliveryFailurePage: TranslationTable['smsDeliveryFailurePage'] = {
    smsFailed: ({login}) => `Não conseguimos entregar mensagens de texto para ${login}, então paramos de enviá-las por enquanto.`,
    tryAgain: 'Tentar novamente',
    // The default empty object lets this be called without arguments, which leads to the general
    // wording below.
    validationFailed: ({timeData} = {}) => {
        if (!timeData) {
            return 'Por favor, aguarde um momento antes de tentar novamente.';
        }
        const units = [
            [timeData.days, 'dia', 'dias'],
            [timeData.hours, 'hora', 'horas'],
            [timeData.minutes, 'minuto', 'minutos'],
        ] as const;
        // Zero or missing units are dropped, and 1 takes the singular: 0 days, 1 hour and 30
        // minutes become "1 hora" and "30 minutos".
        const parts = units.flatMap(([value, one, many]) => (value ? [`${value} ${value === 1 ? one : many}`] : []));
        const [first, second, third] = parts;
        // Three parts need a comma before the final "e", as in "2 dias, 1 hora e 5 minutos"; two
        // are simply joined by "e".
        const wait = third ? `${first}, ${second} e ${third}` : parts.join(' e ');
        return `Segure firme! Você precisa esperar ${wait} antes de tentar validar seu número novamente.`;
    },
};
