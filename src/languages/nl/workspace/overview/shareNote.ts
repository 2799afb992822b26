import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Beside the code and the link with which people ask to join a workspace. */
export const shareNote: TranslationTable['workspace']['shareNote'] = {
    content: ({adminsRoomLink}) =>
        html`Deel deze QR-code of kopieer de onderstaande link om het leden gemakkelijk te maken toegang tot je werkruimte aan te vragen. Alle verzoeken om deel te nemen aan de werkruimte verschijnen in de <a href="${adminsRoomLink}">${CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS}</a>-ruimte voor jouw beoordeling.`,
};
