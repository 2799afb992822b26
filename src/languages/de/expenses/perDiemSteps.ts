/*
 * Holds the German texts for entering a per diem: times, quantities and trip length.
 */
import type {TranslationTable} from '../../types';

export const perDiemSteps: TranslationTable['perDiemSteps'] = {
    endTime: 'Endzeit',
    noRates: 'Keine Tagespauschalen zur Auswahl',
    quantity: 'Anzahl',
    removeSubrate: 'Teilpauschale entfernen',
    startTime: 'Startzeit',
    // A count of 3 gives 'Die Reise dauert 3 Tage.'
    tripDays: () => ({one: 'Die Reise dauert 1 Tag.', other: (count) => `Die Reise dauert ${count} Tage.`}),
};
