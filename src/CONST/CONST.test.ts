/*
 * Guards the rules between constants that their types can't express, so a change that breaks one
 * fails here and not in the app. The checks compare the merged table CONST with the files it comes
 * from, with COMMON_CONST, with the settings of the build, with the keys of the store and with the
 * English texts. Many of them filter a list down to the entries that break a rule and expect an
 * empty list, so a failure prints the offenders. The patterns are tried on sample texts instead.
 */
import {readdirSync} from 'node:fs';
import {CONFIG} from '@/CONFIG';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {en} from '@/languages/en';
import {COMMON_CONST, CONST} from '.';

/**
 * Lowers the whole name first, then drops each underscore and raises the letter after it:
 * "SOME_LONG_NAME" becomes "someLongName".
 */
const camelCase = (name: string) => name.toLowerCase().replace(/_(.)/g, (_match, letter: string) => letter.toUpperCase());

// The merged table can hold a name only once. A name in two files therefore stands twice in the
// collected list and once among the keys of CONST, and the two lists differ.
test('no name stands in two files, where the later one would win', () => {
    const files = readdirSync(__dirname).filter((file) => !/^(index|common)\.|\.test\./.test(file));
    const names = files.flatMap((file) => {
        // Files are loaded by name at run time, so a new one is checked without a change here.
        // Exports whose names don't end with "Constants" are passed over.
        const tables = Object.entries<object>(require(`./${file}`)).filter(([name]) => name.endsWith('Constants'));
        return tables.flatMap(([, table]) => Object.keys(table));
    });
    expect(names.sort()).toEqual(Object.keys(CONST).sort());
});

describe('values that share a list or a table differ', () => {
    test.each<[string, readonly unknown[]]>([
        ['ways to pay, and approving', [CONST.IOU.REPORT_ACTION_TYPE.APPROVE, CONST.IOU.PAYMENT_TYPE, CONST.PAYMENT_METHODS, CONST.REPORT.EXPORT_OPTIONS]],
        ['subjects of help pages', [CONST.REPORT.HELP_TYPE, CONST.REPORT.CHAT_TYPE]],
        ['owners of search columns', [CONST.SEARCH.DATA_TYPES, CONST.SEARCH.GROUP_BY]],
        ['columns of search results', [CONST.SEARCH.TABLE_COLUMNS]],
        ['keys that people type in searches', [CONST.SEARCH.SEARCH_USER_FRIENDLY_KEYS]],
        ['tabs, which are screens too', [CONST.TAB.NEW_CHAT, CONST.TAB.NEW_ROOM, CONST.TAB.SHARE, CONST.TAB.SPLIT, CONST.TAB.RECEIPT_PARTNERS]],
        ['names of report actions', [CONST.REPORT.ACTIONS.TYPE]],
        ['card feeds', [CONST.COMPANY_CARD.FEED_BANK_NAME]],
        ['answers of the server', [CONST.JSON_CODE]],
        ['system accounts', [CONST.ACCOUNT_ID]],
        ['pages of the bank set-up', [CONST.BANK_ACCOUNT.STEP]],
    ])('%s', (_name, groups) => {
        // Walks tables and lists of any depth. The test for a truthy value keeps null a leaf,
        // because its type is "object" too and Object.values would throw on it.
        const leaves = (value: unknown): unknown[] => (typeof value === 'object' && value ? Object.values(value).flatMap(leaves) : [value]);
        const values = leaves(groups);
        // indexOf finds the first place of a value, so a later copy is reported: of "a", "b", "a"
        // the last one stands at 2 but is found at 0.
        expect(values.filter((value, index) => values.indexOf(value) !== index)).toEqual([]);
    });
});

