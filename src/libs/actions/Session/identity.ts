import type {ApiResponse} from '@/types';

export type Identity = {authToken?: string; encryptedAuthToken?: string; accountID?: number; email?: string};

const readText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** The tokens that some answers carry beside their updates, and whose they are. */
export function readIdentity({authToken, encryptedAuthToken, accountID, email}: ApiResponse): Identity {
    return {
        authToken: readText(authToken),
        encryptedAuthToken: readText(encryptedAuthToken),
        accountID: Number(accountID) || undefined,
        email: readText(email),
    };
}
