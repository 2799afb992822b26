/*
 * Supplies the English texts for viewing, inviting and removing the members of a room. Two of them
 * insert the support address from CONST when the module loads.
 */
import {CONST} from '@/CONST';

export const roomMembersPage = {
    memberNotFound: 'Member not found.',
    useInviteButton: 'To invite a new member to the chat, please use the invite button above.',
    notAuthorized: `You can't open this page. To join the room, ask one of its members to invite you. For anything else, reach out to ${CONST.EMAIL.DOVETTA}`,
    roomArchived: `This room is archived. For questions, reach out to ${CONST.EMAIL.DOVETTA}.`,
    // Returns both plural forms and leaves the choice to the caller. Only the singular names the
    // member, since the plural covers a whole selection.
    removeMembersPrompt: ({memberName}: {memberName: string}) => ({
        one: `Are you sure you want to remove ${memberName} from the room?`,
        other: 'Are you sure you want to remove the selected members from the room?',
    }),
    inviteMembers: 'Invite members',
    alreadyMember: ({login, name}: {login: string; name: string}) => `${login} is already a member of ${name}`,
    chooseSomebody: 'Please choose somebody to invite.',
    selectMembers: 'Select members',
    error: {
        genericAdd: 'There was a problem adding this room member',
    },
};
