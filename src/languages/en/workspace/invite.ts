/** Parts of a sentence: who invited or removed whom, to or from which room. */
export const invite = {
    invited: 'invited',
    removed: 'removed',
    to: 'to',
    from: 'from',
};
