/**
 * Texts for turning two-factor authentication off, including the message once it is done.
 */
export const twoFactorAuth = {
    headerTitle: 'Two-factor authentication',
    disableTwoFactorAuth: 'Disable two-factor authentication',
    disabled: 'Two-factor authentication is now disabled',
    noAuthenticatorApp: 'You no longer need an authenticator app to sign in to Ledgerra.',
};
