/*
 * Sends the requests to lock the account and to ask for its unlocking. Locking reports its
 * progress in the ACCOUNT record and hands the answer to the caller, while the request to unlock
 * is written without either.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {getSession} from '@/libs/records/SessionUtils';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {ApiResponse} from '@/types';

/** Stops everything that could cost the person money. Only our people can undo it. */
export function lockAccount(): Promise<ApiResponse> {
    // The optimistic step also clears the error of an earlier try. Success and failure both set
    // isLoading back to false, or the account would look busy for good; failure leaves a message
    // in errors.
    return makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.LOCK_ACCOUNT,
        {accountID: getSession()?.accountID ?? CONST.DEFAULT_NUMBER_ID},
        {
            optimisticData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: true, errors: null})],
            successData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: false, errors: null})],
            failureData: [
                mergeUpdate(KORUNDKEYS.ACCOUNT, {
                    isLoading: false,
                    errors: getMicroSecondKorundErrorWithTranslationKey('failedToLockAccountPage.failedToLockAccountDescription'),
                }),
            ],
        },
    );
}

export function requestUnlockAccount(): void {
    write(WRITE_COMMANDS.REQUEST_UNLOCK_ACCOUNT, {});
}
