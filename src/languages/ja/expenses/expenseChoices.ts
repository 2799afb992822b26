/*
 * Supplies the Japanese wording for expense pickers, mainly the empty states when there are no
 * categories, tags or workspaces to choose.
 */
import type {TranslationTable} from '../../types';

export const expenseChoices: TranslationTable['expenseChoices'] = {
    askAdmin: 'ワークスペースの管理者が追加できます。',
    defaultWorkspace: 'デフォルトのワークスペースを選択',
    noCategories: '選択できるカテゴリがありません',
    noTags: '選択できるタグがありません',
    noWorkspaces: '選択できるワークスペースがありません',
    noWorkspacesSubtitle: 'カテゴリを使うにはワークスペースが必要です。作成するか、招待を依頼してください。',
    taxAmount: '税額',
};
