/*
 * Words the choice of how a report's expenses are grouped, by category or by tag, in Japanese.
 */
import type {TranslationTable} from '../../types';

export const reportLayout: TranslationTable['reportLayout'] = {
    reportLayout: 'レポートのレイアウト',
    groupByLabel: 'グループ化：',
    selectGroupByOption: 'レポートの経費をグループ化する方法を選択',
    uncategorized: '未分類',
    noTag: 'タグなし',
    // A groupName of 交通費 gives 交通費 のすべての経費を選択.
    selectGroup: ({groupName}) => `${groupName} のすべての経費を選択`,
    groupBy: {
        category: 'カテゴリ',
        tag: 'タグ',
    },
};