describe('tables that follow each other', () => {
    test('a violation is named by its key', () => {
        // Both sides are lowered, so only the letters must agree and a name may write "ID" in
        // capitals.
        const oddOnes = Object.entries(CONST.VIOLATIONS).filter(([key, name]) => camelCase(key).toLowerCase() !== name.toLowerCase());
        expect(oddOnes).toEqual([]);
    });

    test('the numbers of states and statuses grow along a report’s life', () => {
        // Object.values follows the order of declaration, so moving an entry fails as well as
        // renumbering it.
        expect(Object.values(CONST.REPORT.STATE_NUM)).toEqual([0, 1, 2, 3, 4]);
        expect(Object.values(CONST.REPORT.STATUS_NUM)).toEqual([0, 1, 2, 3, 4]);
    });

    test('the parts of the largest ID spell it', () => {
        // The sum needs BigInt: 18446744073709551615 lies far above 2^53 - 1, up to which a plain
        // number is exact. A part written as a number would lose its leading zeros.
        expect(`${CONST.MAX_64BIT_LEFT_PART}${CONST.MAX_64BIT_MIDDLE_PART}${CONST.MAX_64BIT_RIGHT_PART}`).toBe(String(2n ** 64n - 1n));
    });

    test('both domains of phone logins are one', () => {
        expect(CONST.SMS.DOMAIN).toBe(`@${COMMON_CONST.SMS.DOMAIN}`);
    });

    test('search results stand in for keys of the store', () => {
        // Widened to plain strings, because includes on a list of literal types would refuse other
        // keys.
        const keys: string[] = [...Object.values(KORUNDKEYS.COLLECTION), KORUNDKEYS.PERSONAL_DETAILS_LIST];
        expect(CONST.SEARCH.SNAPSHOT_KORUND_KEYS.filter((key) => !keys.includes(key))).toEqual([]);
    });

    test('every country has a name in the app’s language', () => {
        expect(Object.keys(en.allCountries).sort()).toEqual(Object.keys(CONST.ALL_COUNTRIES).sort());
    });

    test('both tables of export destinations agree, because they share their texts', () => {
        expect(CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE.VENDOR_BILL).toBe(CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE.VENDOR_BILL);
        // Compares only the entries named here, since the reimbursable table also has
        // JOURNAL_ENTRY, which the other lacks.
        expect(CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE).toMatchObject({
            VENDOR_BILL: CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE.VENDOR_BILL,
            CHECK: CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE.CHECK,
        });
    });

    test('every postal code sample fits its pattern', () => {
        // Samples are one text, parted by a comma and a blank. Another separator would leave them
        // joined and test them as one code.
        const wrong = Object.entries(CONST.COUNTRY_ZIP_REGEX_DATA).filter(([, {regex, samples}]) => samples.split(', ').some((sample) => !regex.test(sample)));
        expect(wrong).toEqual([]);
    });
});

describe('addresses', () => {
    test('sites and API roots of the build end with "/", because paths are added to them', () => {
        // SAML_URL is left out because it is the full address of a page, to which no path is
        // added.
        const urls = Object.entries(CONFIG.LEDGERRA).filter(([key]) => /_URL$|_ROOT$/.test(key) && key !== 'SAML_URL');
        expect(urls.filter(([, url]) => !/^https?:\/\/.*\/$/.test(url))).toEqual([]);
    });

    test('sites do not, because their paths begin with it', () => {
        const sites = [
            CONST.LEDGERRA_URL,
            CONST.STAGING_LEDGERRA_URL,
            CONST.INTERNAL_DEV_LEDGERRA_URL,
            CONST.NEW_LEDGERRA_URL,
            CONST.STAGING_NEW_LEDGERRA_URL,
            CONST.CLOUDFRONT_URL,
        ];
        expect(sites.filter((url) => url.endsWith('/'))).toEqual([]);
        // The port is added straight behind this address, so the address must end where the port
        // begins.
        expect(`${CONST.DEV_NEW_LEDGERRA_URL}${CONFIG.DEV_PORT}`).toMatch(/^http:\/\/localhost:\d+$/);
    });
});

