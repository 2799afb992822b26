/*
 * French labels for per diem times, rates and quantities. Trip length has separate singular and
 * plural forms, both taking the count.
 */
import type {TranslationTable} from '../../types';

export const perDiemSteps: TranslationTable['perDiemSteps'] = {
    endTime: 'Heure de fin',
    noRates: 'Aucun taux d’indemnité journalière à choisir',
    quantity: 'Quantité',
    removeSubrate: 'Retirer le sous-taux',
    startTime: 'Heure de début',
    tripDays: () => ({one: (count) => `Le voyage dure ${count} jour.`, other: (count) => `Le voyage dure ${count} jours.`}),
};
