import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: '新しいワークスペースに名前を付ける',
    copyName: ({name}) => `${name}（コピー）`,
    currency: ({currency}) => `通貨：${currency}`,
    selectFeatures: 'コピーする機能を選択',
    whichFeatures: '新しいワークスペースにどの機能をコピーしますか？',
    confirmDuplicate: '続けますか？',
    members: ({count}) => ({one: `${count} 人のメンバー`, other: `${count} 人のメンバー`}),
    reportFields: ({count}) => ({one: `${count} 件のレポートフィールド`, other: `${count} 件のレポートフィールド`}),
    categories: ({count}) => ({one: `${count} 件のカテゴリと自動分類ルール`, other: `${count} 件のカテゴリと自動分類ルール`}),
    taxes: ({count}) => ({one: `${count} 件の税金`, other: `${count} 件の税金`}),
    rates: ({count}) => ({one: `${count} 件のレート`, other: `${count} 件のレート`}),
    perDiem: ({count}) => ({one: `${count} 件の日当`, other: `${count} 件の日当`}),
    rules: ({count, rules}) => ({
        one: `ワークスペースルール ${count} 件：${rules}`,
        other: `ワークスペースルール ${count} 件：${rules}`,
    }),
    reimbursementAccount: '精算口座',
    welcomeNote: '新しいワークスペースを使い始めてください',
    delayedSubmission: '提出スケジュール',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `元のワークスペースの ${totalMembers} 人のメンバーと ${newWorkspaceName} を作成して共有しようとしています。`,
    error: '新しいワークスペースの複製中にエラーが発生しました。もう一度お試しください。',
};
