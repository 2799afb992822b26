/*
 * Pins down how the answers for a bank account are prefilled, checked and put into the form in
 * which they are sent. The cases call plain functions with literal values and render nothing.
 * English texts are loaded first because error messages are compared in translated form. Two
 * complete records, one of a person and one of a company, serve as the base from which the tables
 * change a field or two to see where the questions go on.
 */
import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';
import {listProviderChoices} from '@/libs/model/BankAccountUtils';
import {getPermittedDecimalSeparator} from '@/libs/text/CurrencyUtils';
import {translateLocal as translate} from '@/libs/text/Localize';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {getBankAccountFields, getDefaultCompanyWebsite, getFieldsForStep, getSubStepValues, getValueSetOptions} from './form/values';
import {validateNumbers} from './usd/bankInfo/validateNumbers';
import {getInitialSubStepForBusinessInfo, toCompanyAnswers} from './usd/company/answers';
import {getInitialSubStepForPersonalInfo} from './usd/requestor/getInitialSubStepForPersonalInfo';
import {buildAmountPattern, filterInput} from './usd/validation/amounts';

const {BUSINESS_INFO_STEP, PERSONAL_INFO_STEP, ADDITIONAL_DATA} = ReimbursementAccountInputIDs;
const {STEP} = CONST.BANK_ACCOUNT;

beforeAll(() => IntlStore.load('en'));

test('what was typed comes first, even where it was emptied', () => {
    const achData = {firstName: 'Ada', lastName: 'Okafor', corpay: {lastName: 'Nobody', dob: '1990-02-03'}};
    // An undefined ssnLast4 counts as not typed, unlike the empty firstName. lastName stands both
    // in achData and in corpay, and the outer one wins; dob is found only in corpay. What is found
    // nowhere becomes an empty string.
    const values = getSubStepValues(PERSONAL_INFO_STEP, {firstName: '', ssnLast4: undefined}, {achData});
    expect(values).toMatchObject({firstName: '', lastName: 'Okafor', dob: '1990-02-03', ssnLast4: ''});
    // The number of an account in euros is none in dollars.
    expect(getSubStepValues({ACCOUNT_NUMBER: 'accountNumber'}, {}, {achData: {accountNumber: 'XXXXXX3000', currency: 'EUR'}})).toEqual({accountNumber: ''});
    // This field starts as an empty list where the text fields start as an empty string.
    const {ACH_AUTHORIZATION_FORM} = ADDITIONAL_DATA.CORPAY;
    expect(getSubStepValues({ACH_AUTHORIZATION_FORM}, undefined, undefined)).toEqual({achAuthorizationForm: []});
});

test('a draft takes over only what the server has', () => {
    const fields = getFieldsForStep(STEP.REQUESTOR);
    expect(fields).toContain('requestorAddressZipCode');
    // companyName belongs to another step and is dropped. The empty lastName is kept, because it
    // is present in the data.
    expect(getBankAccountFields(fields, {firstName: 'Ada', lastName: '', companyName: 'Mill'})).toEqual({firstName: 'Ada', lastName: ''});
    // These steps have no fields to take over, and asking for them gives empty lists.
    expect([STEP.COUNTRY, STEP.BENEFICIAL_OWNERS, STEP.ACH_CONTRACT, STEP.VALIDATION, STEP.ENABLE].flatMap(getFieldsForStep)).toEqual([]);
});

test('a company mostly has its website where its mails come from', () => {
    // The part after the @ is what counts. A public domain gives no website, unless the third
    // argument is true, which overrides that.
    const session = {email: 'ada@mill.example'};
    expect(getDefaultCompanyWebsite(session, undefined)).toBe('https://www.mill.example');
    expect(getDefaultCompanyWebsite(session, {isFromPublicDomain: true})).toBe('');
    expect(getDefaultCompanyWebsite(session, {isFromPublicDomain: true}, true)).toBe('https://www.mill.example');
});

test('options of the provider without a code or a text are left out', () => {
    expect(
        getValueSetOptions({
            valueSet: [
                {code: 'A', text: 'SAVINGS ACCOUNT'},
                {code: '', text: 'X'},
                {code: 'B', text: ''},
            ],
        }),
    ).toEqual({A: 'Savings Account'});
    // A field without a value set gives an empty object and does not throw.
    expect(getValueSetOptions({})).toEqual({});
    // Other lists have IDs, or are the regions of a country.
    const links = [{content: {regions: [{code: 'ON', name: 'Ontario'}]}}];
    // An id serves where there is no code. The first call has both a value set and links, and
    // there the value set wins; regions are used only in its absence.
    expect([listProviderChoices({valueSet: [{id: '1', text: 'Checking'}], links}), listProviderChoices({links})]).toEqual([
        [{code: '1', text: 'Checking'}],
        [{code: 'ON', text: 'Ontario'}],
    ]);
});

/**
 * Complete on purpose, so that each case below lacks just what it names.
 */
