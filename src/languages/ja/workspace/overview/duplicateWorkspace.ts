import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: '新しいワークスペースに名前を付ける',
    copyName: ({name}) => `${name}（コピー）`,
    selectFeatures: 'コピーする機能を選択',
    whichFeatures: '新しいワークスペースにどの機能をコピーしますか？',
    confirmDuplicate: '続けますか？',
    categories: '件のカテゴリと自動分類ルール',
    reimbursementAccount: '精算口座',
    welcomeNote: '新しいワークスペースを使い始めてください',
    delayedSubmission: '提出スケジュール',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `元のワークスペースの ${totalMembers} 人のメンバーと ${newWorkspaceName} を作成して共有しようとしています。`,
    error: '新しいワークスペースの複製中にエラーが発生しました。もう一度お試しください。',
};
