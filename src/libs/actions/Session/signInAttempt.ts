import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, mergeUpdate, setUpdate} from '@/korund';
import {html} from '@/languages/html';
import {getMicroSecondKorundErrorWithMessage, getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {KorundData} from '@/types';

/** What the store shows while a login is being looked up, and after it. */
export function signInAttemptState(): Required<Pick<KorundData, 'optimisticData' | 'successData' | 'failureData'>> {
    return {
        optimisticData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {...CONST.DEFAULT_ACCOUNT_DATA, isLoading: true, message: null, loadingForm: CONST.FORMS.LOGIN_FORM})],
        successData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: false, loadingForm: null}), mergeUpdate(KORUNDKEYS.CREDENTIALS, {validateCode: null})],
        failureData: [
            mergeUpdate(KORUNDKEYS.ACCOUNT, {
                isLoading: false,
                loadingForm: null,
                errors: getMicroSecondKorundErrorWithTranslationKey('loginForm.cannotGetAccountDetails'),
            }),
        ],
    };
}

/** Drops the sign-in that is under way: the page asks for a login again. The credentials of the device itself stay. */
export async function clearSignInData(): Promise<void> {
    await isSaved(
        Korund.update([setUpdate(KORUNDKEYS.ACCOUNT, null), mergeUpdate(KORUNDKEYS.CREDENTIALS, {login: null, accountID: null, validateCode: null})]),
    );
}

/** Shows a message on the sign-in page. Any link can bring one along, so markup in it is shown and not followed. */
export function setAccountError(message: string): void {
    Korund.merge(KORUNDKEYS.ACCOUNT, {errors: getMicroSecondKorundErrorWithMessage(html`${message}`)});
}

/** Takes errors and notices off the sign-in page. */
export function clearAccountMessages(): void {
    Korund.merge(KORUNDKEYS.ACCOUNT, {success: '', errors: null, message: null, isLoading: false});
}

/** Takes the reason off the page for which somebody was sent back to it. */
export function clearSessionErrors(): void {
    Korund.merge(KORUNDKEYS.SESSION, {errors: null});
}
