/*
 * Labels for viewing expenses and moving between them. Amounts and dates are inserted as given, so
 * they must arrive formatted for display.
 */
import type {TranslationTable} from '../../types';

export const expenseView: TranslationTable['expenseView'] = {
    converted: ({amount}) => `折算后 ${amount}`,
    deletedExpense: '已删除的费用',
    emptyReport: '此报表还没有费用。',
    fromTo: ({from, to}) => `从 ${from} 到 ${to}`,
    // The count is already an argument, so both forms are finished strings, unlike entries whose
    // other form is a function.
    moreExpenses: ({count}) => ({one: '还有 1 笔费用', other: `还有 ${count} 笔费用`}),
    nextExpense: '下一笔费用',
    nextExpenses: '后面的费用',
    original: ({amount}) => `原始金额 ${amount}`,
    perPerson: ({amount}) => `每人 ${amount}`,
    posted: ({date}) => `${date} 入账`,
    previousExpense: '上一笔费用',
    previousExpenses: '前面的费用',
    report: '报表',
    reversedTransaction: '已撤销的交易',
    taxAmount: '税额',
    yourSplit: ({amount}) => `您分摊 ${amount}`,
};
