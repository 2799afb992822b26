/*
 * Words the splitting of an expense in Japanese, including what people see while the receipt is
 * still being read.
 */
import type {TranslationTable} from '../../types';

export const splitExpense: TranslationTable['splitExpense'] = {
    add: '分割を追加',
    // place is printed unchanged: 2 gives 分割 2 の金額.
    amountOf: ({place}) => `分割 ${place} の金額`,
    datesExplanation: '経費は1日ごとに均等に分割されます。現在の分割は置き換えられます。',
    edit: ({place}) => `分割 ${place} を編集`,
    makeEven: '均等に分割',
    percentageOf: ({place}) => `分割 ${place} の割合`,
    remove: '分割を削除',
    scanning: '領収書を読み取っています。このまま待つか、詳細を手動で入力してください。',
    scanningForOthers: '領収書を読み取っています。完了すると負担額が表示されます。',
    // An empty or missing merchant leaves the amount alone, without the joining の.
    subtitle: ({amount, merchant}) => (merchant ? `${merchant} の ${amount}` : amount),
    waitingForPayer: '領収書を読み取れませんでした。支払者が詳細を入力すると、負担額が表示されます。',
};
