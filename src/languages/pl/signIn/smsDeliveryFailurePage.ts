/*
 * Supplies the Polish text shown when SMS messages to a number could not be delivered, including
 * how long to wait before trying again.
 */
import type {TranslationTable} from '../../types';

export const smsDeliveryFailurePage: TranslationTable['smsDeliveryFailurePage'] = {
    smsFailed: ({login}) => `Nie udało się dostarczyć SMS-ów na numer ${login}, więc na razie przestaliśmy je wysyłać.`,
    tryAgain: 'Spróbuj ponownie',
    // The default empty object lets this be called with no argument at all.
    validationFailed: ({timeData} = {}) => {
        // Without timing data the message falls back to a wait of unspecified length.
        if (!timeData) {
            return 'Odczekaj chwilę przed ponowną próbą.';
        }
        // Each row holds a value, its singular and its plural, ordered from the largest unit to
        // the smallest, which is the order they are read in.
        const units = [
            [timeData.days, 'dzień', 'dni'],
            [timeData.hours, 'godzina', 'godziny'],
            [timeData.minutes, 'Minuta', 'minuty'],
        ] as const;
        // Zero or absent units yield an empty array, which flatMap removes: 1 day, 2 hours, 0
        // minutes leaves "1 dzień" and "2 godziny".
        const parts = units.flatMap(([value, one, other]) => (value ? [`${value} ${value === 1 ? one : other}`] : []));
        const [first, second, third] = parts;
        // A third part exists only if no unit was dropped, and then a comma separates the first
        // two. Otherwise joining is enough: the example above gives "1 dzień i 2 godziny", and a
        // single part stays as it is.
        const wait = third ? `${first}, ${second} i ${third}` : parts.join(' i ');
        return `Trzymaj się! Musisz poczekać ${wait}, zanim ponownie spróbujesz zweryfikować swój numer.`;
    },
};
