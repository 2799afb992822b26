/*
 * Supplies the Italian texts for finding, inviting and removing room members. The two texts that
 * give a contact address read it from CONST once, when the module loads, while the functions fill
 * in member details on each call.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const roomMembersPage: TranslationTable['roomMembersPage'] = {
    memberNotFound: 'Membro non trovato.',
    useInviteButton: 'Per invitare un nuovo membro nella chat, usa il pulsante di invito qui sopra.',
    notAuthorized: `Non puoi aprire questa pagina. Per entrare nella stanza, chiedi a uno dei membri di invitarti. Per tutto il resto, scrivi a ${CONST.EMAIL.DOVETTA}`,
    roomArchived: `Questa stanza è archiviata. Per domande, scrivi a ${CONST.EMAIL.DOVETTA}.`,
    // Returns both plural forms and leaves the choice to the caller; memberName appears only in
    // the singular.
    removeMembersPrompt: ({memberName}) => ({
        one: `Vuoi davvero rimuovere ${memberName} dalla stanza?`,
        other: 'Vuoi davvero rimuovere i membri selezionati dalla stanza?',
    }),
    inviteMembers: 'Invita membri',
    alreadyMember: ({login, name}) => `${login} fa già parte di ${name}`,
    chooseSomebody: 'Scegli qualcuno da invitare.',
    selectMembers: 'Seleziona membri',
    error: {
        genericAdd: "Si è verificato un problema durante l'aggiunta di questo membro alla stanza",
    },
};
