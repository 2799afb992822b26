/*
 * Holds the Spanish texts for per diem trips, checked by the compiler against the matching entry
 * of TranslationTable.
 */
import type {TranslationTable} from '../../types';

export const perDiemSteps: TranslationTable['perDiemSteps'] = {
    endTime: 'Hora de fin',
    noRates: 'No hay tasas de per diem para elegir',
    quantity: 'Cantidad',
    removeSubrate: 'Quitar subtasa',
    startTime: 'Hora de inicio',
    // Returns both plural forms; only other receives the count, so 3 gives "El viaje dura 3 días."
    tripDays: () => ({one: 'El viaje dura 1 día.', other: (count) => `El viaje dura ${count} días.`}),
};
