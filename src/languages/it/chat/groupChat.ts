/*
 * Italian texts for a group chat's default name and for leaving it.
 */
import type {TranslationTable} from '../../types';

export const groupChat: TranslationTable['groupChat'] = {
    // Builds a name from the display name, as in "Chat di gruppo di Ada".
    defaultReportName: ({displayName}) => `Chat di gruppo di ${displayName}`,
    leaveTitle: 'Uscire da questo gruppo?',
    leaveWarning: 'Non ne vedrai più i messaggi e potrai tornare solo se un membro ti invita.',
    lastMemberWarning: "Sei l'ultimo membro. Quando esci, nessuno potrà più aprire questa chat.",
};
