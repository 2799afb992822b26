/*
 * Dutch texts for viewing, inviting and removing the members of a room. The support address is
 * filled in from the shared constants when the module loads, while names and logins are passed in
 * per call.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const roomMembersPage: TranslationTable['roomMembersPage'] = {
    memberNotFound: 'Lid niet gevonden.',
    useInviteButton: 'Gebruik de uitnodigingsknop hierboven om een nieuw lid voor de chat uit te nodigen.',
    notAuthorized: `Je hebt geen toegang tot deze pagina. Als je deze ruimte probeert te joinen, vraag dan gewoon een lid van de ruimte om je toe te voegen. Iets anders aan de hand? Neem contact op met ${CONST.EMAIL.DOVETTA}`,
    roomArchived: `Het lijkt erop dat deze room is gearchiveerd. Voor vragen kun je contact opnemen met ${CONST.EMAIL.DOVETTA}.`,
    // Returns both plural forms and leaves the choice to the caller. Only the singular form names
    // the member; the plural speaks of the selected members, so memberName has no effect there.
    removeMembersPrompt: ({memberName}) => ({
        one: `Weet je zeker dat je ${memberName} uit de ruimte wilt verwijderen?`,
        other: 'Weet je zeker dat je de geselecteerde leden uit de ruimte wilt verwijderen?',
    }),
    inviteMembers: 'Leden uitnodigen',
    // login and name go in unchanged: the first is the person, the second the place they already
    // belong to.
    alreadyMember: ({login, name}) => `${login} is al lid van ${name}`,
    chooseSomebody: 'Kies iemand om uit te nodigen.',
    selectMembers: 'Leden selecteren',
    error: {
        genericAdd: 'Er is een probleem opgetreden bij het toevoegen van dit kamer\u00ADlid',
    },
};
