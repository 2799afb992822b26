/*
 * Checks the plain functions behind the set-up pages, without drawing anything: which page to
 * start from, which errors to show, and which stored answers still count. Most tables start from a
 * complete set of answers and change a little of it, so that the expected page or error follows
 * from that change alone. The English texts have to be loaded first, since some errors are
 * compared as translated text.
 */
import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';
import {translateLocal as translate} from '@/libs/text/Localize';
import type {CorpayFormField} from '@/types';
import {CONSENT_INPUTS, type Consent} from './agreements/consents';
import {validateConsents} from './agreements/validateConsents';
import {
    findBankErrors,
    getBankInfoStepValues,
    getInitialSubStepForBusinessInfoStep as getFirstBankPage,
    getInputKeysForBankInfoStep,
    getKnownAccount,
    isBankInfoSaved,
} from './bank/fields';
import {type CompanyAnswers, getCompanyCountry, getInitialSubStepForBusinessInfoStep as getFirstCompanyQuestion} from './company/answers';
import {getListOptionsFromCorpayPicklist} from './picklists';
import {validateSignerEmails} from './signer/validateSignerEmails';

// The result of load is returned, so that Jest waits for it if it is a promise.
beforeAll(() => IntlStore.load('en'));

/**
 * A marker of its own, so that the message for an empty field can't be mistaken for the message of
 * a rule.
 */
const REQUIRED = 'required';
const rule = (regEx: string | undefined, errorMessage: string) => ({regEx, errorMessage});
/**
 * The label equals the id unless a case replaces it. The IBAN cases below do so, and keep the id
 * 'a' under which their value is looked up.
 */
const field = (id: string, rules?: CorpayFormField['validationRules'], isRequired = true): CorpayFormField => ({
    id,
    label: id,
    isRequired,
    validationRules: rules,
});

