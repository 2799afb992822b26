/*
 * Provides the French texts for viewing, inviting and removing the members of a room. The two
 * texts with a contact address read it from CONST once, when the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const roomMembersPage: TranslationTable['roomMembersPage'] = {
    memberNotFound: 'Membre introuvable.',
    useInviteButton: 'Pour inviter un nouveau membre dans la discussion, utilisez le bouton d’invitation ci-dessus.',
    notAuthorized: `Vous ne pouvez pas ouvrir cette page. Pour rejoindre le salon, demandez une invitation à l’un de ses membres. Pour toute autre question, contactez ${CONST.EMAIL.DOVETTA}`,
    roomArchived: `Ce salon est archivé. Pour toute question, contactez ${CONST.EMAIL.DOVETTA}.`,
    // Builds both number forms on each call and leaves the choice to the caller. Only the singular
    // names the member; the plural refers to the selection without a count.
    removeMembersPrompt: ({memberName}) => ({
        one: `Voulez-vous vraiment retirer ${memberName} du salon ?`,
        other: 'Voulez-vous vraiment retirer du salon les membres sélectionnés ?',
    }),
    inviteMembers: 'Inviter des membres',
    // Login comes first, then the name of the place joined.
    alreadyMember: ({login, name}) => `${login} est déjà membre de ${name}`,
    chooseSomebody: 'Veuillez choisir quelqu’un à inviter.',
    selectMembers: 'Sélectionner des membres',
    error: {
        genericAdd: 'Un problème est survenu lors de l’ajout de ce membre au salon',
    },
};
