/*
 * Supplies what is needed to pay people in other currencies: the fields of a bank account by
 * country, the choices a company has when it introduces itself, and a page on which an
 * authorization form is signed. The account fields join a country's own numbers, or an IBAN, to a
 * common set about the bank and the holder. The choices are worded and their amounts formatted for
 * the account that asks. The signature page builds its PDF in the browser and offers it as a
 * download, so it needs no answer from the server.
 */
import {COMMON_CONST, CONST} from '@/CONST';
import type {CorpayFormField, CorpayPicklist} from '@/types';
import {buildPage} from '../dev/page';
import {escapeHTML} from '../records/builders';
import type {RecordStore} from '../records/RecordStore';
import {getLocale, getWords} from '../words';
import type {OutsideSystem} from './system';

/** Means no answer in every language, and the app doesn't offer it. */
const {CORPAY_UNDEFINED_OPTION_VALUE} = CONST.NON_USD_BANK_ACCOUNT;

/**
 * Patterns are kept as text because fields are plain data. This one counts any characters, so "A"
 * fails and "AB" passes.
 */
const NOT_EMPTY = {regEx: '^.{2,}$', errorMessage: 'Please enter at least two characters.'};
/**
 * Six letters and two letters or digits, then three more or none. "ABCDEF12" passes with 8 and
 * "ABCDEF12345" with 11, while 9 or 10 characters fail.
 */
const SWIFT = {regEx: '^[A-Za-z]{6}[A-Za-z0-9]{2}([A-Za-z0-9]{3})?$', errorMessage: 'Please enter 8 or 11 letters and digits.'};

/**
 * The rule becomes a list of one. A field that names no rule must hold two characters, and every
 * field is required unless the caller says otherwise.
 */
const field = (id: string, label: string, rule = NOT_EMPTY, isRequired = true): CorpayFormField => ({id, label, isRequired, validationRules: [rule]});

/** How the accounts of a country are numbered. Countries that are not named have no payments yet. */
const NUMBERS: Readonly<Record<string, CorpayFormField[]>> = {
    AU: [
        field('accountNumber', 'Account number', {regEx: '^\\d{4,10}$', errorMessage: 'Please enter 4 to 10 digits.'}),
        field('routingCode', 'BSB', {regEx: '^\\d{3}-?\\d{3}$', errorMessage: 'Please enter six digits.'}),
    ],
    CA: [
        field('accountNumber', 'Account number', {regEx: '^\\d{7,12}$', errorMessage: 'Please enter 7 to 12 digits.'}),
        // Cheques and electronic payments write these two in different orders, so each stands alone.
        field('routingCode', 'Transit number', {regEx: '^\\d{5}$', errorMessage: 'Please enter five digits.'}),
        field('bankInstitutionNumber', 'Institution number', {regEx: '^\\d{3}$', errorMessage: 'Please enter three digits.'}),
    ],
    GB: [
        field('accountNumber', 'Account number', {regEx: '^\\d{8}$', errorMessage: 'Please enter eight digits.'}),
        field('routingCode', 'Sort code', {regEx: '^\\d{2}-?\\d{2}-?\\d{2}$', errorMessage: 'Please enter six digits.'}),
    ],
};

/**
 * Spaces count towards the 11 to 34 characters after the first four. In the example of the
 * message, 23 characters follow "DE89", spaces included. Only the shape is tested, not whether the
 * check digits fit.
 */
const IBAN = field('accountNumber', 'IBAN', {
    regEx: '^[A-Za-z]{2}\\d{2}[A-Za-z0-9 ]{11,34}$',
    errorMessage: 'Please enter an IBAN, such as DE89 3704 0044 0532 0130 00.',
});

const provinces = Object.values(COMMON_CONST.PROVINCES).map(({provinceISO: code, provinceName: name}) => ({code, name}));
/**
 * The provinces hang on `links` rather than on `valueSet`, which the holder's country uses, so
 * whoever reads the fields has to look in both places.
 */
const PROVINCE: CorpayFormField = {id: 'accountHolderRegion', label: 'Province', isRequired: true, links: [{content: {regions: provinces}}]};

/** British accounts have numbers of their own, whatever their currency. */
export const isNumberedByIBAN = (countryISO: string): boolean => CONST.EURO_ACCOUNT_COUNTRIES.includes(countryISO) && !Object.hasOwn(NUMBERS, countryISO);

