/*
 * Holds the German texts for the members of a room: inviting, selecting and removing them, and the
 * errors on the way. The two notices with a contact address read it from the constants once, when
 * the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const roomMembersPage: TranslationTable['roomMembersPage'] = {
    memberNotFound: 'Mitglied nicht gefunden.',
    useInviteButton: 'Um ein neues Mitglied zum Chat einzuladen, verwende bitte oben die Schaltfläche „Einladen“.',
    notAuthorized: `Du kannst diese Seite nicht öffnen. Um dem Raum beizutreten, bitte eines seiner Mitglieder um eine Einladung. Bei allem anderen wende dich an ${CONST.EMAIL.DOVETTA}`,
    roomArchived: `Dieser Raum ist archiviert. Bei Fragen wende dich an ${CONST.EMAIL.DOVETTA}.`,
    // Both plural forms are returned and the caller's side picks one. The name appears just in the
    // singular, since the plural speaks of the selected members.
    removeMembersPrompt: ({memberName}) => ({
        one: `Möchtest du ${memberName} wirklich aus dem Raum entfernen?`,
        other: 'Möchtest du die ausgewählten Mitglieder wirklich aus dem Raum entfernen?',
    }),
    inviteMembers: 'Mitglieder einladen',
    alreadyMember: ({login, name}) => `${login} ist bereits Mitglied in ${name}`,
    chooseSomebody: 'Bitte wähle jemanden zum Einladen aus.',
    selectMembers: 'Mitglieder auswählen',
    error: {
        genericAdd: 'Beim Hinzufügen dieses Raummitglieds ist ein Problem aufgetreten',
    },
};
