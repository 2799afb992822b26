/*
 * Words the Polish member list of a room, its invitations and its errors. The two texts with a
 * contact address read it from CONST once, when the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const roomMembersPage: TranslationTable['roomMembersPage'] = {
    memberNotFound: 'Nie znaleziono członka.',
    useInviteButton: 'Aby zaprosić nowego członka do czatu, użyj przycisku „Zaproś” powyżej.',
    notAuthorized: `Nie masz dostępu do tej strony. Jeśli próbujesz dołączyć do tego pokoju, poproś członka pokoju, aby cię dodał. Coś innego? Skontaktuj się z ${CONST.EMAIL.DOVETTA}`,
    roomArchived: `Wygląda na to, że ten pokój został zarchiwizowany. W razie pytań skontaktuj się z ${CONST.EMAIL.DOVETTA}.`,
    // Returns both plural forms at once. Only the singular names the member; the other speaks of
    // the selected members without a number, so it fits every larger count.
    removeMembersPrompt: ({memberName}) => ({
        one: `Czy na pewno chcesz usunąć ${memberName} z pokoju?`,
        other: 'Czy na pewno chcesz usunąć wybranych członków z pokoju?',
    }),
    inviteMembers: 'Zaproś członków',
    alreadyMember: ({login, name}) => `${login} już jest członkiem ${name}`,
    chooseSomebody: 'Wybierz, kogo chcesz zaprosić.',
    selectMembers: 'Wybierz członków',
    error: {
        genericAdd: 'Wystąpił problem z dodaniem tego członka pokoju',
    },
};
