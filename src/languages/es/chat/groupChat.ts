/*
 * Supplies Spanish group chat text. The last member gets a stronger warning, since nobody can
 * reopen the chat afterwards.
 */
import type {TranslationTable} from '../../types';

export const groupChat: TranslationTable['groupChat'] = {
    defaultReportName: ({displayName}) => `Chat grupal de ${displayName}`,
    leaveTitle: '¿Salir de este grupo?',
    leaveWarning: 'Dejarás de ver sus mensajes y solo podrás volver si te invita un miembro.',
    lastMemberWarning: 'Eres su último miembro. Cuando salgas, nadie podrá volver a abrir este chat.',
};
