/*
 * Supplies the Japanese labels for viewing an expense or report, with short functions that prefix
 * amounts and dates.
 */
import type {TranslationTable} from '../../types';

export const expenseView: TranslationTable['expenseView'] = {
    converted: ({amount}) => `換算後 ${amount}`,
    deletedExpense: '削除された経費',
    emptyReport: 'このレポートにはまだ経費がありません。',
    fromTo: ({from, to}) => `${from} から ${to} へ`,
    // The count is already written into the other form, so that form is a string rather than a
    // function as in fixErrors.
    moreExpenses: ({count}) => ({one: 'ほか1件の経費', other: `ほか${count}件の経費`}),
    nextExpense: '次の経費',
    nextExpenses: '次の経費',
    original: ({amount}) => `元の金額 ${amount}`,
    perPerson: ({amount}) => `1人あたり ${amount}`,
    posted: ({date}) => `計上日 ${date}`,
    previousExpense: '前の経費',
    previousExpenses: '前の経費',
    report: 'レポート',
    reversedTransaction: '取り消された取引',
    taxAmount: '税額',
    yourSplit: ({amount}) => `あなたの分割額 ${amount}`,
};
