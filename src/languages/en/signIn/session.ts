/**
 * Texts for a session or link that has ended, and for too many attempts; they point back to
 * signing in.
 */
export const session = {
    expired: 'Your session has ended. Please sign in again to continue.',
    linkExpired: 'This link has expired',
    linkExpiredDescription: 'It may have been used already. Sign in and carry on from there.',
    signIn: 'Sign in',
    tooManyAttempts: 'Too many attempts. Please wait a moment, then sign in again.',
};
