import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {parsePhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {appendCountryCode} from '@/libs/text/LoginUtils';
import type {Account} from '@/types';

const updateCodeRequest = (getValidateCodeForAccountMerge: MergeInput<Account['getValidateCodeForAccountMerge']>) =>
    mergeUpdate(KORUNDKEYS.ACCOUNT, {getValidateCodeForAccountMerge});
const updateMerge = (mergeWithValidateCodeState: MergeInput<Account['mergeWithValidateCode']>) =>
    mergeUpdate(KORUNDKEYS.ACCOUNT, {mergeWithValidateCode: mergeWithValidateCodeState});

/** The other account's login in the form in which the server knows it. */
export function getLoginToMerge(login: string, countryCode: number): string {
    const {possible, number} = parsePhoneNumber(appendCountryCode(Str.removeSMSDomain(login), countryCode));
    return possible && number?.e164 ? number.e164 : login.toLowerCase();
}

/** Sends a code to the other account, whose owner has to agree. */
export function requestValidationCodeForAccountMerge(login: string, validateCodeResent = false, countryCode: number = CONST.DEFAULT_COUNTRY_CODE): void {
    write(
        WRITE_COMMANDS.GET_VALIDATE_CODE_FOR_ACCOUNT_MERGE,
        {email: getLoginToMerge(login, countryCode)},
        {
            optimisticData: [updateCodeRequest({isLoading: true, validateCodeSent: false, validateCodeResent: false, errors: null})],
            successData: [updateCodeRequest({isLoading: false, validateCodeSent: !validateCodeResent, validateCodeResent, errors: null})],
            failureData: [updateCodeRequest({isLoading: false, validateCodeSent: false, validateCodeResent: false})],
        },
    );
}

/** Moves everything of the other account into this one. */
export function mergeWithValidateCode(email: string, validateCode: string): void {
    write(
        WRITE_COMMANDS.MERGE_WITH_VALIDATE_CODE,
        {email, validateCode},
        {
            optimisticData: [updateMerge({isLoading: true, isAccountMerged: false, errors: null})],
            successData: [updateMerge({isLoading: false, isAccountMerged: true, errors: null})],
            failureData: [updateMerge({isLoading: false, isAccountMerged: false})],
        },
    );
}

export function clearGetValidateCodeForAccountMerge(): void {
    Korund.update([updateCodeRequest({errors: null, validateCodeSent: false, validateCodeResent: false, isLoading: false})]);
}

export function clearMergeWithValidateCode(): void {
    Korund.update([updateMerge({errors: null, isLoading: false, isAccountMerged: false})]);
}
