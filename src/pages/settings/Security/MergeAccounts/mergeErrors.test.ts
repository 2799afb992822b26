/*
 * Checks how the server's messages about merging accounts turn into a result page and into the
 * text beside the code.
 */
import {getAuthenticationErrorKey, getMergeErrorPage, getValidateCodeErrorKey} from './mergeErrors';

// The third message contains both '401' and '400 Cannot merge account into itself'. The '401'
// entry stands earlier in its table, so samlPrimaryLogin wins over sameAccount.
test.each([
    ['403 Too many attempts', 'tooManyAttempts'],
    ['404 Account does not exist', 'noSuchAccount'],
    ['401 with 400 Cannot merge account into itself', 'samlPrimaryLogin'],
    ['400 Cannot merge account into itself', 'sameAccount'],
    ['500 Something else', null],
])('no code was sent because of "%s": %s', (message, result) => {
    expect(getValidateCodeErrorKey(message)).toBe(result);
});

// A null page leaves the matter to the form.
test.each([
    ['401 Cannot merge accounts - 2FA enabled', 'twoFactorAuth', 'fallback'],
    ['405 Cannot merge into unvalidated account', 'accountUnvalidated', 'fallback'],
    ['413 Account is locked', 'accountLocked', 'fallback'],
    ['401 Something else', null, 'fallback'],
    ['Invalid validateCode', null, 'incorrectMagicCode'],
])('the merge failed with "%s": page %s, or "%s" beside the code', (message, page, errorKey) => {
    expect(getMergeErrorPage(message)).toBe(page);
    expect(getAuthenticationErrorKey(message)).toBe(`mergeAccountsPage.accountValidate.errors.${errorKey}`);
});
