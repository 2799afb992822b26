/**
 * Labels the button that adds somebody to a group.
 */
export const newChatPage = {
    addToGroup: 'Add to group',
};
