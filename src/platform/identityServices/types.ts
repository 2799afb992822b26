export type IdentityServiceName = 'apple' | 'google';

/** The person has closed the service's page without signing in. */
export class SignInCancelledError extends Error {
    readonly code = 'SIGN_IN_CANCELLED';

    constructor() {
        super('The sign-in was cancelled.');
    }
}
