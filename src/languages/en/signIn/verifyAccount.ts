/**
 * Asks people to confirm their account with a code.
 */
export const verifyAccount = {
    title: 'Confirm your account',
    description: 'Before you go on, please confirm that this account is yours.',
    // Prints the login unchanged.
    codeSent: ({login}: {login: string}) => `Enter the magic code that we sent to ${login}. It should arrive within a minute or two.`,
};
