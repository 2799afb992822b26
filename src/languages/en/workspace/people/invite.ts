export const invite = {
    member: 'Invite member',
    // Parts of a sentence: who invited or removed whom, to or from which room.
    invited: 'invited',
    removed: 'removed',
    to: 'to',
    from: 'from',
};
