/*
 * Creates, stores, reads and removes the pair of ID and secret that a device signs in with.
 * Generating a pair doesn't store it: the caller has to pass it to `setCredentials`. All storage
 * goes through one key, so a new pair replaces the old one.
 */
import {CONFIG} from '@/CONFIG';
import {getRandomBytes} from '@/platform/randomBytes';
import {readSecret, removeSecret, writeSecret} from '@/platform/secretStorage';

export const LOGIN_PARTNER_DETAILS = {
    CREDENTIALS_KEY: 'DEVICE_SESSION_CREDENTIALS',
    LEDGERRA_PARTNER_PREFIX: 'ledgerra.',
    PARTNER_NAME: CONFIG.LEDGERRA.PARTNER_NAME,
    PARTNER_PASSWORD: CONFIG.LEDGERRA.PARTNER_PASSWORD,
} as const;

export type CredentialPair = {partnerUserID: string; partnerUserSecret: string};

/** A UUID of version 4. */
function createUUID(): string {
    // 256 is a multiple of 16, so the remainder favours no digit. The pattern uses 31 of the 32.
    const digits = Array.from(getRandomBytes(32), (byte) => byte % 16);
    return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
        const digit = digits.pop() ?? 0;
        // The `y` place must be 8, 9, a or b: digit 7 gives 8 + 3 = 11, which is `b`.
        return (place === 'x' ? digit : 8 + (digit % 4)).toString(16);
    });
}

/** The pair with which a device signs itself in. It lies outside the store, so no export of the store holds it. */
export const DeviceCredentials = {
    async getCredentials(): Promise<CredentialPair | undefined> {
        const stored = await readSecret(LOGIN_PARTNER_DETAILS.CREDENTIALS_KEY);
        return stored ? JSON.parse(stored) : undefined;
    },

    generateCredentials: (): CredentialPair => ({
        partnerUserID: LOGIN_PARTNER_DETAILS.LEDGERRA_PARTNER_PREFIX + createUUID(),
        partnerUserSecret: createUUID(),
    }),

    async setCredentials({partnerUserID, partnerUserSecret}: Partial<CredentialPair>): Promise<void> {
        // Checked before writing, so half a pair never overwrites a stored one.
        if (!partnerUserID || !partnerUserSecret) {
            throw new Error('Invalid credential pair');
        }
        await writeSecret(LOGIN_PARTNER_DETAILS.CREDENTIALS_KEY, JSON.stringify({partnerUserID, partnerUserSecret}));
    },

    clearCredentials: (): Promise<void> => removeSecret(LOGIN_PARTNER_DETAILS.CREDENTIALS_KEY),
};
