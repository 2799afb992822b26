/*
 * Provides the English texts for collecting a business's details: name, address, legal form,
 * incorporation, tax number and expected payments. Most are fixed strings. The tax number texts
 * are functions of the country, and all of them go through one chooser, so label, question and
 * error name the same kind of number for a given country. The payment questions take a currency
 * instead.
 */
import {CONST} from '@/CONST';

/** Which number a business has to give depends on its country. */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    // Cases are compared strictly, so the country must be passed in the same form as the
    // CONST.COUNTRY values; a full country name, for instance, would not match a code.
    switch (country) {
        case CONST.COUNTRY.US:
            return names.US;
        case CONST.COUNTRY.CA:
            return names.CA;
        case CONST.COUNTRY.GB:
            return names.GB;
        case CONST.COUNTRY.AU:
            return names.AU;
        // Every country outside the four lands here, as does an empty or unrecognised value, and
        // callers word this case as an EU VAT number.
        default:
            return names.other;
    }
}

/**
 * The key taxIDEIN exists twice, here as the short label and under error as the message for
 * invalid input, so check the path when changing either.
 */
export const businessInfoStep = {
    annualVolume: 'Payments in a year',
    applicantType: 'Legal form',
    averageReimbursement: 'Average reimbursement',
    businessCategory: 'Business category',
    businessInfoTitle: 'Business info',
    businessAddress: 'Business address',
    businessType: 'Business type',
    businessName: 'Legal business name',
    companyWebsite: 'Business website',
    confirmationEmail: 'Email for confirmations',
    confirmCompanyIsNot: "I confirm that this company isn't on the",
    enterTheNameOfYourBusiness: "What's the name of your business?",
    enterYourCompanyAddress: "What's your business address?",
    enterYourCompanyPhoneNumber: "What's your business phone number?",
    enterYourCompanyTaxIdNumber: "What's your business tax ID number?",
    enterYourCompanyWebsite: "What's your business website?",
    error: {
        registrationNumber: 'Please provide a valid registration number',
        // The names type requires all five wordings, so leaving one out fails type checking. For
        // CONST.COUNTRY.CA the result asks for a valid Business Number (BN).
        taxIDEIN: (country: string) =>
            chooseByCountry(country, {
                US: 'Please provide a valid Employer Identification Number (EIN)',
                CA: 'Please provide a valid Business Number (BN)',
                GB: 'Please provide a valid VAT Registration Number (VRN)',
                AU: 'Please provide a valid Australian Business Number (ABN)',
                other: 'Please provide a valid EU VAT number',
            }),
    },
    // The currency is printed as passed: "USD" ends the question with "in a year, in USD?".
    howMuchInAYear: (currency: string) => `How much will your business pay from this account in a year, in ${currency}?`,
    howMuchIsAReimbursement: (currency: string) => `How much is one reimbursement on average, in ${currency}?`,
    incorporationCountry: 'Incorporation country',
    incorporationDate: 'Incorporation date',
    incorporationState: 'Incorporation state',
    incorporationType: {
        LLC: 'LLC',
        CORPORATION: 'Corp',
        PARTNERSHIP: 'Partnership',
        COOPERATIVE: 'Cooperative',
        SOLE_PROPRIETORSHIP: 'Sole proprietorship',
        OTHER: 'Other',
    },
    industry: 'Industry',
    legalBusinessName: 'Legal business name',
    listOfRestrictedBusinesses: 'list of restricted businesses',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: 'In which state was your business incorporated?',
    registrationNumber: 'Company registration number',
    selectYourCompanyIncorporationDate: 'When was your business incorporated?',
    selectYourCompanyType: 'What type of business is it?',
    taxIDNumber: 'Tax ID number',
    taxIDHint: 'Its nine digits stand on letters of the tax office.',
    // Gives just the abbreviation: CONST.COUNTRY.GB yields "VRN", and a country without its own
    // case yields "EU VAT".
    taxIDEIN: (country: string) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'VRN', AU: 'ABN', other: 'EU VAT'}),
    whatDoesYourCompanyDo: 'What does your business do?',
    whatsTheBusinessContact: 'How can the bank reach your business?',
    whatsTheBusinessName: "What's the business name?",
    whatsTheBusinessRegistrationNumber: "What's the business registration number?",
    // Asks for the number that the label and error above name, so a new country needs a case in
    // the chooser and a wording in all three calls.
    whatsTheBusinessTaxIDEIN: (country: string) =>
        chooseByCountry(country, {
            US: 'What’s the Employer Identification Number (EIN)?',
            CA: 'What’s the Business Number (BN)?',
            GB: 'What’s the VAT Registration Number (VRN)?',
            AU: 'What’s the Australian Business Number (ABN)?',
            other: 'What’s the EU VAT number?',
        }),
    whereWasItIncorporated: 'Where was your business incorporated?',
};
