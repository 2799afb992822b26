/*
 * Dutch texts for describing a business to the bank: its name, address, legal form, founding and
 * yearly payments. Wording about the tax number depends on the country, and chooseByCountry makes
 * that choice for the label, the question and the error alike. The text confirmCompanyIsNot breaks
 * off after "op de", and listOfRestrictedBusinesses is worded to complete it, so reword those two
 * together.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/** Which number a business has to give depends on its country. */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    // The country is compared exactly with the codes in CONST, so a lower-case code or a full name
    // ends up at the default.
    switch (country) {
        case CONST.COUNTRY.US:
            return names.US;
        case CONST.COUNTRY.CA:
            return names.CA;
        case CONST.COUNTRY.GB:
            return names.GB;
        case CONST.COUNTRY.AU:
            return names.AU;
        default:
            // Any country without its own case gets this text, an empty one included. The callers
            // here fill it with EU wording. Supporting another country takes a new case, a new
            // field in names and a text in every call.
            return names.other;
    }
}

export const businessInfoStep: TranslationTable['businessInfoStep'] = {
    annualVolume: 'Betalingen per jaar',
    applicantType: 'Rechtsvorm',
    averageReimbursement: 'Gemiddelde terugbetaling',
    businessCategory: 'Bedrijfscategorie',
    businessInfoTitle: 'Bedrijfsgegevens',
    businessAddress: 'Bedrijfsadres',
    businessType: 'Soort bedrijf',
    businessName: 'Officiële bedrijfsnaam',
    companyWebsite: 'Website van bedrijf',
    confirmationEmail: 'E-mailadres voor bevestigingen',
    confirmCompanyIsNot: 'Ik bevestig dat dit bedrijf niet staat op de',
    enterTheNameOfYourBusiness: 'Wat is de naam van je bedrijf?',
    enterYourCompanyAddress: 'Wat is het adres van je bedrijf?',
    enterYourCompanyPhoneNumber: 'Wat is het telefoonnummer van je bedrijf?',
    enterYourCompanyTaxIdNumber: 'Wat is het belastingnummer van je bedrijf?',
    enterYourCompanyWebsite: 'Wat is de website van je bedrijf?',
    error: {
        registrationNumber: 'Voer een geldig registratienummer in',
        // Receives the country itself, not an object, and returns a full sentence for the error.
        // It shares its name with the short label further down, so take care which one is edited.
        taxIDEIN: (country) =>
            chooseByCountry(country, {
                US: 'Voer een geldig Employer Identification Number (EIN) in',
                CA: 'Geef een geldig bedrijfsnummer (BN) op',
                GB: 'Voer een geldig btw-registratienummer (VRN) in',
                AU: 'Voer een geldig Australisch Business Number (ABN) in',
                other: 'Voer een geldig EU-btw-nummer in.',
            }),
    },
    // The currency is printed as given: "EUR" ends the question with "in EUR?".
    howMuchInAYear: (currency) => `Hoeveel betaalt je bedrijf per jaar vanaf deze rekening, in ${currency}?`,
    howMuchIsAReimbursement: (currency) => `Hoe hoog is één terugbetaling gemiddeld, in ${currency}?`,
    incorporationCountry: 'Land van oprichting',
    incorporationDate: 'Oprichtingsdatum',
    incorporationState: 'Staat van oprichting',
    incorporationType: {
        LLC: 'LLC',
        CORPORATION: 'Kapitaalvennootschap',
        PARTNERSHIP: 'Personenvennootschap',
        COOPERATIVE: 'Coöperatie',
        SOLE_PROPRIETORSHIP: 'Eenmanszaak',
        OTHER: 'Anders',
    },
    industry: 'Branche',
    legalBusinessName: 'Officiële bedrijfsnaam',
    listOfRestrictedBusinesses: 'lijst van uitgesloten bedrijven',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: 'In welke staat is je bedrijf opgericht?',
    registrationNumber: 'Registratienummer van bedrijf',
    selectYourCompanyIncorporationDate: 'Wanneer is je bedrijf opgericht?',
    selectYourCompanyType: 'Wat voor soort bedrijf is het?',
    taxIDNumber: 'Belastingnummer',
    taxIDHint: 'De negen cijfers staan op brieven van de belastingdienst.',
    // Returns just the abbreviation, for use as a label; CA gives "BN", a country without its own
    // case gives "EU-btw".
    taxIDEIN: (country) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'VRN', AU: 'ABN', other: 'EU-btw'}),
    whatDoesYourCompanyDo: 'Wat doet je bedrijf?',
    whatsTheBusinessContact: 'Hoe kan de bank je bedrijf bereiken?',
    whatsTheBusinessName: 'Wat is de naam van het bedrijf?',
    whatsTheBusinessRegistrationNumber: 'Wat is het registratienummer van het bedrijf?',
    // Same choice as the label, but with the number's name in full and the abbreviation in
    // brackets.
    whatsTheBusinessTaxIDEIN: (country) =>
        chooseByCountry(country, {
            US: 'Wat is het Employer Identification Number (EIN)?',
            CA: 'Wat is het Business Number (BN)?',
            GB: 'Wat is het btw-registratienummer (VRN)?',
            AU: 'Wat is het Australian Business Number (ABN)?',
            other: 'Wat is het EU-btw-nummer?',
        }),
    whereWasItIncorporated: 'Waar is je bedrijf opgericht?',
};
