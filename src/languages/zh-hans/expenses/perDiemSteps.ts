/*
 * Labels for the times, quantities and subrates of a per diem, with the trip length in days.
 */
import type {TranslationTable} from '../../types';

export const perDiemSteps: TranslationTable['perDiemSteps'] = {
    endTime: '结束时间',
    noRates: '没有可选择的每日津贴标准',
    quantity: '数量',
    removeSubrate: '移除子费率',
    startTime: '开始时间',
    tripDays: () => ({one: '行程为期 1 天。', other: (count) => `行程为期 ${count} 天。`}),
};
