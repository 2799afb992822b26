import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {buildAccountRequest} from './accountRequest';
import {getCurrentCredentials} from './sessionState';

/** Sends another magic code to the login that signs in. */
export function resendValidateCode(email = getCurrentCredentials().login): void {
    write(
        WRITE_COMMANDS.REQUEST_NEW_VALIDATE_CODE,
        {email},
        {
            optimisticData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {errors: null, loadingForm: CONST.FORMS.RESEND_VALIDATE_CODE_FORM})],
            failureData: [
                mergeUpdate(KORUNDKEYS.ACCOUNT, {
                    errors: getMicroSecondKorundErrorWithTranslationKey('contacts.genericFailureMessages.requestContactMethodValidateCode'),
                }),
            ],
            finallyData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {loadingForm: null})],
        },
    );
}

/** Sends a link with which somebody takes their login off an account that it was added to without being confirmed. */
export function requestUnlinkValidationLink(): void {
    write(
        WRITE_COMMANDS.REQUEST_UNLINK_VALIDATION_LINK,
        {email: getCurrentCredentials().login},
        joinUpdateLists(buildAccountRequest(CONST.FORMS.UNLINK_LOGIN_FORM), {
            optimisticData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {message: null})],
            successData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {message: 'unlinkLoginForm.linkSent'})],
        }),
    );
}

/** Uses that link. */
export function unlinkLogin(accountID: number, validateCode: string): void {
    write(
        WRITE_COMMANDS.UNLINK_LOGIN,
        {accountID, validateCode},
        joinUpdateLists(buildAccountRequest(), {
            successData: [
                mergeUpdate(KORUNDKEYS.ACCOUNT, {message: 'unlinkLoginForm.successfullyUnlinkedLogin'}),
                mergeUpdate(KORUNDKEYS.CREDENTIALS, {login: ''}),
            ],
        }),
    );
}

/** Tries a phone number again to which text messages did not get through. */
export function resetSMSDeliveryFailureStatus(login: string): void {
    write(
        WRITE_COMMANDS.RESET_SMS_DELIVERY_FAILURE_STATUS,
        {login},
        {
            optimisticData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {errors: null, smsDeliveryFailureStatus: {isLoading: true}})],
            successData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {smsDeliveryFailureStatus: {isLoading: false}})],
            failureData: [
                mergeUpdate(KORUNDKEYS.ACCOUNT, {
                    errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage'),
                    smsDeliveryFailureStatus: {isLoading: false},
                }),
            ],
        },
    );
}
