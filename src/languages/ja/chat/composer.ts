/*
 * Supplies the Japanese texts for writing in a chat: field labels, progress messages of the
 * assistant, typing notices, length limits and the reasons why a chat is archived or read-only.
 * Fixed texts are plain strings, and those that depend on a value are functions of it.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const composer: TranslationTable['composer'] = {
    addAction: 'このチャットに追加',
    adminsOnly: 'このルームでは管理者のみがメッセージを送信できます。',
    agent: {
        checkingDetails: '詳細を確認しています…',
        puttingTogether: '内容をまとめています…',
        stillWorking: '引き続き処理しています…',
        takingAMoment: '少し時間がかかっています…',
        thinking: 'Dovetta が考えています…',
    },
    archived: {
        accountClosed: 'アカウントが閉鎖されたため、このチャットはアーカイブされています。',
        accountMerged: 'アカウントが別のアカウントに統合されたため、このチャットはアーカイブされています。',
        bookingEndDateHasPassed: '出張が終了したため、このチャットはアーカイブされています。',
        default: 'このチャットはアーカイブされています。',
        invoiceReceiverPolicyDeleted: '請求書の受取先ワークスペースが削除されたため、このチャットはアーカイブされています。',
        policyDeleted: 'ワークスペースが削除されたため、このチャットはアーカイブされています。',
        removedFromPolicy: 'メンバーがワークスペースから外れたため、このチャットはアーカイブされています。',
    },
    collapse: '折りたたむ',
    editMessage: 'メッセージを編集',
    expand: '展開',
    // Japanese puts the total before the position, so position 2 of total 5 reads 候補 5 件中 2 件目
    // after the label.
    markedSuggestion: ({label, position, total}) => `${label}、候補 ${total} 件中 ${position} 件目`,
    message: 'メッセージ',
    readOnly: 'このチャットは閲覧できますが、書き込みはできません。',
    saveChanges: '変更を保存',
    send: '送信',
    signInToWrite: '会話に参加するにはサインインしてください。',
    suggestions: '候補',
    // Built with the html tag because the sentence carries a link.
    systemChat: ({link}) => html`このチャットはお知らせ専用です。ご質問は <a href="${link}">Dovetta</a> にお寄せください。`,
    typing: {isTyping: 'が入力中…', several: '複数の人が入力中…', someone: '誰か'},
    writeSomething: 'メッセージを入力…',
    // The limit arrives already formatted and is printed unchanged.
    commentExceededMaxLength: ({formattedMaxLength}) => `コメントは最大 ${formattedMaxLength} 文字です。`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `タスクのタイトルは最大 ${formattedMaxLength} 文字です。`,
};
