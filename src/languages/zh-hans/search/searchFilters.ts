/*
 * Simplified Chinese text for the search filters. Amounts and dates share the comparison keys gt,
 * gte, lt and lte but need different wording, so the two groups cannot be merged.
 */
import type {TranslationTable} from '../../types';

export const searchFilters: TranslationTable['searchFilters'] = {
    amounts: {
        // For 100 the four amount texts read 大于 100, 至少 100, 小于 100 and 最多 100; gte and lte
        // include the bound.
        gt: ({value}) => `大于 ${value}`,
        gte: ({value}) => `至少 ${value}`,
        lt: ({value}) => `小于 ${value}`,
        lte: ({value}) => `最多 ${value}`,
    },
    cards: {
        closed: '已关闭的卡片',
        feeds: '卡片数据源',
        single: '单张卡片',
    },
    columns: '列',
    dates: {
        // Dates speak of later and earlier; gte and lte put the value first and add 或, keeping the
        // day itself included.
        gt: ({value}) => `晚于 ${value}`,
        gte: ({value}) => `${value} 或之后`,
        lt: ({value}) => `早于 ${value}`,
        lte: ({value}) => `${value} 或之前`,
    },
    expenseType: '费用类型',
    exporter: '导出人',
    general: '常规',
    is: {
        pinned: '已置顶',
        read: '已读',
        unread: '未读',
    },
    modifiers: {
        After: '晚于',
        Before: '早于',
        EqualTo: '等于',
        GreaterThan: '大于',
        LessThan: '小于',
        On: '当天',
    },
    noReportFields: '您的工作区都没有报表字段。',
    not: ({value}) => `非 ${value}`,
    payer: '付款人',
    period: '时间段',
    presets: {
        lastMonth: '上个月',
        lastStatement: '上期账单',
        never: '从不',
        thisMonth: '本月',
    },
    removeTyped: ({value}) => `移除：${value}`,
    saveSearch: '保存搜索',
    saved: ({name}) => `已保存为“${name}”`,
    viewResults: '查看结果',
    // Number goes in full-width brackets: 3 gives 筛选条件（3）.
    withCount: ({number}) => `筛选条件（${number}）`,
    withdrawalType: {
        card: 'Ledgerra Card',
        reimbursement: '报销',
    },
};
