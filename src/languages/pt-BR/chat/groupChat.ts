/*
 * Supplies the Brazilian Portuguese wording for naming a group chat and leaving it.
 */
import type {TranslationTable} from '../../types';

export const groupChat: TranslationTable['groupChat'] = {
    // Builds a name from displayName: "Ana" gives "Chat em grupo de Ana".
    defaultReportName: ({displayName}) => `Chat em grupo de ${displayName}`,
    leaveTitle: 'Sair deste grupo?',
    leaveWarning: 'Você não verá mais as mensagens dele e só poderá voltar se um membro convidar você.',
    lastMemberWarning: 'Você é o último membro. Depois que sair, ninguém poderá abrir este chat novamente.',
};
