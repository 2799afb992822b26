/*
 * Supplies the Japanese default name and leaving warnings for group chats.
 */
import type {TranslationTable} from '../../types';

export const groupChat: TranslationTable['groupChat'] = {
    // The display name is followed by the honorific さん.
    defaultReportName: ({displayName}) => `${displayName} さんのグループチャット`,
    leaveTitle: 'このグループを退出しますか？',
    leaveWarning: 'メッセージを閲覧できなくなり、メンバーから招待されないかぎり戻れません。',
    lastMemberWarning: 'あなたは最後のメンバーです。退出すると、誰もこのチャットを開けなくなります。',
};
