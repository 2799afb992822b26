import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Beside the code and the link with which people ask to join a workspace. */
export const shareNote: TranslationTable['workspace']['shareNote'] = {
    content: ({adminsRoomLink}) =>
        html`Condividi questo codice QR o copia il link qui sotto, così i membri possono chiedere facilmente di entrare in questo workspace. Puoi esaminare le loro richieste nella stanza <a href="${adminsRoomLink}">${CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS}</a>.`,
};
