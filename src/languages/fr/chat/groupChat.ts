/*
 * Supplies the French default name of a group chat and the warnings before leaving it.
 */
import type {TranslationTable} from '../../types';

export const groupChat: TranslationTable['groupChat'] = {
    // displayName may be one name or several already joined, as it is inserted whole.
    defaultReportName: ({displayName}) => `Groupe de ${displayName}`,
    leaveTitle: 'Quitter ce groupe ?',
    leaveWarning: 'Vous ne verrez plus ses messages et ne pourrez revenir que si un membre vous invite.',
    lastMemberWarning: 'Vous en êtes le dernier membre. Après votre départ, plus personne ne pourra ouvrir cette discussion.',
};
