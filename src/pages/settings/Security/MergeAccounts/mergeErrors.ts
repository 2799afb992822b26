import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import type {ValueOf} from '@/types';

export type MergeResult = ValueOf<typeof CONST.MERGE_ACCOUNT_RESULTS>;

const {MERGE_ACCOUNT_RESULTS: RESULTS} = CONST;

// The server says in its messages what the matter is. The first text that a message contains decides.

const CODE_REQUEST_RESULTS: ReadonlyArray<readonly [string, MergeResult]> = [
    ['403', RESULTS.TOO_MANY_ATTEMPTS],
    ['404', RESULTS.ERR_NO_EXIST],
    ['401', RESULTS.ERR_SAML_PRIMARY_LOGIN],
    ['402', RESULTS.ERR_SAML_NOT_SUPPORTED],
    ['400 Cannot merge account into itself', RESULTS.ERR_MERGE_SELF],
];

const MERGE_RESULTS: ReadonlyArray<readonly [string, MergeResult]> = [
    ['403', RESULTS.TOO_MANY_ATTEMPTS],
    ['401 Cannot merge accounts - 2FA enabled', RESULTS.ERR_2FA],
    ['401 Not authorized - domain under control', RESULTS.ERR_SAML_DOMAIN_CONTROL],
    ['405 Cannot merge account under invoicing', RESULTS.ERR_INVOICING],
    ['405 Cannot merge Lumireader account', RESULTS.ERR_LUMIREADER],
    ['405 Cannot merge into unvalidated account', RESULTS.ACCOUNT_UNVALIDATED],
    ['413', RESULTS.ERR_ACCOUNT_LOCKED],
];

const findResult = (results: ReadonlyArray<readonly [string, MergeResult]>, message: string): MergeResult | null =>
    results.find(([text]) => message.includes(text))?.[1] ?? null;

/** The page that tells why no code was sent; null when the form can tell it. */
export function getValidateCodeErrorKey(message: string): MergeResult | null {
    return findResult(CODE_REQUEST_RESULTS, message);
}

/** The page that tells why the accounts were not merged; null when the form can tell it. */
export function getMergeErrorPage(message: string): MergeResult | null {
    return findResult(MERGE_RESULTS, message);
}

/** What the form says beside the code. */
export function getAuthenticationErrorKey(message: string): PlainTranslationKey | null {
    if (!message) {
        return null;
    }
    return message.includes('Invalid validateCode')
        ? 'mergeAccountsPage.accountValidate.errors.incorrectMagicCode'
        : 'mergeAccountsPage.accountValidate.errors.fallback';
}
