/*
 * Takes somebody who is being shown around from an address at work to the account that may exist
 * for it. Adding the address is a plain write whose outcome shows only in the store. Joining
 * accounts awaits the answer, because it decides between an error to show and new tokens to go on
 * with. Both mark merging as blocked in the onboarding value when it can't go ahead.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {waitForIdle} from '@/libs/network/queue/SequentialQueue';
import {readIdentity} from './identity';
import {updateAuthTokenAndOpenApp} from './switchTokens';

/** Adds the address that somebody has at work, while they are being shown around. */
export function AddWorkEmail(workEmail: string): void {
    const form = KORUNDKEYS.FORMS.ONBOARDING_WORK_EMAIL_FORM;
    write(
        WRITE_COMMANDS.ADD_WORK_EMAIL,
        {workEmail},
        {
            optimisticData: [mergeUpdate(form, {onboardingWorkEmail: workEmail, isLoading: true})],
            successData: [mergeUpdate(form, {isLoading: false})],
            failureData: [mergeUpdate(form, {isLoading: false}), mergeUpdate(KORUNDKEYS.NVP_ONBOARDING, {isMergingAccountBlocked: true})],
        },
    );
}

/** Joins this account with the one that the address at work has already, and goes on in that one. */
export async function MergeIntoAccountAndLogin(workEmail: string | undefined, validateCode: string, accountID: number | undefined): Promise<void> {
    // A null key takes the last message away, so a new attempt starts without the old error.
    const setErrorKey = (key: 'common.genericErrorMessage' | 'contacts.genericFailureMessages.validateSecondaryLogin' | null) =>
        mergeUpdate(KORUNDKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, key);
    const stopLoading = mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: false, loadingForm: null});
    const response = await makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.MERGE_INTO_ACCOUNT_AND_LOGIN,
        {workEmail, validateCode, accountID},
        {
            optimisticData: [setErrorKey(null), mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: true, loadingForm: CONST.FORMS.VALIDATE_CODE_FORM})],
            successData: [setErrorKey(null), mergeUpdate(KORUNDKEYS.NVP_ONBOARDING, {isMergeAccountStepCompleted: true}), stopLoading],
            failureData: [stopLoading, setErrorKey('common.genericErrorMessage')],
        },
    );

    // These updates come after those of the request and replace the error key it left. A wrong
    // code gets its own message and can be tried again; any other refusal shows no message but
    // blocks merging.
    if (response.jsonCode === CONST.JSON_CODE.LEDGERRA_ERROR) {
        // The text that marks a wrong code may stand in either field.
        const isWrongCode = [response.message, response.title].includes(CONST.MERGE_ACCOUNT_INVALID_CODE_ERROR);
        Korund.update(
            isWrongCode
                ? [setErrorKey('contacts.genericFailureMessages.validateSecondaryLogin')]
                : [setErrorKey(null), mergeUpdate(KORUNDKEYS.NVP_ONBOARDING, {isMergingAccountBlocked: true})],
        );
        return;
    }
    // The wait comes before the tokens are exchanged, not after.
    await waitForIdle();
    const {authToken, encryptedAuthToken} = readIdentity(response);
    // Both tokens are needed. Without them, as after an HTTP 500, the present session stays.
    if (authToken && encryptedAuthToken) {
        await updateAuthTokenAndOpenApp(authToken, encryptedAuthToken);
    }
}