/** What the provider wants to know of an account there. Nothing for a country to which it pays nobody. */
export function findBankFields(countryISO: string): CorpayFormField[] | undefined {
    // A country's own entry wins over the IBAN, and a country with neither gives undefined.
    // `Object.hasOwn` keeps a code such as "constructor" from finding something inherited by the
    // object.
    const numbers = Object.hasOwn(NUMBERS, countryISO) ? NUMBERS[countryISO] : isNumberedByIBAN(countryISO) ? [IBAN] : undefined;
    const countries = Object.entries(CONST.ALL_COUNTRIES).map(([code, text]) => ({id: code, code, text}));
    // Undefined passes straight through. Otherwise nine common fields follow the numbers:
    // Australia gets 2 + 9 = 11, a country with an IBAN 1 + 9 = 10, and Canada 3 + 9 = 12 and the
    // province, 13 in all.
    return (
        numbers && [
            ...numbers,
            field('swiftBicCode', 'SWIFT/BIC code', SWIFT),
            field('bankName', 'Bank name'),
            field('bankAddressLine1', "Bank's address"),
            field('bankCity', "Bank's city"),
            field('accountHolderName', "Account holder's name"),
            {...field('accountHolderCountry', "Account holder's country"), valueSet: countries},
            field('accountHolderAddress1', "Account holder's address"),
            field('accountHolderCity', "Account holder's city"),
            ...(countryISO === 'CA' ? [PROVINCE] : []),
            field('accountHolderPostal', "Account holder's postal code"),
        ]
    );
}

/**
 * Names are positions counted from one, as text: the first entry is "1", the second "2". Putting
 * an entry in the middle therefore renames all that follow it.
 */
const list = (names: readonly string[]): CorpayPicklist => names.map((stringValue, index) => ({name: String(index + 1), stringValue}));

/** From which a company chooses what it is, and how much it pays. */
export function buildOnboardingLists(store: RecordStore, accountID: number) {
    const {applicantTypes, between, businessTypes, lessThan, moreThan, trades} = getWords(store, accountID);
    // `format` can be taken off its formatter because Intl binds it to the object it came from.
    const {format} = new Intl.NumberFormat(getLocale(store, accountID));
    // Two bounds make three choices. With 1000 and 10,000 they are less than the low one, between
    // the two, and more than the high one.
    const listRanges = (low: number, high: number) => list([lessThan(format(low)), between(format(low), format(high)), moreThan(format(high))]);
    // In the two lists that begin with the undefined option, that option takes the name "1" and
    // the real choices start at "2". The other lists start with a real choice.
    return {
        AnnualVolumeRange: listRanges(100_000, 1_000_000),
        ApplicantType: list([CORPAY_UNDEFINED_OPTION_VALUE, ...applicantTypes]),
        BusinessType: list([CORPAY_UNDEFINED_OPTION_VALUE, ...businessTypes]),
        NatureOfBusiness: list(trades),
        TradeVolumeRange: listRanges(1000, 10_000),
    };
}

const STYLE = `form { display: grid; gap: 12px; margin: 24px 0; } input { padding: 12px; border: 1px solid var(--line); border-radius: 8px; }
button { padding: 14px 20px; border-radius: 24px; border: 0; background: var(--main); color: var(--on-main); font-weight: 700; }`;

/** Whoever signs gets the form as a file, which the app wants next. */
function buildForm(country: string): string {
    // Backslashes are doubled because this template is read once here and again as a script by the
    // browser. Parentheses and backslashes are dropped from the name, since they have a meaning
    // inside a PDF string. The order of `parts` matters: each object is numbered by its place, and
    // references such as `3 0 R` rely on that. `Size 6` is the five objects and the entry for
    // number zero.
    return `<h1>Authorization form</h1><p class="soft">A stand-in of the local server${country && ` for ${escapeHTML(country)}`}.</p>
        <p>I allow the bank to debit the account of my company.</p>
        <form><input name="name" aria-label="Name" value="A. Director" required><input name="day" aria-label="Date" type="date" required><button>Sign</button></form>
        <script>const form = document.querySelector('form');
        form.day.valueAsDate = new Date();
        form.onsubmit = (event) => {
            event.preventDefault();
            const text = 'BT /F1 18 Tf 72 720 Td (Signed by ' + form.name.value.replace(/[()\\\\]/g, '') + ' on ' + form.day.value + ') Tj ET';
            const parts = ['<</Type/Catalog/Pages 2 0 R>>', '<</Type/Pages/Kids[3 0 R]/Count 1>>',
                '<</Type/Page/Parent 2 0 R/MediaBox[0 0 612 792]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
                '<</Length ' + text.length + '>>stream\\n' + text + '\\nendstream', '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>'];
            const body = parts.map((part, index) => (index + 1) + ' 0 obj' + part + 'endobj\\n').join('');
            const link = document.createElement('a');
            link.href = URL.createObjectURL(new Blob(['%PDF-1.4\\n' + body + 'trailer<</Root 1 0 R/Size 6>>\\n%%EOF'], {type: 'application/pdf'}));
            link.download = 'authorization.pdf';
            link.click();
        };</script>`;
}

/** Pays people in other currencies than the dollar. */
export const corpay: OutsideSystem<'refusedAccount' | 'refusedCompany' | 'refusedOwner' | 'refusedSigner'> = {
    name: 'corpay',
    troubles: ['refusedAccount', 'refusedCompany', 'refusedOwner', 'refusedSigner'],
    pages: [
        {
            path: '/dev/signature',
            // A missing country becomes an empty string, and the form then leaves out the words
            // "for" and the country.
            open: ({url}) => ({html: buildPage('Authorization form', buildForm(url.searchParams.get('country') ?? ''), STYLE)}),
        },
    ],
};