describe('what the provider wants to know of an account', () => {
    // The holder's field stands first on purpose of the grouping: pages go by group, not by the
    // provider's order, so an empty holder name leads to page 1 and not 0.
    const provided = {formFields: [field('myaccountHolderName'), field('accountNumber', [rule('\\d{4}', 'Four digits')]), field('routingCode')]};
    const whole = {myaccountHolderName: 'Mill', accountNumber: '1234', routingCode: '7'};

    // Page 0 is the account, 1 its holder, 2 the summary. '123' breaks the four-digit rule, but
    // '123456' passes, because the expression has no anchors and finds four digits within it. With
    // both groups incomplete the account comes first.
    test.each([
        [{accountNumber: ''}, 0],
        [{accountNumber: '123'}, 0],
        [{accountNumber: '123456'}, 2],
        [{myaccountHolderName: ''}, 1],
        [{myaccountHolderName: '', routingCode: ''}, 0],
        [{}, 2],
    ])('with %j it goes on at page %i', (change, page) => {
        expect(getFirstBankPage({...whole, ...change}, provided)).toBe(page);
        // Without the provider's fields nothing can be judged, so even complete values start at
        // page 0.
        expect(getFirstBankPage(whole, {})).toBe(0);
        expect(getInputKeysForBankInfoStep(undefined)).toEqual({});
    });

    // An empty optional field is still held against its rules, so '.' refuses it. Of several
    // broken rules the last one speaks: '3' breaks both '^1' and '2$' and gets 'A two'. Gaps are
    // closed before the check, so '1234 5678' matches eight digits. The two wrong IBANs have the
    // right length and fail on their check digits.
    test.each<[string, CorpayFormField, string, string | undefined]>([
        ['nothing', field('a'), '', REQUIRED],
        ['nothing, which need not be there', field('a', undefined, false), '', undefined],
        ['nothing, where a rule wants something', field('a', [rule('.', 'One letter')], false), '', 'One letter'],
        ['what breaks two rules', field('a', [rule('^1', 'A one'), rule('2$', 'A two')]), '3', 'A two'],
        ['a longer number', field('a', [rule('\\d{8}', 'Eight digits')]), '123456789', undefined],
        ['a number in groups', field('a', [rule('^\\d{8}$', 'Eight digits')]), '1234 5678', undefined],
        ['an IBAN', {...field('a'), label: 'IBAN'}, 'DE89 3704 0044 0532 0130 00', undefined],
        ['an IBAN with a wrong digit', {...field('a'), label: 'IBAN'}, 'DE89 3704 0044 0532 0130 01', 'Please check this IBAN. It seems to be mistyped.'],
        ['an IBAN with two digits swapped', {...field('a'), label: 'IBAN'}, 'NL91ABNA0471164300', 'Please check this IBAN. It seems to be mistyped.'],
        ['a rule without an expression', field('a', [rule(undefined, 'Never')]), '3', undefined],
    ])('%s', (_name, asked, value, error) => {
        expect(findBankErrors([asked], {a: value}, REQUIRED).a).toBe(error);
    });

    test('a rule that this device cannot read is no rule', () => {
        jest.spyOn(console, 'warn').mockImplementation(() => {});
        // '(?<' is not a valid expression, and building a RegExp from it throws. The value has to
        // pass all the same, or nobody could get beyond that field.
        expect(findBankErrors([field('a', [rule('(?<', 'Never')])], {a: '3'}, REQUIRED)).toEqual({});
    });

    test('what was typed comes first, and accounts of other origin have other names for it', () => {
        const keys = {routingCode: 'routingCode', swiftBicCode: 'swiftBicCode', accountHolderName: 'accountHolderName', bankCity: 'bankCity', iban: 'iban'};
        const achData = {routingNumber: '110000', addressName: 'Mill', corpay: {bankCity: 'Hull', routingCode: 'never'}};
        // routingCode and swiftBicCode both fall back to routingNumber. An id with such a second
        // name is not looked up in corpay, so 'never' doesn't show. The emptied holder name stays
        // '' although addressName has 'Mill', and iban, known nowhere, becomes ''.
        expect(getBankInfoStepValues(keys, {accountHolderName: ''}, {achData})).toEqual({
            routingCode: '110000',
            swiftBicCode: '110000',
            accountHolderName: '',
            bankCity: 'Hull',
            iban: '',
        });
        // With a swiftBicCode of its own the account no longer falls back to routingNumber.
        expect(getBankInfoStepValues(keys, {}, {achData: {...achData, swiftBicCode: 'HULLGB2L'}}).swiftBicCode).toBe('HULLGB2L');
    });

    test('a number whose digits are hidden need not be typed again, and nothing is sent', () => {
        const achData = {created: true, accountNumber: 'XXXXXX4711', routingCode: '7', myaccountHolderName: 'Mill'};
        const values = {...whole, accountNumber: 'XXXXXX4711'};
        // Skips the holder's name, which is first in the list, and takes the accountNumber field
        // with its four-digit rule.
        const [, number] = provided.formFields as [CorpayFormField, CorpayFormField];
        expect([getFirstBankPage(values, provided, achData), isBankInfoSaved(values, achData)]).toEqual([2, true]);
        // 'XXX' is not the stored 'XXXXXX4711', so it counts as typed and the rule applies to it.
        expect(findBankErrors([number], {accountNumber: 'XXX'}, REQUIRED, achData)).toEqual({accountNumber: 'Four digits'});
        // Typing '1234' over the hidden number makes the answers differ from the stored ones. In
        // the second case all of them match, but without created the account doesn't count as
        // saved.
        expect([isBankInfoSaved(whole, achData), isBankInfoSaved(values, {...achData, created: undefined})]).toEqual([false, false]);
    });

    test('of an account in another country or currency only the holder is known', () => {
        const achData = {
            created: true,
            country: 'DE',
            currency: 'EUR',
            accountNumber: 'XXXXXX3000',
            swiftBicCode: 'COBADEFF',
            accountHolderCity: 'Hull',
            addressName: 'Mill',
        };
        const inGermany = {country: 'DE', currency: 'EUR'};
        expect(getKnownAccount(achData, inGermany)).toEqual(achData);
        // One difference is enough, be it country or currency. created goes too, so the old
        // account can't pass as saved in the new place. addressName stays because it is the other
        // name of a holder's field.
        for (const place of [
            {...inGermany, country: 'IT'},
            {...inGermany, currency: 'GBP'},
        ]) {
            expect(getKnownAccount(achData, place)).toEqual({accountHolderCity: 'Hull', addressName: 'Mill'});
        }
    });
});

/**
 * Complete answers of a German company: unchanged they lead to 10, past the last question. The
 * empty states and the empty businessTypeId don't hold it up.
 */
