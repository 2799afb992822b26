/*
 * Gives the Simplified Chinese texts for categorising, sharing or submitting a tracked expense.
 */
import type {TranslationTable} from '../../types';

export const trackedExpense: TranslationTable['trackedExpense'] = {
    categorize: '为其分类',
    share: '分享给我的会计',
    sharedWith: ({login}) => `${login} 将加入此工作区聊天，并看到其中的费用。`,
    submit: '提交给他人',
    whoIsYourAccountant: '您的会计是谁？',
};
