/*
 * Labels the search filters in Japanese and turns chosen values into short phrases. The functions
 * print their value as passed, so amounts and dates must arrive already formatted. Amounts and
 * dates have separate comparison wording, since Japanese uses different words for "more" and
 * "later".
 */
import type {TranslationTable} from '../../types';

export const searchFilters: TranslationTable['searchFilters'] = {
    amounts: {
        // 超 leaves the limit itself out: 100 超 does not cover 100.
        gt: ({value}) => `${value} 超`,
        // 以上 includes the limit, so 100 以上 does cover 100.
        gte: ({value}) => `${value} 以上`,
        lt: ({value}) => `${value} 未満`,
        lte: ({value}) => `${value} 以下`,
    },
    cards: {
        closed: '解約済みのカード',
        feeds: 'カードフィード',
        single: '個別のカード',
    },
    columns: '列',
    dates: {
        // より後 leaves the given day out, whereas 以降 includes it.
        gt: ({value}) => `${value} より後`,
        gte: ({value}) => `${value} 以降`,
        lt: ({value}) => `${value} より前`,
        // 以前 includes the given day, whereas より前 stops before it.
        lte: ({value}) => `${value} 以前`,
    },
    expenseType: '経費の種類',
    exporter: 'エクスポート担当者',
    general: '一般',
    is: {
        pinned: 'ピン留め済み',
        read: '既読',
        unread: '未読',
    },
    modifiers: {
        After: 'より後',
        Before: 'より前',
        EqualTo: '等しい',
        GreaterThan: 'より大きい',
        LessThan: 'より小さい',
        On: '当日',
    },
    noReportFields: 'レポートフィールドのあるワークスペースはありません。',
    not: ({value}) => `${value} 以外`,
    payer: '支払者',
    period: '期間',
    presets: {
        lastMonth: '先月',
        lastStatement: '前回の明細',
        never: 'なし',
        thisMonth: '今月',
    },
    removeTyped: ({value}) => `削除：${value}`,
    saveSearch: '検索を保存',
    saved: ({name}) => `「${name}」として保存しました`,
    viewResults: '結果を表示',
    withCount: ({number}) => `フィルター（${number}）`,
    withdrawalType: {
        card: 'Ledgerra Card',
        reimbursement: '精算',
    },
};
