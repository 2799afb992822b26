/**
 * Explains why a locked account refuses an action.
 */
export const lockedAccount = {
    title: 'Locked account',
    description: "You can't take this action because your account is locked. Please reach out to Dovetta for next steps.",
};
