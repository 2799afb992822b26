/*
 * Labels the times, quantities and subrates of a per diem expense.
 */
import type {TranslationTable} from '../../types';

export const perDiemSteps: TranslationTable['perDiemSteps'] = {
    endTime: 'Hora de término',
    noRates: 'Nenhum valor de diária para escolher',
    quantity: 'Quantidade',
    removeSubrate: 'Remover subtarifa',
    startTime: 'Hora de início',
    // Both forms print the count, giving "1 dia" or "3 dias".
    tripDays: () => ({one: (count) => `A viagem dura ${count} dia.`, other: (count) => `A viagem dura ${count} dias.`}),
};
