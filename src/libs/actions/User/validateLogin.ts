/*
 * Sends the code that proves a login and follows the request in three records: the login's own
 * entry, the account and the state of the code. The account shows the loading, the login holds the
 * pending mark and any error. clearValidateLoginError removes that error afterwards.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';

const {LOGIN_LIST, ACCOUNT, VALIDATE_ACTION_CODE} = KORUNDKEYS;

/** Confirms with a magic code that the login by which somebody signs in is theirs. */
export function validatePrimaryLogin(login: string, validateCode: string): void {
    // Used on success only. After a wrong code the mark stays, so the code still counts as sent
    // and another try needs no new one.
    const endCode = mergeUpdate(VALIDATE_ACTION_CODE, {validateCodeSent: null});
    // In the account, isLoading comes after the spread defaults, so it wins over a value they may
    // hold. The validatedDate is taken when the lists are built, so it is the time of sending, not
    // of the answer.
    write(
        WRITE_COMMANDS.VALIDATE_SECONDARY_LOGIN,
        {partnerUserID: login, validateCode},
        {
            optimisticData: [
                mergeUpdate(LOGIN_LIST, {
                    [login]: {errorFields: {validateLogin: null}, pendingFields: {validateLogin: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}},
                }),
                mergeUpdate(ACCOUNT, {...CONST.DEFAULT_ACCOUNT_DATA, isLoading: true}),
            ],
            successData: [
                mergeUpdate(LOGIN_LIST, {[login]: {validatedDate: getDBTime(), pendingFields: {validateLogin: null}}}),
                mergeUpdate(ACCOUNT, {isLoading: false, validated: true}),
                endCode,
            ],
            failureData: [
                mergeUpdate(LOGIN_LIST, {
                    [login]: {
                        errorFields: {validateLogin: getMicroSecondKorundErrorWithTranslationKey('contacts.genericFailureMessages.validateSecondaryLogin')},
                        pendingFields: {validateLogin: null},
                    },
                }),
                mergeUpdate(ACCOUNT, {isLoading: false}),
            ],
        },
    );
}

export function clearValidateLoginError(login: string): void {
    Korund.merge(LOGIN_LIST, {[login]: {errorFields: {validateLogin: null}}});
}
