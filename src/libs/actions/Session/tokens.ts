import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund} from '@/korund';

/** Puts new tokens in the place of the old ones. Everybody who asks the store for a token gets the new one from now on. */
export async function updateSessionAuthTokens(authToken: string | undefined, encryptedAuthToken: string | undefined): Promise<void> {
    await isSaved(Korund.merge(KORUNDKEYS.SESSION, {authToken, encryptedAuthToken, creationDate: Date.now()}));
}

export async function updateSessionUser(accountID: number | undefined, email: string | undefined): Promise<void> {
    await isSaved(Korund.merge(KORUNDKEYS.SESSION, {accountID, email}));
}