describe('patterns', () => {
    test.each([
        ['ALL_EMOJIS', CONST.REGEX.ALL_EMOJIS],
        ['EMOJIS', CONST.REGEX.EMOJIS],
        ['EMOJI_NAME', CONST.REGEX.EMOJI_NAME],
        ['ANY_SPACE', CONST.REGEX.ANY_SPACE],
        ['NON_NUMERIC', CONST.REGEX.NON_NUMERIC],
        ['SPECIAL_CHARS_WITHOUT_NEWLINE', CONST.REGEX.SPECIAL_CHARS_WITHOUT_NEWLINE],
        ['VALIDATE_FOR_HTML_TAG_REGEX', CONST.VALIDATE_FOR_HTML_TAG_REGEX],
        ['VIOLATION_LIMIT_REGEX', CONST.VIOLATION_LIMIT_REGEX],
        ['EXTRACT_EMAIL', COMMON_CONST.REG_EXP.EXTRACT_EMAIL],
    ])('%s finds every match', (_name, pattern) => {
        // Without the flag "g", replace would change just the first match, and matchAll would
        // throw.
        expect(pattern.global).toBe(true);
    });

    test.each(['😀', '👍🏽', '❤️', '👩‍👩‍👧‍👦', '🇩🇪', '🏴󠁧󠁢󠁳󠁣󠁴󠁿', '1️⃣', '🧑🏿‍🚀'])('%s is one emoji', (emoji) => {
        // The digit behind the emoji must stay out of the match, although the keycap sample begins
        // with the same digit.
        expect(`a ${emoji}1`.match(CONST.REGEX.ALL_EMOJIS)).toEqual([emoji]);
    });

    test('a text that is split at blanks and emoji keeps them', () => {
        // Split keeps the separators because the pattern captures them. The empty text lies
        // between the blank and the emoji, which touch.
        expect('hi 😀@jo'.split(CONST.REGEX.SPACE_OR_EMOJI)).toEqual(['hi', ' ', '', '😀', '@jo']);
    });

    test.each([
        ['PHONE_NUMBER', CONST.REGEX.PHONE_NUMBER, '+15005550006', '+1 500'],
        ['DIGITS_AND_PLUS', CONST.REGEX.DIGITS_AND_PLUS, '+1 (500) 555-0006', 'route 66'],
        ['DISTANCE_MERCHANT', CONST.REGEX.DISTANCE_MERCHANT, '12.5 mi @ $0.73 / mi', 'Bar @ 5'],
        ['ATTACHMENT_ID', CONST.REGEX.ATTACHMENT_ID, 'https://x.test/chat-attachments/42/a.png', 'https://x.test/receipts/42'],
        ['GENERIC_ZIP_CODE_REGEX', CONST.GENERIC_ZIP_CODE_REGEX, 'AB-12 3', '12345678901'],
        ['TIME_STARTS_01', CONST.REGEX.TIME_STARTS_01, '1:30 PM', '11:30 PM'],
        ['DATE_TIME_FORMAT', CONST.REGEX.DATE_TIME_FORMAT, '01-31 1:30 PM', '1:30 PM'],
        ['SWIFT_BIC', CONST.BANK_ACCOUNT.REGEX.SWIFT_BIC, 'DEUTDEFF500', 'DEUT-DE'],
    ])('%s', (_name, pattern, fits, doesNot) => {
        // Both texts go through one pattern object, so a pattern with the flag "g" would start the
        // second test where the first match ended. "11:30 PM" shows that finding "1:30 PM" inside
        // a longer time is not enough.
        expect([pattern.test(fits), pattern.test(doesNot)]).toEqual([true, false]);
    });
});

describe('beginnings and parts', () => {
    test.each([
        ['new rates are counted by a beginning that the default rate lacks', [CONST.CUSTOM_UNITS.DEFAULT_RATE], CONST.CUSTOM_UNITS.NEW_RATE],
        [
            'no other attribute contains that of a file’s old place',
            [CONST.ATTACHMENT_SOURCE_ATTRIBUTE, CONST.ATTACHMENT_PREVIEW_ATTRIBUTE, CONST.ATTACHMENT_ID_ATTRIBUTE],
            CONST.ATTACHMENT_OPTIMISTIC_SOURCE_ATTRIBUTE,
        ],
        ['no bank feed looks like the system’s own card', Object.values(CONST.COMPANY_CARD.FEED_BANK_NAME), CONST.LEDGERRA_CARD.BANK],
    ])('%s', (_name, others, part) => {
        // Looks for the part anywhere in the others, not only at their beginning. The other
        // direction isn't tested.
        expect(others.filter((other) => other.includes(part))).toEqual([]);
    });
});
