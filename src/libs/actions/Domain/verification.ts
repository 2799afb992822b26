import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {read, write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Domain} from '@/types';

const {DOMAIN} = KORUNDKEYS.COLLECTION;
const {CREATE_DOMAIN_FORM} = KORUNDKEYS.FORMS;

const inRecord = (domainAccountID: number, change: MergeInput<Domain>) => [mergeUpdate(memberKey(DOMAIN, domainAccountID), change)];

/** The form waits for the answer: only the server can make a domain. */
export function createDomain(domainName: string): void {
    write(
        WRITE_COMMANDS.CREATE_DOMAIN,
        {domainName},
        {
            optimisticData: [mergeUpdate(CREATE_DOMAIN_FORM, {hasCreationSucceeded: null, isLoading: true, errors: null})],
            successData: [mergeUpdate(CREATE_DOMAIN_FORM, {hasCreationSucceeded: true, isLoading: null})],
            failureData: [
                mergeUpdate(CREATE_DOMAIN_FORM, {isLoading: null, errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')}),
            ],
        },
    );
}

export function resetCreateDomainForm(): void {
    Korund.set(CREATE_DOMAIN_FORM, null);
}

/** Fetches the text that the company publishes to prove that the domain is its own. */
export function getDomainValidationCode(domainAccountID: number, domainName: string): void {
    read(
        READ_COMMANDS.GET_DOMAIN_VALIDATE_CODE,
        {domainName},
        {
            optimisticData: inRecord(domainAccountID, {isValidateCodeLoading: true, validateCodeError: null}),
            successData: inRecord(domainAccountID, {isValidateCodeLoading: null}),
            failureData: inRecord(domainAccountID, {
                isValidateCodeLoading: null,
                validateCodeError: getMicroSecondKorundErrorWithTranslationKey('domain.verifyDomain.codeFetchError'),
            }),
        },
    );
}

/** Has the server look for the published text. */
export function validateDomain(domainAccountID: number, domainName: string): void {
    write(
        WRITE_COMMANDS.VALIDATE_DOMAIN,
        {domainName},
        {
            optimisticData: inRecord(domainAccountID, {isValidationPending: true, domainValidationError: null, hasValidationSucceeded: null}),
            successData: inRecord(domainAccountID, {isValidationPending: null, hasValidationSucceeded: true}),
            failureData: inRecord(domainAccountID, {
                isValidationPending: null,
                domainValidationError: getMicroSecondKorundErrorWithTranslationKey('domain.verifyDomain.genericError'),
            }),
        },
    );
}

export function resetDomainValidationError(domainAccountID: number): void {
    Korund.update(inRecord(domainAccountID, {domainValidationError: null}));
}

/** Brings what the device has of a domain up to date. */
export function openDomainInitialPage(domainName: string): void {
    read(READ_COMMANDS.OPEN_DOMAIN_INITIAL_PAGE, {domainName});
}
