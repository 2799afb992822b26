import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Beside the code and the link with which people ask to join a workspace. */
export const shareNote: TranslationTable['workspace']['shareNote'] = {
    content: ({adminsRoomLink}) =>
        html`Compartilhe este código QR ou copie o link abaixo para facilitar que os membros solicitem acesso ao seu workspace. Todas as solicitações para entrar no workspace aparecerão na sala <a href="${adminsRoomLink}">${CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS}</a> para a sua revisão.`,
};
