/**
 * Two texts for an invitation to share a screen.
 */
export const guides = {
    screenShare: 'Screen share',
    screenShareRequest: 'Ledgerra is inviting you to a screen share',
};
