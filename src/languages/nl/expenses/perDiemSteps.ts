/*
 * Dutch texts for the times, rates and length of a trip with a daily allowance.
 */
import type {TranslationTable} from '../../types';

export const perDiemSteps: TranslationTable['perDiemSteps'] = {
    endTime: 'Eindtijd',
    noRates: 'Geen dagvergoedingstarieven om uit te kiezen',
    quantity: 'Aantal',
    removeSubrate: 'Subtarief verwijderen',
    startTime: 'Begintijd',
    // Hands back both plural forms without choosing; other(3) gives "De reis duurt 3 dagen."
    tripDays: () => ({one: 'De reis duurt 1 dag.', other: (count: number) => `De reis duurt ${count} dagen.`}),
};
