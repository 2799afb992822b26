/**
 * Supplies the English texts for naming and leaving a group chat.
 */
export const groupChat = {
    // The possessive ending is fixed, so "Ann" gives "Ann's group chat".
    defaultReportName: ({displayName}: {displayName: string}) => `${displayName}'s group chat`,
    leaveTitle: 'Leave this group?',
    leaveWarning: "You won't see its messages any more, and can only come back if a member invites you.",
    lastMemberWarning: "You're its last member. Once you leave, nobody can open this chat again.",
};
