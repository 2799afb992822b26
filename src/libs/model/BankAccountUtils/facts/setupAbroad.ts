import {CONST} from '@/CONST';
import type {ACHData, Maybe, ValueOf} from '@/types';
import {hasInProgressUSDVBBA} from './setupInDollars';

const {COUNTRY, CURRENCY} = CONST;
const {STATE, STEP} = CONST.NON_USD_BANK_ACCOUNT;

export type NonUSDStep = ValueOf<typeof STEP>;

const CONSENTS = ['authorizedToBindClientToAgreement', 'agreeToTermsAndConditions', 'consentToPrivacyNotice', 'provideTruthfulInformation'] as const;
type Consents = Partial<Record<(typeof CONSENTS)[number], unknown>>;

/** In these currencies a form has to be signed. */
export const requiresDocusignStep = (currency: string | undefined): boolean =>
    currency === CURRENCY.USD || currency === CURRENCY.CAD || currency === CURRENCY.AUD;

const COUNTRIES: Readonly<Record<string, string>> = {
    [CURRENCY.USD]: COUNTRY.US,
    [CURRENCY.AUD]: COUNTRY.AU,
    [CURRENCY.CAD]: COUNTRY.CA,
    [CURRENCY.GBP]: COUNTRY.GB,
};

/** Empty for a currency of several countries. */
export const mapCurrencyToCountry = (currency: string | undefined): string => COUNTRIES[currency ?? ''] ?? '';

type ToldPlace = Maybe<{country?: string | null; currency?: string | null}>;

/**
 * Where the account is: that of the currency, the chosen one, or what the server knows from another device.
 * The workspace may have changed its currency since. What was told of an account in another one says nothing of this one.
 */
export function getBankCountry(currency: string | undefined, draft: ToldPlace, achData: ToldPlace): string {
    const told = [draft, achData].find((place) => place?.country && (place.currency ?? currency) === currency);
    return mapCurrencyToCountry(currency) || (told?.country ?? '');
}

/** @param country the chosen one, empty as long as there is none */
export function hasInProgressNonUSDVBBA(achData: Maybe<ACHData>, country: string | undefined): boolean {
    return (!!achData?.bankAccountID && !!achData.created) || country !== '';
}

export function hasInProgressVBBA(achData: Maybe<ACHData>, isNonUSDWorkspace: boolean, country: string | undefined): boolean {
    return isNonUSDWorkspace ? hasInProgressNonUSDVBBA(achData, country) : hasInProgressUSDVBBA(achData);
}

const ORDER = [STEP.COUNTRY, STEP.BANK_INFO, STEP.BUSINESS_INFO, STEP.BENEFICIAL_OWNER_INFO, STEP.SIGNER_INFO, STEP.AGREEMENTS, STEP.DOCUSIGN, STEP.FINISH];

/** The last step has none after it. */
export function getNextNonUSDStep(step: NonUSDStep | null, currency: string | undefined): NonUSDStep | null {
    const next = step && ORDER[ORDER.indexOf(step) + 1];
    return next === STEP.DOCUSIGN && !requiresDocusignStep(currency) ? STEP.FINISH : (next ?? step);
}

/** Two directors sign for an account in Australian dollars. */
export const needsTwoSigners = (currency: string | undefined): boolean => currency === CURRENCY.AUD;

export const hasAllSigned = ({corpay}: ACHData, currency: string | undefined): boolean =>
    !!corpay?.signerFullName && (!needsTwoSigners(currency) || !!corpay.secondSignerFullName);

/** Nothing closes the flow: from the country, and from the end, where all has been sent. */
export function getPreviousNonUSDStep(step: NonUSDStep | null, achData?: Maybe<ACHData>, currency?: string): NonUSDStep | null {
    // With both signatures there, the step between them asks nothing and would only lead forward again.
    if (step === STEP.AGREEMENTS && needsTwoSigners(currency) && achData && hasAllSigned(achData, currency)) {
        return STEP.BENEFICIAL_OWNER_INFO;
    }
    return !step || step === STEP.FINISH ? null : (ORDER[ORDER.indexOf(step) - 1] ?? null);
}

/** The first step that has something to ask still. @param draft answers that have not been sent */
export function getNonUSDStepToResume(achData: Maybe<ACHData>, draft: Maybe<Consents>, country: string, currency: string | undefined): NonUSDStep {
    const {created, state, corpay = {}} = achData ?? {};
    const {anyIndividualOwn25PercentOrMore, authorizedToBindClientToAgreement, companyName} = corpay;
    // The workspace has changed its currency since. It would pay from an account in another one.
    if (created && state !== STATE.VERIFYING && achData?.currency && achData.currency !== currency) {
        return STEP.COUNTRY;
    }
    const isPastSigner = state === STATE.VERIFYING || (hasAllSigned({corpay}, currency) && authorizedToBindClientToAgreement === undefined);
    if (country !== '' && !created) {
        return STEP.BANK_INFO;
    }
    if (created && companyName === undefined) {
        return STEP.BUSINESS_INFO;
    }
    if (companyName && anyIndividualOwn25PercentOrMore === undefined) {
        return STEP.BENEFICIAL_OWNER_INFO;
    }
    if (!isPastSigner) {
        return STEP.SIGNER_INFO;
    }
    if (!CONSENTS.every((consent) => (draft?.[consent] ?? corpay[consent]) === true)) {
        return STEP.AGREEMENTS;
    }
    if (state === STATE.VERIFYING) {
        return STEP.FINISH;
    }
    return requiresDocusignStep(currency) ? STEP.DOCUSIGN : STEP.AGREEMENTS;
}
