/*
 * Supplies the Simplified Chinese default name and leaving warnings of group chats.
 */
import type {TranslationTable} from '../../types';

export const groupChat: TranslationTable['groupChat'] = {
    defaultReportName: ({displayName}) => `${displayName} 的群聊`,
    leaveTitle: '离开此群组？',
    leaveWarning: '您将无法再看到群组消息，只有其他成员邀请您时才能重新加入。',
    lastMemberWarning: '您是最后一位成员。您离开后，任何人都无法再打开此聊天。',
};
