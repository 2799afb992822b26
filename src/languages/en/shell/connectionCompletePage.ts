/**
 * Tells people that the connection worked and the window can go.
 */
export const connectionCompletePage = {
    title: "You're connected",
    supportingText: 'You can close this window and go back to the Ledgerra app.',
};
