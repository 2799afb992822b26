/*
 * Words the next choices for a tracked expense in Japanese: categorize, share with an accountant
 * or submit.
 */
import type {TranslationTable} from '../../types';

export const trackedExpense: TranslationTable['trackedExpense'] = {
    categorize: '分類する',
    share: '会計士と共有する',
    sharedWith: ({login}) => `${login} さんがこのワークスペースチャットに参加し、チャット内の経費を閲覧できるようになります。`,
    submit: '誰かに提出する',
    whoIsYourAccountant: '担当の会計士は誰ですか？',
};
