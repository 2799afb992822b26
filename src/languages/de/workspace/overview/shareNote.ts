import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

export const shareNote: TranslationTable['workspace']['shareNote'] = {
    content: ({adminsRoomLink}) =>
        html`Teile diesen QR-Code oder kopiere den Link unten, damit Mitglieder ganz einfach Zugriff auf diesen Workspace anfragen können. Alle Anfragen werden dir zur Prüfung im Raum <a href="${adminsRoomLink}">${CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS}</a> angezeigt.`,
};
