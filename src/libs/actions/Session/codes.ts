import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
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
        {
            optimisticData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: true, errors: null, message: null, loadingForm: CONST.FORMS.UNLINK_LOGIN_FORM})],
            successData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: false, message: 'unlinkLoginForm.linkSent', loadingForm: null})],
            failureData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: false, loadingForm: null})],
        },
    );
}

/** Uses that link. */
export function unlinkLogin(accountID: number, validateCode: string): void {
    write(
        WRITE_COMMANDS.UNLINK_LOGIN,
        {accountID, validateCode},
        {
            optimisticData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {...CONST.DEFAULT_ACCOUNT_DATA, isLoading: true})],
            successData: [
                mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: false, message: 'unlinkLoginForm.successfullyUnlinkedLogin'}),
                mergeUpdate(KORUNDKEYS.CREDENTIALS, {login: ''}),
            ],
            failureData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: false})],
        },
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
