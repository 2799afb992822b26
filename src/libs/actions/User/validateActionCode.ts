/*
 * Asks for a magic code and keeps how that request stands in one record, which has a loading flag,
 * a mark that the code was sent, and pending and error states by field. The request fills the
 * record, and the small functions after it clear single parts once a screen is done with them. The
 * pending contact method is a record of its own.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';

const {VALIDATE_ACTION_CODE} = KORUNDKEYS;

/** Sends the magic code that something wants before it is done. */
export function requestValidateCodeAction(): void {
    // The first list leaves validateCodeSent alone, so when a code is asked for again, an earlier
    // mark stays until the answer. Success sets it, a refusal removes it and puts the error under
    // actionVerified. Both end the loading.
    write(
        WRITE_COMMANDS.RESEND_VALIDATE_CODE,
        {},
        {
            optimisticData: [
                mergeUpdate(VALIDATE_ACTION_CODE, {
                    isLoading: true,
                    pendingFields: {actionVerified: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD},
                    errorFields: {actionVerified: null},
                }),
            ],
            successData: [
                mergeUpdate(VALIDATE_ACTION_CODE, {
                    validateCodeSent: true,
                    isLoading: false,
                    pendingFields: {actionVerified: null},
                    errorFields: {actionVerified: null},
                }),
            ],
            failureData: [
                mergeUpdate(VALIDATE_ACTION_CODE, {
                    validateCodeSent: null,
                    isLoading: false,
                    pendingFields: {actionVerified: null},
                    errorFields: {
                        actionVerified: getMicroSecondKorundErrorWithTranslationKey('contacts.genericFailureMessages.requestContactMethodValidateCode'),
                    },
                }),
            ],
        },
    );
}

/** The next thing that wants a code gets a fresh one. */
export function resetValidateActionCodeSent(): void {
    Korund.merge(VALIDATE_ACTION_CODE, {validateCodeSent: null});
}

/**
 * The name must be the one the error was stored under, which is actionVerified for the request
 * above. Other fields keep their errors.
 */
export function clearValidateCodeActionError(fieldName: string): void {
    Korund.merge(VALIDATE_ACTION_CODE, {errorFields: {[fieldName]: null}});
}

/** Forgets a contact method that was going to be added once the account is confirmed. */
export function clearUnvalidatedNewContactMethodAction(): void {
    Korund.set(KORUNDKEYS.PENDING_CONTACT_ACTION, null);
}
