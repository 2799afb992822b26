import {setAuthToken} from '@/libs/network/NetworkStore';
import {confirmReadyToOpenApp, openApp} from '../App/openApp';
import {updateSessionAuthTokens} from './tokens';

/** Goes on with other tokens and loads what they give access to. */
export async function updateAuthTokenAndOpenApp(authToken: string | undefined, encryptedAuthToken: string | undefined): Promise<void> {
    await updateSessionAuthTokens(authToken, encryptedAuthToken);
    setAuthToken(authToken ?? null);
    confirmReadyToOpenApp();
    await openApp();
}
