/*
 * Supplies the French page for undelivered SMS and builds the waiting time before another try.
 */
import type {TranslationTable} from '../../types';

export const smsDeliveryFailurePage: TranslationTable['smsDeliveryFailurePage'] = {
    smsFailed: ({login}) => `Nos SMS à ${login} n’ont pas pu être remis, nous avons donc cessé d’en envoyer pour l’instant.`,
    tryAgain: 'Réessayer',
    // The default lets it be called with no argument, which then gives the general sentence
    // without a duration.
    validationFailed: ({timeData} = {}) => {
        if (!timeData) {
            return 'Veuillez patienter un instant avant de réessayer.';
        }
        const units = [
            [timeData.days, 'jour', 'jours'],
            [timeData.hours, 'heure', 'heures'],
            [timeData.minutes, 'minute', 'minutes'],
        ] as const;
        // Units that are zero drop out, and only exactly 1 is singular: 0 days, 1 hour and 30
        // minutes give "1 heure" and "30 minutes".
        const parts = units.flatMap(([value, one, more]) => (value ? [`${value} ${value === 1 ? one : more}`] : []));
        const [first, second, third] = parts;
        // third exists only when all three units are non-zero, giving "2 jours, 1 heure, et 5
        // minutes". Two parts are joined as "1 heure et 30 minutes".
        const wait = third ? `${first}, ${second}, et ${third}` : parts.join(' et ');
        return `Tenez bon ! Vous devez attendre ${wait} avant d’essayer de valider à nouveau votre numéro.`;
    },
};