const company: CompanyAnswers = {
    companyName: 'Mill',
    websiteUrl: 'mill.example',
    businessContactNumber: '+49 30 901820',
    businessConfirmationEmail: 'ada@mill.example',
    companyStreetAddress: '12 Mill Lane',
    companyCity: 'Hamburg',
    companyPostalCode: '20095',
    companyState: '',
    companyCountryCode: 'DE',
    businessRegistrationIncorporationNumber: 'HRB 12345 B',
    taxIDEINNumber: 'DE 129 273 398',
    formationIncorporationCountryCode: 'DE',
    formationIncorporationState: '',
    natureOfBusiness: '4',
    applicantTypeId: '2',
    businessTypeId: '',
    annualVolume: '1',
    tradeVolume: '1',
};
const american = {companyCountryCode: 'US', companyState: 'OR', businessRegistrationIncorporationNumber: '123456789', taxIDEINNumber: '12-3456789'};

// The same answer can be right in one country and wrong in another: the postal code '?' stops an
// American company at 2 but not the German one. A missing state matters for the US at 2 and for
// Canada at 6, not for Britain. With two gaps the earlier question wins, so an empty name and
// website give 0.
test.each<[Partial<CompanyAnswers>, number]>([
    [{companyName: '', websiteUrl: ''}, 0],
    [{websiteUrl: ''}, 1],
    [{companyCity: ''}, 2],
    [{companyStreetAddress: 'P.O. Box 7'}, 2],
    [{...american, companyState: ''}, 2],
    [{...american, companyPostalCode: '?'}, 2],
    [{companyPostalCode: '?'}, 10],
    [american, 10],
    [{businessContactNumber: '030 901820'}, 3],
    [{businessRegistrationIncorporationNumber: '12'}, 4],
    [{taxIDEINNumber: '12'}, 5],
    [{formationIncorporationCountryCode: 'CA'}, 6],
    [{formationIncorporationCountryCode: 'GB'}, 10],
    [{applicantTypeId: ''}, 7],
    [{annualVolume: ''}, 8],
    [{tradeVolume: ''}, 9],
    [{}, 10],
])('with %j the questions about the company go on at %i', (change, question) => {
    expect(getFirstCompanyQuestion({...company, ...change})).toBe(question);
});

test("a company's numbers are checked by the rules of the country that the server has", () => {
    // The typed 'GB' counts only where the server has no country yet, as the next line shows. With
    // neither, the result is an empty string.
    expect(getCompanyCountry({companyCountryCode: 'GB'}, {corpay: {companyCountryCode: 'DE'}})).toBe('DE');
    expect([getCompanyCountry({companyCountryCode: 'GB'}, {}), getCompanyCountry(undefined, undefined)]).toEqual(['GB', '']);
});

test('the lists of the provider leave out what means nothing', () => {
    const list = [
        {name: '1', stringValue: CONST.NON_USD_BANK_ACCOUNT.CORPAY_UNDEFINED_OPTION_VALUE},
        {name: '2', stringValue: 'Trade'},
        {name: '2', stringValue: 'Shop'},
    ];
    // Two entries share the name '2', and the later one, 'Shop', replaces 'Trade'. A list that
    // hasn't arrived gives an empty object.
    expect([getListOptionsFromCorpayPicklist(list), getListOptionsFromCorpayPicklist(undefined)]).toEqual([{2: 'Shop'}, {}]);
});

test('each box that is not ticked says what it is for', () => {
    // The three other consents are absent, not false, and are reported as well.
    expect(validateConsents<Partial<Record<Consent, boolean>>>({consentToPrivacyNotice: true}, CONSENT_INPUTS, translate)).toEqual({
        authorizedToBindClientToAgreement: translate('agreementsStep.error.authorized'),
        provideTruthfulInformation: translate('agreementsStep.error.certify'),
        agreeToTermsAndConditions: translate('common.error.acceptTerms'),
    });
});

test.each([
    [{signerEmail: 'ben@mill.example', secondSignerEmail: 'cyd@mill.example'}, {}],
    [
        {signerEmail: '', secondSignerEmail: 'cyd'},
        {signerEmail: 'common.error.fieldRequired', secondSignerEmail: 'common.error.email'},
    ],
    [{signerEmail: 'ben@mill.example', secondSignerEmail: 'Ben@mill.example'}, {secondSignerEmail: 'signerInfoStep.error.sameSigner'}],
    [{signerEmail: 'ada@mill.example', secondSignerEmail: 'cyd@mill.example'}, {signerEmail: 'signerInfoStep.error.sameSigner'}],
] as const)('of the directors %j', (emails, errors) => {
    // The table holds keys and not texts, because Jest builds it before beforeAll has loaded the
    // language.
    const expected = Object.fromEntries(Object.entries(errors).map(([input, key]) => [input, translate(key)]));
    expect(validateSignerEmails(emails, ['signerEmail', 'secondSignerEmail'], ['ada@mill.example'], translate)).toEqual(expected);
});
