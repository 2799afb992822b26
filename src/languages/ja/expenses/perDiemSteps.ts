/*
 * Labels the times, quantity and subrates of a per diem trip in Japanese.
 */
import type {TranslationTable} from '../../types';

export const perDiemSteps: TranslationTable['perDiemSteps'] = {
    endTime: '終了時刻',
    noRates: '選択できる日当レートがありません',
    quantity: '数量',
    removeSubrate: 'サブレートを削除',
    startTime: '開始時刻',
    // A count of 3 gives 出張は3日間です。 through other, while one is fixed text.
    tripDays: () => ({one: '出張は1日間です。', other: (count: number) => `出張は${count}日間です。`}),
};
