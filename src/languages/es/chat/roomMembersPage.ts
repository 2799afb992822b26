/*
 * Spanish texts for viewing, inviting and removing the members of a room. The support address is
 * read from CONST when the table is built, and the remaining variable parts arrive as arguments.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const roomMembersPage: TranslationTable['roomMembersPage'] = {
    memberNotFound: 'No se ha encontrado al miembro.',
    useInviteButton: 'Para invitar a un nuevo miembro al chat, usa el botón de invitar de arriba.',
    notAuthorized: `No puedes abrir esta página. Para unirte a la sala, pide a uno de sus miembros que te invite. Para cualquier otra cosa, escribe a ${CONST.EMAIL.DOVETTA}`,
    roomArchived: `Esta sala está archivada. Si tienes preguntas, escribe a ${CONST.EMAIL.DOVETTA}.`,
    // Returns both plural forms and leaves the choice to the caller. Only the singular names the
    // member; the plural speaks of the selected members.
    removeMembersPrompt: ({memberName}) => ({
        one: `¿Seguro que quieres eliminar a ${memberName} de la sala?`,
        other: '¿Seguro que quieres eliminar a los miembros seleccionados de la sala?',
    }),
    inviteMembers: 'Invitar miembros',
    alreadyMember: ({login, name}) => `${login} ya es miembro de ${name}`,
    chooseSomebody: 'Elige a alguien para invitar.',
    selectMembers: 'Seleccionar miembros',
    error: {
        genericAdd: 'Hubo un problema al añadir a este miembro de la sala',
    },
};
