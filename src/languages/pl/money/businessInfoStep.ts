/*
 * Provides the Polish texts for a company's details, from its name and address to its tax number
 * and yearly payments. Most entries are fixed strings, but the tax number goes by a different name
 * in different countries. Three entries therefore take the country and pass it, with their own set
 * of five wordings, to one shared helper that picks the match. The label, the question and the
 * error for that number thus branch on the country in the same way.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Takes the country as a plain string, so a value outside the four cases still compiles and is
 * dealt with at run time. names must hold all five wordings, which makes the compiler reject a
 * caller that forgets one. To give another country its own wording, add a key here, a case below
 * and a text in each of the three calls.
 */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    switch (country) {
        case CONST.COUNTRY.US:
            return names.US;
        case CONST.COUNTRY.CA:
            return names.CA;
        case CONST.COUNTRY.GB:
            return names.GB;
        case CONST.COUNTRY.AU:
            return names.AU;
        // Catches every country without its own case, including an empty string, so the helper
        // never returns undefined.
        default:
            return names.other;
    }
}

export const businessInfoStep: TranslationTable['businessInfoStep'] = {
    annualVolume: 'Płatności w ciągu roku',
    applicantType: 'Forma prawna',
    averageReimbursement: 'Średni zwrot',
    businessCategory: 'Kategoria działalności',
    businessInfoTitle: 'Dane firmy',
    businessAddress: 'Adres firmy',
    businessType: 'Rodzaj firmy',
    businessName: 'Oficjalna nazwa firmy',
    companyWebsite: 'Strona internetowa firmy',
    confirmationEmail: 'E-mail do potwierdzeń',
    confirmCompanyIsNot: 'Potwierdzam, że tej firmy nie ma na',
    enterTheNameOfYourBusiness: 'Jak nazywa się Twoja firma?',
    enterYourCompanyAddress: 'Jaki jest adres Twojej firmy?',
    enterYourCompanyPhoneNumber: 'Jaki jest numer telefonu Twojej firmy?',
    enterYourCompanyTaxIdNumber: 'Jaki jest numer podatkowy Twojej firmy?',
    enterYourCompanyWebsite: 'Jaki jest adres strony internetowej Twojej firmy?',
    error: {
        registrationNumber: 'Podaj prawidłowy numer rejestracyjny',
        // Uses the same country split as the label and the question, so the error names the number
        // the user was asked for.
        taxIDEIN: (country) =>
            chooseByCountry(country, {
                US: 'Podaj prawidłowy Numer Identyfikacyjny Pracodawcy (EIN)',
                CA: 'Podaj prawidłowy numer identyfikacyjny firmy (BN)',
                GB: 'Podaj prawidłowy numer identyfikacji podatkowej VAT (VRN)',
                AU: 'Podaj prawidłowy australijski numer biznesowy (ABN)',
                other: 'Podaj prawidłowy numer VAT UE',
            }),
    },
    // currency is inserted as it comes: „PLN” gives „w ciągu roku, w PLN?”. The same holds for the
    // next entry.
    howMuchInAYear: (currency) => `Ile Twoja firma zapłaci z tego konta w ciągu roku, w ${currency}?`,
    howMuchIsAReimbursement: (currency) => `Ile wynosi średnio jeden zwrot, w ${currency}?`,
    incorporationCountry: 'Kraj założenia',
    incorporationDate: 'Data założenia',
    incorporationState: 'Stan założenia',
    incorporationType: {
        LLC: 'Sp. z o.o. (LLC)',
        CORPORATION: 'Spółka akcyjna',
        PARTNERSHIP: 'Spółka osobowa',
        COOPERATIVE: 'Spółdzielnia',
        SOLE_PROPRIETORSHIP: 'Działalność jednoosobowa',
        OTHER: 'Inna',
    },
    industry: 'Branża',
    legalBusinessName: 'Oficjalna nazwa firmy',
    listOfRestrictedBusinesses: 'liście firm objętych ograniczeniami',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: 'W którym stanie założono Twoją firmę?',
    registrationNumber: 'Numer rejestracyjny firmy',
    selectYourCompanyIncorporationDate: 'Kiedy założono Twoją firmę?',
    selectYourCompanyType: 'Jakiego rodzaju to firma?',
    taxIDNumber: 'Numer podatkowy',
    taxIDHint: 'Jego dziewięć cyfr znajdziesz w pismach z urzędu skarbowego.',
    // Short label for the number: CONST.COUNTRY.CA gives „BN”, while Poland has no case of its own
    // and gives „VAT UE”.
    taxIDEIN: (country) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'Numer rejestracyjny VAT', AU: 'ABN', other: 'VAT UE'}),
    whatDoesYourCompanyDo: 'Czym zajmuje się Twoja firma?',
    whatsTheBusinessContact: 'Jak bank może skontaktować się z Twoją firmą?',
    whatsTheBusinessName: 'Jak nazywa się firma?',
    whatsTheBusinessRegistrationNumber: 'Jaki jest numer rejestracyjny firmy?',
    whatsTheBusinessTaxIDEIN: (country) =>
        chooseByCountry(country, {
            US: 'Jaki jest Numer Identyfikacyjny Pracodawcy (EIN)?',
            CA: 'Jaki jest Numer Identyfikacyjny Firmy (BN)?',
            GB: 'Jaki jest numer identyfikacyjny VAT (VRN)?',
            AU: 'Czym jest australijski numer biznesowy (ABN)?',
            other: 'Jaki jest numer VAT UE?',
        }),
    whereWasItIncorporated: 'Gdzie założono Twoją firmę?',
};
