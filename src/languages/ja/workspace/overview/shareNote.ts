import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Beside the code and the link with which people ask to join a workspace. */
export const shareNote: TranslationTable['workspace']['shareNote'] = {
    content: ({adminsRoomLink}) =>
        html`この QR コードを共有するか、下のリンクをコピーすると、メンバーがこのワークスペースへの参加を簡単に申請できます。参加申請は <a href="${adminsRoomLink}">${CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS}</a> ルームで確認できます。`,
};
