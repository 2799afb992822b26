/*
 * Offers the Polish labels for entering a per diem's times, rates and quantities.
 */
import type {TranslationTable} from '../../types';

export const perDiemSteps: TranslationTable['perDiemSteps'] = {
    endTime: 'Godzina zakończenia',
    noRates: 'Brak stawek diet do wyboru',
    quantity: 'Ilość',
    removeSubrate: 'Usuń stawkę składową',
    startTime: 'Godzina rozpoczęcia',
    // Whole numbers above one share "dni", in 2 as in 5, so no many form is needed.
    tripDays: () => ({one: 'Podróż trwa 1 dzień.', other: (count) => `Podróż trwa ${count} dni.`}),
};
