/*
 * Keeps the one record that says who stands in for the person, and changes it ahead of the
 * server's answer. Setting a delegate returns the answer, because the caller has to see a warning,
 * while deleting returns nothing. After a refusal the record holds an error and the previous
 * delegate, and clearVacationDelegateError then ends that state.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, mergeUpdate} from '@/korund';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {getMicroSecondTranslationErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {ApiResponse, Maybe, VacationDelegate} from '@/types';

const {DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const merge = (change: MergeInput<VacationDelegate>) => [mergeUpdate(KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE, change)];
const buildErrors = () => getMicroSecondTranslationErrorWithTranslationKey('statusPage.vacationDelegateError');

/** Names who acts while the person is away. The answer may be a warning, which the person can override. */
export function setVacationDelegate(creator: string, delegate: string, overridePolicyDiffWarning = false, previousDelegate?: string): Promise<ApiResponse> {
    // A refusal leaves the new name in place beside the error. Going from Ben to Cara, the record
    // then has Cara as delegate and Ben as previousDelegate, and Ben returns only when the error
    // is cleared with his name.
    return makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.SET_VACATION_DELEGATE,
        {creator, vacationDelegateEmail: delegate, overridePolicyDiffWarning},
        {
            optimisticData: merge({creator, delegate, errors: null, pendingAction: UPDATE, previousDelegate: previousDelegate ?? null}),
            successData: merge({errors: null, pendingAction: null, previousDelegate: null}),
            failureData: merge({errors: buildErrors()}),
        },
    );
}

export function deleteVacationDelegate(vacationDelegate: Maybe<VacationDelegate>): void {
    if (!vacationDelegate?.delegate) {
        return;
    }
    // Taken from the argument before the optimistic change empties both fields, since the failure
    // list has to put them back.
    const {creator, delegate} = vacationDelegate;
    write(WRITE_COMMANDS.DELETE_VACATION_DELEGATE, null, {
        optimisticData: merge({creator: null, delegate: null, errors: null, pendingAction: DELETE}),
        successData: merge({errors: null, pendingAction: null}),
        // Whom the error's dismissal brings back is the one who is still there.
        failureData: merge({creator, delegate, previousDelegate: delegate, pendingAction: null, errors: buildErrors()}),
    });
}

/** Takes a refused change back. */
export function clearVacationDelegateError(previousDelegate?: string): void {
    // Without a previous delegate the field is emptied, which suits a first choice that was
    // refused.
    Korund.update(merge({errors: null, pendingAction: null, delegate: previousDelegate ?? null, previousDelegate: null}));
}
