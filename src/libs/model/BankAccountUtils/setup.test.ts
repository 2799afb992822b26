/*
 * Pins down how both bank account set-ups move: the one in dollars and the one abroad. Address
 * names are turned into steps and back, back buttons are followed from each step, and the abroad
 * flow is walked from its first step to its last. The final table gives half-finished accounts and
 * expects the first step that still has a question. The functions get plain objects and return
 * values, so no test depends on another.
 */
import {CONST} from '@/CONST';
import type {ACHData} from '@/types';
import {
    getNextNonUSDStep,
    getNonUSDStepToResume,
    getPreviousNonUSDStep,
    getRouteForCurrentStep,
    getStepToOpenFromRouteParams,
    getUSDWayBack,
    hasInProgressNonUSDVBBA,
    hasInProgressUSDVBBA,
    type USDStep,
} from '.';

/**
 * The VERIFYING used below comes from here, while getNonUSDStepToResume compares with the state of
 * NON_USD_BANK_ACCOUNT. The rows with that state hold only as long as both constants have the same
 * value.
 */
const {STATE, STEP} = CONST.BANK_ACCOUNT;
const ABROAD = CONST.NON_USD_BANK_ACCOUNT.STEP;

test('every step is found again by its name in the address; "new" stands for two', () => {
    // COUNTRY and BANK_ACCOUNT have no name of their own, so both become "new" and only the second
    // argument tells them apart on the way back. A step added to STEP without a name fails here.
    for (const step of Object.values(STEP)) {
        const route = {params: {stepToOpen: getRouteForCurrentStep(step)}};
        expect(getStepToOpenFromRouteParams(route, step === STEP.BANK_ACCOUNT)).toBe(step);
    }
    // A missing name must not match. The steps without a name look up undefined too, so comparing
    // without a check would find COUNTRY or BANK_ACCOUNT.
    expect([undefined, '', 'bank'].map((stepToOpen) => getStepToOpenFromRouteParams({params: {stepToOpen}}, true))).toEqual(['', '', '']);
});

// Both an ID and a state are needed, and OPEN and LOCKED count as done.
test.each<[ACHData | undefined, boolean]>([
    [undefined, false],
    [{bankAccountID: 7}, false],
    [{state: STATE.SETUP}, false],
    [{bankAccountID: 7, state: STATE.SETUP}, true],
    [{bankAccountID: 7, state: STATE.PENDING}, true],
    [{bankAccountID: 7, state: STATE.OPEN}, false],
    [{bankAccountID: 7, state: STATE.LOCKED}, false],
])('%j is a set-up in progress: %s', (achData, isInProgress) => {
    expect(hasInProgressUSDVBBA(achData)).toBe(isInProgress);
});

// Only VALIDATION looks at the state, and only REQUESTOR at the identity check. From VALIDATION
// one gets back to the contract in SETUP or VERIFYING; with PENDING or OPEN the way leads out to
// the previous page.
test.each<[USDStep | undefined, string | undefined, boolean, object]>([
    [STEP.COUNTRY, undefined, false, {to: 'choice'}],
    [STEP.BANK_ACCOUNT, undefined, false, {to: 'step', step: STEP.COUNTRY, forgets: 'bankEvent'}],
    [STEP.REQUESTOR, STATE.SETUP, false, {to: 'step', step: STEP.BANK_ACCOUNT}],
    [STEP.REQUESTOR, STATE.SETUP, true, {to: 'answers'}],
    [STEP.COMPANY, STATE.SETUP, false, {to: 'step', step: STEP.REQUESTOR, forgets: 'identityCheck'}],
    [STEP.BENEFICIAL_OWNERS, STATE.SETUP, false, {to: 'step', step: STEP.COMPANY}],
    [STEP.ACH_CONTRACT, STATE.SETUP, false, {to: 'step', step: STEP.BENEFICIAL_OWNERS}],
    [STEP.VALIDATION, STATE.SETUP, false, {to: 'step', step: STEP.ACH_CONTRACT}],
    [STEP.VALIDATION, STATE.VERIFYING, false, {to: 'step', step: STEP.ACH_CONTRACT}],
    [STEP.VALIDATION, STATE.PENDING, false, {to: 'previousPage'}],
    [STEP.VALIDATION, STATE.OPEN, false, {to: 'previousPage'}],
    [STEP.ENABLE, STATE.OPEN, false, {to: 'end'}],
    [undefined, undefined, false, {to: 'end'}],
])('back from %s, state %s, identity check shown: %s', (step, state, isIdentityCheckShown, way) => {
    expect(getUSDWayBack(step, {state: state as ACHData['state']}, isIdentityCheckShown)).toEqual(way);
});

