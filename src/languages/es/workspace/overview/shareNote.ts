import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Beside the code and the link with which people ask to join a workspace. */
export const shareNote: TranslationTable['workspace']['shareNote'] = {
    content: ({adminsRoomLink}) =>
        html`Comparte este código QR o copia el enlace de abajo para que los miembros puedan solicitar fácilmente el acceso a este espacio de trabajo. Podrás revisar sus solicitudes en la sala <a href="${adminsRoomLink}">${CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS}</a>.`,
};