const person = {
    firstName: 'Ada',
    lastName: 'Okafor',
    dob: '1990-02-03',
    ssnLast4: '1234',
    requestorAddressStreet: '12 Mill Lane',
    requestorAddressCity: 'Portland',
    requestorAddressState: 'OR',
    requestorAddressZipCode: '97205',
};

// The number is the first step with a gap. ssnLast4 belongs to step 2 and the address to step 3,
// so with both missing the answer is 2. Nothing is missing at 4.
test.each([
    [{firstName: ''}, 0],
    [{dob: ''}, 1],
    [{ssnLast4: '', requestorAddressCity: ''}, 2],
    [{requestorAddressZipCode: ''}, 3],
    [{}, 4],
])('without %j the questions about the person go on at %i', (missing, index) => {
    expect(getInitialSubStepForPersonalInfo({...person, ...missing})).toBe(index);
});

/**
 * The website without a scheme and the phone number with brackets both pass as they are: the
 * unchanged record reaches 9.
 */
const company = {
    companyName: 'Mill',
    companyTaxID: '123456789',
    website: 'mill.example',
    companyPhone: '(503) 555-0142',
    hasNoConnectionToCannabis: true,
    addressStreet: '12 Mill Lane',
    addressCity: 'Portland',
    addressState: 'OR',
    addressZipCode: '97205',
    incorporationType: 'LLC',
    incorporationDate: '2020-02-03',
    incorporationState: 'OR',
    industryCode: '541511',
};

// An invalid answer counts like a missing one, so the website 'mill' leads back to 2. Where two
// are empty, the earlier step wins.
test.each([
    [{companyName: '', website: ''}, 0],
    [{companyTaxID: ''}, 1],
    [{website: 'mill'}, 2],
    [{companyPhone: ''}, 3],
    [{addressZipCode: ''}, 4],
    [{incorporationType: ''}, 5],
    [{incorporationDate: ''}, 6],
    [{incorporationState: ''}, 7],
    [{industryCode: ''}, 8],
    [{}, 9],
])('with %j the questions about the company go on at %i', (change, index) => {
    expect(getInitialSubStepForBusinessInfo({...company, ...change})).toBe(index);
});

test('the bank gets the whole address of the website and the whole number', () => {
    // A scheme is put before the website, and the phone number shrinks to its digits behind the
    // country code.
    expect(toCompanyAnswers(company)).toMatchObject({website: 'http://mill.example', companyPhone: '+15035550142'});
    // With nothing answered the results stay empty: no bare scheme and no lone country code may
    // come out.
    const values = getSubStepValues(BUSINESS_INFO_STEP, undefined, undefined);
    expect(toCompanyAnswers(values)).toMatchObject({website: '', companyPhone: '', hasNoConnectionToCannabis: undefined});
});

// Spaces within and around the numbers do no harm, and a masked account number passes. With the
// usual weights 3, 7, 1 for US routing numbers, 011401533 adds up to 27 + 28 + 5 = 60, a multiple
// of ten. Ending in 4 it gives 61 and is refused.
test.each([
    ['011401533', ' 1111222233334711 ', {}],
    ['011 401 533', '1111 2222 3333 4711', {}],
    ['011401533', 'XXXXXX4711', {}],
    ['', '', {routingNumber: 'common.error.fieldRequired', accountNumber: 'common.error.fieldRequired'}],
    ['011401534', '123', {routingNumber: 'bankAccount.error.routingNumber', accountNumber: 'bankAccount.error.accountNumber'}],
    ['011401533', '011401533', {accountNumber: 'bankAccount.error.routingAndAccountNumberCannotBeSame'}],
] as const)('routing number "%s" with account "%s"', (routingNumber, accountNumber, errors) => {
    // The table names translation keys, while validateNumbers returns finished texts, so the keys
    // are translated before comparing.
    const expected = Object.fromEntries(Object.entries(errors).map(([field, key]) => [field, translate(key)]));
    expect(validateNumbers({routingNumber, accountNumber}, translate)).toEqual(expected);
});

// Zeros at the front and at the end of the fraction go, but the point stays: '1.00' becomes '1.'
// and '0.50' becomes '.5'. A comma is read as a point. Nine whole digits, more decimals than the
// currency has, an amount of zero, words and a missing value all give an empty string.
test.each([
    ['0.50', 'USD', '.5'],
    ['0,05', 'USD', '.05'],
    ['1.00', 'USD', '1.'],
    [' 007 ', 'USD', '7'],
    ['120', 'USD', '120'],
    ['12345678', 'USD', '12345678'],
    ['123456789', 'USD', ''],
    ['0.123', 'USD', ''],
    ['1.5', 'JPY', ''],
    ['0', 'USD', ''],
    ['0.00', 'USD', ''],
    ['five', 'USD', ''],
    [undefined, 'USD', ''],
])('the deposit "%s" in %s is "%s" for the bank', (amount, currency, expected) => {
    const separators = getPermittedDecimalSeparator('.');
    expect(filterInput(amount, buildAmountPattern(currency, separators), separators)).toBe(expected);
});