test('abroad, the flow goes to its end and back step by step; a form is signed in some currencies only', () => {
    const walk = (currency: string) => {
        // The cast widens the element type to what getNextNonUSDStep returns, so that its results
        // can be pushed.
        const way = [ABROAD.COUNTRY as ReturnType<typeof getNextNonUSDStep>];
        // Ends only because each call moves on; a step that returned itself before FINISH would
        // loop forever.
        while (way.at(-1) !== ABROAD.FINISH) {
            way.push(getNextNonUSDStep(way.at(-1) ?? null, currency));
        }
        return way;
    };
    // Object.values follows the order of declaration, so the steps in CONST have to stand in the
    // order of the flow.
    expect(walk('CAD')).toEqual(Object.values(ABROAD));
    expect(walk('EUR')).toEqual(Object.values(ABROAD).filter((step) => step !== ABROAD.DOCUSIGN));
    // FINISH is last in the order, so the lookup after it is undefined and the step itself comes
    // back.
    expect(getNextNonUSDStep(ABROAD.FINISH, 'CAD')).toBe(ABROAD.FINISH);
    // Each step gives the one before it, except the two ends, which give null. With eight steps
    // that is null, the first six, null.
    expect(Object.values(ABROAD).map((step) => getPreviousNonUSDStep(step))).toEqual([null, ...Object.values(ABROAD).slice(0, -2), null]);
    // With both signatures there, the step of the signers only leads forward.
    const signed = {corpay: {signerFullName: 'Ada', secondSignerFullName: 'Ben'}};
    // In AUD two signatures are needed and both are there, so the signer step is skipped. In EUR
    // one is enough, and the way back still passes through it.
    expect(['AUD', 'EUR'].map((currency) => getPreviousNonUSDStep(ABROAD.AGREEMENTS, signed, currency))).toEqual([
        ABROAD.BENEFICIAL_OWNER_INFO,
        ABROAD.SIGNER_INFO,
    ]);
    // A chosen country is enough without any account, and a created account is enough without a
    // country.
    expect([hasInProgressNonUSDVBBA({}, ''), hasInProgressNonUSDVBBA({}, 'DE'), hasInProgressNonUSDVBBA({bankAccountID: 7, created: true}, '')]).toEqual([
        false,
        true,
        true,
    ]);
});

const consents = {authorizedToBindClientToAgreement: true, agreeToTermsAndConditions: true, consentToPrivacyNotice: true, provideTruthfulInformation: true};
/**
 * The false is an answer: only undefined sends the user back to the question about owners.
 */
const company = {companyName: 'Hafen GmbH', anyIndividualOwn25PercentOrMore: false};
const signer = {signerFullName: 'Ada Okafor'};

// Rows add one answer at a time, so each shows which gap is found first. Leftover answers don't
// count until the account is created. Unsent consents are read from the draft before the server's,
// so one set to false there leads back to AGREEMENTS. With VERIFYING the signer step is passed
// even when consents were already sent.
test.each<[string, ACHData, object, string, string]>([
    ['a country', {}, {}, 'EUR', ABROAD.BANK_INFO],
    ['a country, and odd leftovers', {corpay: {...company, ...signer}}, consents, 'EUR', ABROAD.BANK_INFO],
    ['the account', {created: true}, {}, 'EUR', ABROAD.BUSINESS_INFO],
    ['the company', {created: true, corpay: {companyName: 'Hafen GmbH'}}, {}, 'EUR', ABROAD.BENEFICIAL_OWNER_INFO],
    ['the owners', {created: true, corpay: company}, {}, 'EUR', ABROAD.SIGNER_INFO],
    ['one signer of two', {created: true, corpay: {...company, ...signer}}, {}, 'AUD', ABROAD.SIGNER_INFO],
    ['the signer', {created: true, corpay: {...company, ...signer}}, {}, 'EUR', ABROAD.AGREEMENTS],
    ['unsent consents', {created: true, corpay: {...company, ...signer}}, consents, 'CAD', ABROAD.DOCUSIGN],
    ['unsent consents', {created: true, corpay: {...company, ...signer}}, consents, 'EUR', ABROAD.AGREEMENTS],
    ['a consent taken back', {created: true, corpay: {...company, ...signer}}, {...consents, consentToPrivacyNotice: false}, 'CAD', ABROAD.AGREEMENTS],
    ['everything', {created: true, state: STATE.VERIFYING, corpay: {...company, ...signer, ...consents}}, {}, 'EUR', ABROAD.FINISH],
    ['an account in the currency that the workspace had before', {created: true, currency: 'USD', corpay: company}, {}, 'EUR', ABROAD.COUNTRY],
    ['all but the consents', {created: true, state: STATE.VERIFYING, corpay: {...company, ...signer}}, {}, 'EUR', ABROAD.AGREEMENTS],
])('abroad, with %s (%#) the set-up goes on at the right step', (_known, achData, draft, currency, step) => {
    // The country is always given, so whether BANK_INFO comes next rests on created alone.
    expect(getNonUSDStepToResume(achData, draft, 'DE', currency)).toBe(step);
});
