import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Beside the code and the link with which people ask to join a workspace. */
export const shareNote: TranslationTable['workspace']['shareNote'] = {
    content: ({adminsRoomLink}) =>
        html`Partagez ce code QR ou copiez le lien ci-dessous pour que les membres puissent facilement demander à rejoindre cet espace de travail. Vous pourrez examiner leurs demandes dans le salon <a href="${adminsRoomLink}">${CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS}</a>.`,
};
