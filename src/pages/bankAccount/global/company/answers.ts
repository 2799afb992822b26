/*
 * Holds what the company step knows of its answers, apart from any screen. FIELDS groups the input
 * IDs by question, and from it come the list of questions, the number of the summary and the map
 * of inputs by which the answers are read. Other functions find the question to begin with, choose
 * the country for checking numbers and shape the answers into the request. The order of the groups
 * in FIELDS has to agree with the order of the steps and of the checks below.
 */
import {CONST} from '@/CONST';
import {
    isValidAddress,
    isValidCompanyName,
    isValidEmail,
    isValidPhoneInternational,
    isValidWebsite,
    isValidZipCodeInternational,
} from '@/libs/text/ValidationUtils';
import {isValidRegistrationNumber, isValidTaxIDEINNumber} from '@/libs/text/ValidationUtils/businessNumbers';
import type {ACHData, Maybe} from '@/types';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {completeWebsite, type SubStepValues} from '../../form/values';

const {CORPAY} = ReimbursementAccountInputIDs.ADDITIONAL_DATA;
const {COMPANY_STREET, COMPANY_CITY, COMPANY_POSTAL_CODE, COMPANY_STATE, COMPANY_COUNTRY_CODE} = CORPAY;
const {FORMATION_INCORPORATION_COUNTRY_CODE, FORMATION_INCORPORATION_STATE} = CORPAY;

/** What is asked, question by question. The summary comes after them. */
export const FIELDS = {
    name: [CORPAY.COMPANY_NAME],
    website: [CORPAY.COMPANY_WEBSITE],
    address: [COMPANY_STREET, COMPANY_CITY, COMPANY_POSTAL_CODE, COMPANY_STATE, COMPANY_COUNTRY_CODE],
    contact: [CORPAY.BUSINESS_CONTACT_NUMBER, CORPAY.BUSINESS_CONFIRMATION_EMAIL],
    registrationNumber: [CORPAY.BUSINESS_REGISTRATION_INCORPORATION_NUMBER],
    taxID: [CORPAY.TAX_ID_EIN_NUMBER],
    incorporation: [FORMATION_INCORPORATION_COUNTRY_CODE, FORMATION_INCORPORATION_STATE],
    type: [CORPAY.BUSINESS_CATEGORY, CORPAY.APPLICANT_TYPE_ID, CORPAY.BUSINESS_TYPE_ID],
    annualVolume: [CORPAY.ANNUAL_VOLUME],
    tradeVolume: [CORPAY.TRADE_VOLUME],
} as const;

/**
 * Object.values keeps the order in which the keys are written, so the index of a group is the
 * number of its step.
 */
export const QUESTIONS = Object.values(FIELDS);
/**
 * The summary follows the last question: ten groups, numbered 0 to 9, put it at 10.
 */
const SUMMARY = QUESTIONS.length;

/** All inputs of the step, by any name. */
export const COMPANY_INPUTS = Object.fromEntries(QUESTIONS.flat().map((inputID) => [inputID, inputID])) as {
    /**
     * Object.fromEntries would widen the keys to string. This keeps each ID as its own literal, so
     * that the answers can be read by name with type checks.
     */
    [ID in (typeof QUESTIONS)[number][number]]: ID;
};

export type CompanyAnswers = SubStepValues<typeof COMPANY_INPUTS>;

/** Only here the state belongs to an address. */
export const isCountryWithSelectableState = (country: string): boolean => country === CONST.COUNTRY.US || country === CONST.COUNTRY.CA;

/** The first question without a good answer; the summary when there is none. */
export function getInitialSubStepForBusinessInfoStep(values: CompanyAnswers): number {
    // One entry for each question, in the order of FIELDS, true where the answer is missing or
    // bad. With a good name and website but no city, the first true is at 2 and the step opens at
    // the address. A state is asked for in the United States and Canada, a postal code is checked
    // for its form in the United States, and a missing business type keeps nothing open.
    const {companyCountryCode: country, formationIncorporationCountryCode: birthplace} = values;
    const isOpen = [
        !isValidCompanyName(values.companyName),
        !isValidWebsite(completeWebsite(values.websiteUrl)),
        [values.companyStreetAddress, values.companyCity, values.companyPostalCode, country].includes('') ||
            (isCountryWithSelectableState(country) && values.companyState === '') ||
            !isValidAddress(values.companyStreetAddress) ||
            (country === CONST.COUNTRY.US && !isValidZipCodeInternational(values.companyPostalCode)),
        !isValidPhoneInternational(values.businessContactNumber) || !isValidEmail(values.businessConfirmationEmail),
        values.businessRegistrationIncorporationNumber === '' || !isValidRegistrationNumber(values.businessRegistrationIncorporationNumber, country),
        values.taxIDEINNumber === '' || !isValidTaxIDEINNumber(values.taxIDEINNumber, country),
        birthplace === '' || (isCountryWithSelectableState(birthplace) && values.formationIncorporationState === ''),
        values.natureOfBusiness === '' || values.applicantTypeId === '',
        values.annualVolume === '',
        values.tradeVolume === '',
    ];
    // indexOf gives -1 when nothing is open, which stands for the summary.
    const firstOpen = isOpen.indexOf(true);
    return firstOpen < 0 ? SUMMARY : firstOpen;
}

/** By whose rules the company's numbers are checked: those of the country that the server has, if it has one. */
export function getCompanyCountry(draft: Maybe<Partial<ReimbursementAccountForm>>, achData: Maybe<ACHData>): string {
    // Any stored string wins over the draft, an empty one too. The draft counts when the stored
    // value is missing or of another type.
    const stored = achData?.corpay?.[COMPANY_COUNTRY_CODE];
    return typeof stored === 'string' ? stored : (draft?.[COMPANY_COUNTRY_CODE] ?? '');
}

/** Everything that the provider wants to know of a company that pays its people. */
export function buildCompanyDetails({businessTypeId, ...values}: CompanyAnswers, bankCountry: string, currency: string) {
    // An empty businessTypeId is left out altogether rather than sent as '', since that question
    // is optional. The bank's country serves as both source and destination of the funds.
    return {
        ...values,
        ...(businessTypeId && {businessTypeId}),
        fundSourceCountries: bankCountry,
        fundDestinationCountries: bankCountry,
        currencyNeeded: currency,
        purposeOfTransactionId: CONST.NON_USD_BANK_ACCOUNT.PURPOSE_OF_TRANSACTION_ID,
    };
}
