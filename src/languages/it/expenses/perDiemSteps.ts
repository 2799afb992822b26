/*
 * Italian wording for per diem entry, checked by the compiler against the perDiemSteps part of the
 * shared table.
 */
import type {TranslationTable} from '../../types';

export const perDiemSteps: TranslationTable['perDiemSteps'] = {
    endTime: 'Ora di fine',
    noRates: 'Nessuna tariffa di diaria da scegliere',
    quantity: 'Quantità',
    removeSubrate: 'Rimuovi tariffa secondaria',
    startTime: 'Ora di inizio',
    // Returns both plural forms; a count of 3 passed to other gives "Il viaggio dura 3 giorni."
    tripDays: () => ({one: 'Il viaggio dura 1 giorno.', other: (count) => `Il viaggio dura ${count} giorni.`}),
};
