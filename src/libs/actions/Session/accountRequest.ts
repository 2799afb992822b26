import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import type {UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Errors} from '@/types';

/**
 * The lists of a request about signing in: the account's record tells the forms how it goes. They are those of `buildRequestUpdates`, which the first
 * script has no room for.
 *
 * @param loadingForm the form that sends it
 */
export function buildAccountRequest(loadingForm: string | null = null): UpdateLists {
    const end = (errors: Errors | null) => [mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: false, loadingForm: null, errors})];
    return {
        optimisticData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {...CONST.DEFAULT_ACCOUNT_DATA, isLoading: true, loadingForm})],
        successData: end(null),
        failureData: end(getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')),
    };
}
