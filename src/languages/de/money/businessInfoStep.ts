/*
 * Provides the German questions, labels and errors for describing a company: name, address,
 * contact, tax number, founding and legal form. The three tax number entries differ by country and
 * go through chooseByCountry, so a country is sorted the same way in label, question and error.
 * confirmCompanyIsNot ends in "auf der" and is completed by listOfRestrictedBusinesses, so the two
 * have to keep fitting together as one sentence.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/** Which number a business has to give depends on its country. */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    // The comparison is strict, so country must be exactly the code held in CONST.COUNTRY; a
    // different spelling or a full country name lands in the default.
    switch (country) {
        case CONST.COUNTRY.US:
            return names.US;
        case CONST.COUNTRY.CA:
            return names.CA;
        case CONST.COUNTRY.GB:
            return names.GB;
        case CONST.COUNTRY.AU:
            return names.AU;
        // Takes every other country as well as an empty string, so the function always returns one
        // of the given texts and callers need no fallback.
        default:
            return names.other;
    }
}

/**
 * Only the values are German. The upper-case keys under incorporationType are what other code
 * looks up, so translating them would break the match with TranslationTable.
 */
export const businessInfoStep: TranslationTable['businessInfoStep'] = {
    annualVolume: 'Zahlungen pro Jahr',
    applicantType: 'Rechtsform',
    averageReimbursement: 'Durchschnittliche Erstattung',
    businessCategory: 'Branche',
    businessInfoTitle: 'Unternehmensdaten',
    businessAddress: 'Geschäftsadresse',
    businessType: 'Unternehmenstyp',
    businessName: 'Amtlicher Firmenname',
    companyWebsite: 'Firmenwebsite',
    confirmationEmail: 'E-Mail für Bestätigungen',
    confirmCompanyIsNot: 'Ich bestätige: Dieses Unternehmen steht nicht auf der',
    enterTheNameOfYourBusiness: 'Wie heißt dein Unternehmen?',
    enterYourCompanyAddress: 'Wie lautet deine Geschäftsadresse?',
    enterYourCompanyPhoneNumber: 'Wie lautet deine geschäftliche Telefonnummer?',
    enterYourCompanyTaxIdNumber: 'Wie lautet die Steuer-ID deines Unternehmens?',
    enterYourCompanyWebsite: 'Wie lautet die Website deines Unternehmens?',
    error: {
        registrationNumber: 'Bitte gib eine gültige Registernummer an',
        // Receives the country code itself, not an object. CONST.COUNTRY.CA leads to the request
        // for a valid BN, and a country outside the four named ones to the EU wording.
        taxIDEIN: (country) =>
            chooseByCountry(country, {
                US: 'Bitte gib eine gültige Arbeitgeber-Identifikationsnummer (EIN) an',
                CA: 'Bitte gib eine gültige Unternehmensnummer (BN) an',
                GB: 'Bitte gib eine gültige Umsatzsteuer-Identifikationsnummer (USt-IdNr.) an',
                AU: 'Bitte geben Sie eine gültige australische Unternehmensnummer (ABN) an',
                other: 'Bitte gib eine gültige EU-Umsatzsteuernummer an',
            }),
    },
    // The currency is printed just as the caller passes it, so "EUR" ends the question with "in
    // EUR?".
    howMuchInAYear: (currency) => `Wie viel wird dein Unternehmen pro Jahr von diesem Konto zahlen, in ${currency}?`,
    howMuchIsAReimbursement: (currency) => `Wie hoch ist eine Erstattung im Durchschnitt, in ${currency}?`,
    incorporationCountry: 'Gründungsland',
    incorporationDate: 'Gründungsdatum',
    incorporationState: 'Gründungsstaat',
    incorporationType: {
        LLC: 'LLC',
        CORPORATION: 'Kapitalgesellschaft',
        PARTNERSHIP: 'Personengesellschaft',
        COOPERATIVE: 'Genossenschaft',
        SOLE_PROPRIETORSHIP: 'Einzelunternehmen',
        OTHER: 'Andere',
    },
    industry: 'Branche',
    legalBusinessName: 'Amtlicher Firmenname',
    listOfRestrictedBusinesses: 'Liste der eingeschränkten Unternehmen',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: 'In welchem Bundesstaat wurde dein Unternehmen gegründet?',
    registrationNumber: 'Registernummer des Unternehmens',
    selectYourCompanyIncorporationDate: 'Wann wurde dein Unternehmen gegründet?',
    selectYourCompanyType: 'Was für ein Unternehmen ist es?',
    taxIDNumber: 'Steuer-ID',
    taxIDHint: 'Ihre neun Ziffern stehen auf Briefen des Finanzamts.',
    // Short form of the number's name: CONST.COUNTRY.AU gives "ABN". A new country needs both a
    // case and a field in names, and once that field is required the compiler asks for it in all
    // three calls.
    taxIDEIN: (country) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'VRN', AU: 'ABN', other: 'EU-Mehrwertsteuer'}),
    whatDoesYourCompanyDo: 'Was macht dein Unternehmen?',
    whatsTheBusinessContact: 'Wie kann die Bank dein Unternehmen erreichen?',
    whatsTheBusinessName: 'Wie heißt das Unternehmen?',
    whatsTheBusinessRegistrationNumber: 'Wie lautet die Registernummer des Unternehmens?',
    // Keep these five cases in line with error.taxIDEIN: a company in the US is asked for its EIN
    // here and told about the EIN there.
    whatsTheBusinessTaxIDEIN: (country) =>
        chooseByCountry(country, {
            US: 'Wie lautet die Arbeitgeber-Identifikationsnummer (EIN)?',
            CA: 'Wie lautet die Unternehmensnummer (BN)?',
            GB: 'Wie lautet die Umsatzsteuer-Identifikationsnummer (USt-IdNr.)?',
            AU: 'Wie lautet die australische Unternehmensnummer (ABN)?',
            other: 'Wie lautet die EU-Umsatzsteuernummer?',
        }),
    whereWasItIncorporated: 'Wo wurde dein Unternehmen gegründet?',
};
