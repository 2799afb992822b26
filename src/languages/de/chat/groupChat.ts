/*
 * Holds the German texts for a group chat: its default name and the warnings shown before leaving,
 * with a separate one for the last member.
 */
import type {TranslationTable} from '../../types';

export const groupChat: TranslationTable['groupChat'] = {
    defaultReportName: ({displayName}) => `Gruppenchat von ${displayName}`,
    leaveTitle: 'Diese Gruppe verlassen?',
    leaveWarning: 'Du siehst ihre Nachrichten dann nicht mehr und kannst nur zurückkommen, wenn ein Mitglied dich einlädt.',
    lastMemberWarning: 'Du bist das letzte Mitglied. Wenn du gehst, kann niemand diesen Chat mehr öffnen.',
};
