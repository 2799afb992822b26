import type {TranslationTable} from '../../../types';

export const inviteMessage: TranslationTable['workspace']['inviteMessage'] = {
    joinRequest: ({user, workspaceName}) => `${user} さんが ${workspaceName} への参加を申請しました`,
    title: '招待',
    invited: () => ({one: '招待する人', other: (count: number) => `${count}人`}),
    /** Begins the message that each of them gets. */
    heading: ({inviterName, workspaceName}) => `${inviterName} さんがあなたを ${workspaceName} に招待しました`,
    message: 'メッセージ',
    messageHint: '招待された人それぞれの経費チャットに表示されます。',
    send: '招待を送信',
    nobody: '選択されている人がいません',
    nobodyDescription: '戻って、招待する人を選択してください。',
    chooseSomebody: '招待する人を選択',
};
