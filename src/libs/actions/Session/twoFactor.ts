import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, mergeUpdate} from '@/korund';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Errors} from '@/types';
import {KEYS_TO_PRESERVE} from '../App/reset';
import {readIdentity} from './identity';
import {updateAuthTokenAndOpenApp} from './switchTokens';

const getLoadingData = () => {
    const setLoading = (isLoading: boolean) => [mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading})];
    return {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)};
};

/** Asks for the secret and the recovery codes with which two-factor authentication is set up, or switches it off with one of its codes. */
export function toggleTwoFactorAuth(enable: boolean, twoFactorAuthCode = ''): void {
    if (enable) {
        const {optimisticData, successData, failureData} = getLoadingData();
        const setErrors = (errors: Errors | null) => mergeUpdate(KORUNDKEYS.ACCOUNT, {errors});
        write(
            WRITE_COMMANDS.ENABLE_TWO_FACTOR_AUTH,
            {},
            {
                optimisticData: [...optimisticData, setErrors(null)],
                successData,
                failureData: [...failureData, setErrors(getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage'))],
            },
        );
    } else {
        write(WRITE_COMMANDS.DISABLE_TWO_FACTOR_AUTH, {twoFactorAuthCode}, getLoadingData());
    }
}

/**
 * Shows the server that the authenticator app has the secret. That switches two-factor authentication on, and the device gets new tokens.
 *
 * @param shouldClearData loads everything anew: an account that had to set this up first was shown hardly anything
 */
export async function validateTwoFactorAuth(twoFactorAuthCode: string, shouldClearData: boolean): Promise<void> {
    const response = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.TWO_FACTOR_AUTH_VALIDATE, {twoFactorAuthCode}, getLoadingData());
    if (response.jsonCode === undefined) {
        // A refusal tells its reason itself.
        Korund.merge(KORUNDKEYS.ACCOUNT, {errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')});
    }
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
