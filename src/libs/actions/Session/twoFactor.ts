import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund} from '@/korund';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {KEYS_TO_PRESERVE} from '../App/reset';
import {buildAccountRequest} from './accountRequest';
import {readIdentity} from './identity';
import {updateAuthTokenAndOpenApp} from './switchTokens';

/** Asks for the secret and the recovery codes with which two-factor authentication is set up, or switches it off with one of its codes. */
export function toggleTwoFactorAuth(enable: boolean, twoFactorAuthCode = ''): void {
    if (enable) {
        write(WRITE_COMMANDS.ENABLE_TWO_FACTOR_AUTH, {}, buildAccountRequest());
    } else {
        write(WRITE_COMMANDS.DISABLE_TWO_FACTOR_AUTH, {twoFactorAuthCode}, buildAccountRequest());
    }
}

/**
 * Shows the server that the authenticator app has the secret. That switches two-factor authentication on, and the device gets new tokens.
 *
 * @param shouldClearData loads everything anew: an account that had to set this up first was shown hardly anything
 */
export async function validateTwoFactorAuth(twoFactorAuthCode: string, shouldClearData: boolean): Promise<void> {
    const response = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.TWO_FACTOR_AUTH_VALIDATE, {twoFactorAuthCode}, buildAccountRequest());
    const {authToken, encryptedAuthToken} = readIdentity(response);
    if (!authToken) {
        return;
    }
    if (shouldClearData) {
        await isSaved(Korund.clear([...KEYS_TO_PRESERVE, KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, KORUNDKEYS.COLLECTION.QUEUED_WRITE]));
    }
    await updateAuthTokenAndOpenApp(authToken, encryptedAuthToken);
}

export function clearDisableTwoFactorAuthErrors(): void {
    Korund.merge(KORUNDKEYS.ACCOUNT, {errors: null, errorFields: {requiresTwoFactorAuth: null}});
}
