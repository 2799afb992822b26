/*
 * Joins another account to this one in two requests: the first has a code sent to the other login,
 * the second hands that code in. Each request keeps its progress in an object of its own under the
 * ACCOUNT key, so that resetting one leaves the other as it is. The two clearing functions change
 * only the store and send nothing.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {parsePhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {appendCountryCode} from '@/libs/text/LoginUtils';
import type {Account} from '@/types';
import {buildRequestUpdatesIn} from './settings/buildRequestUpdates';

type CodeRequest = NonNullable<Account['getValidateCodeForAccountMerge']>;
type Merge = NonNullable<Account['mergeWithValidateCode']>;

const updateCodeRequest = (getValidateCodeForAccountMerge: MergeInput<CodeRequest>) => mergeUpdate(KORUNDKEYS.ACCOUNT, {getValidateCodeForAccountMerge});
const updateMerge = (mergeWithValidateCodeState: MergeInput<Merge>) => mergeUpdate(KORUNDKEYS.ACCOUNT, {mergeWithValidateCode: mergeWithValidateCodeState});

/** The other account's login in the form in which the server knows it. */
export function getLoginToMerge(login: string, countryCode: number): string {
    // A phone number goes out in its E.164 form, without the SMS domain and with the country code.
    // Whatever doesn't parse as a possible number, such as an email address, is only put in lower
    // case.
    const {possible, number} = parsePhoneNumber(appendCountryCode(Str.removeSMSDomain(login), countryCode));
    return possible && number?.e164 ? number.e164 : login.toLowerCase();
}

/** Sends a code to the other account, whose owner has to agree. */
export function requestValidationCodeForAccountMerge(login: string, validateCodeResent = false, countryCode: number = CONST.DEFAULT_COUNTRY_CODE): void {
    // Both flags are lowered first, so that an earlier success doesn't show while the new request
    // runs. Just one of them is raised in `done`: a first sending gives validateCodeSent, a resend
    // gives validateCodeResent and leaves validateCodeSent false.
    write(
        WRITE_COMMANDS.GET_VALIDATE_CODE_FOR_ACCOUNT_MERGE,
        {email: getLoginToMerge(login, countryCode)},
        joinUpdateLists(
            {optimisticData: [updateCodeRequest({validateCodeSent: false, validateCodeResent: false})]},
            buildRequestUpdatesIn<CodeRequest>((change) => [updateCodeRequest(change)], 'isLoading', {
                done: {validateCodeSent: !validateCodeResent, validateCodeResent},
            }),
        ),
    );
}

/** Moves everything of the other account into this one. */
export function mergeWithValidateCode(email: string, validateCode: string): void {
    // The email is sent as given, without the conversion that the code request does through
    // `getLoginToMerge`.
    write(
        WRITE_COMMANDS.MERGE_WITH_VALIDATE_CODE,
        {email, validateCode},
        joinUpdateLists(
            {optimisticData: [updateMerge({isAccountMerged: false})]},
            buildRequestUpdatesIn<Merge>((change) => [updateMerge(change)], 'isLoading', {done: {isAccountMerged: true}}),
        ),
    );
}

export function clearGetValidateCodeForAccountMerge(): void {
    Korund.update([updateCodeRequest({errors: null, validateCodeSent: false, validateCodeResent: false, isLoading: false})]);
}

export function clearMergeWithValidateCode(): void {
    Korund.update([updateMerge({errors: null, isLoading: false, isAccountMerged: false})]);
}
