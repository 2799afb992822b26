/*
 * Labels for grouping a report's expenses by category or tag, including the group names for
 * expenses that have neither.
 */
import type {TranslationTable} from '../../types';

export const reportLayout: TranslationTable['reportLayout'] = {
    reportLayout: '报表布局',
    groupByLabel: '分组依据：',
    selectGroupByOption: '选择报表费用的分组方式',
    uncategorized: '未分类',
    noTag: '无标签',
    selectGroup: ({groupName}) => `选择 ${groupName} 中的所有报销费用`,
    groupBy: {
        category: '类别',
        tag: '标签',
    },
};
