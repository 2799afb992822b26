/*
 * Supplies the Japanese texts shown around chat messages: pending states, answers to prompts,
 * receipt errors and reactions. Entries with a name, emoji or count are functions that build the
 * sentence.
 */
import type {TranslationTable} from '../../types';

export const chatRows: TranslationTable['chatRows'] = {
    edited: '編集済み',
    waitingToBeSent: '送信待ち',
    waitingToBeDeleted: '削除待ち',
    openProfile: (name) => `${name} さんのプロフィール`,
    answers: {
        invite: '招待する',
        inviteToChat: 'チャットにのみ招待',
        inviteToSubmit: '経費の提出者として招待',
        doNothing: '何もしない',
        createRoom: 'ルームを作成',
        accept: '承諾',
        decline: '辞退',
        nothingForNow: '今は何もしない',
    },
    dismissReceiptError: 'エラーを消去',
    dismissReceiptErrorPrompt: '領収書はアップロードされていません。このエラーを消去すると、領収書は完全に削除されます。',
    reactions: {
        add: 'リアクションを追加',
        reactWith: (emoji) => `${emoji} でリアクション`,
        whoReacted: 'リアクションした人',
        // names is inserted as one ready-made string, so joining several people is up to the
        // caller.
        reactedWith: (names, emojiName) => `${names} さんが :${emojiName}: でリアクションしました`,
        // Returns both plural forms; a count of 3 makes the other form 3件のリアクション.
        count: ({count}) => ({one: '1件のリアクション', other: `${count}件のリアクション`}),
    },
};
