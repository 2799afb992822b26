import {CONST} from '@/CONST';
import {html} from '../../../html';

/** Beside the code and the link with which people ask to join a workspace. */
export const shareNote = {
    content: ({adminsRoomLink}: {adminsRoomLink: string}) =>
        html`Share this QR code or copy the link below, so that members can easily ask to join this workspace. You can review their requests in the <a href="${adminsRoomLink}">${CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS}</a> room.`,
};
