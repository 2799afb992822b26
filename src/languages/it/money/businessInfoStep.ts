/*
 * Supplies the Italian texts for entering a company's details, from its name and address to its
 * incorporation and expected payments. Most entries are constant strings. The tax number texts go
 * through chooseByCountry, because the number's name differs by country, and the two questions
 * about yearly payments and average reimbursement insert a currency.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/** Which number a business has to give depends on its country. */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    // Countries without a case, and an empty string, get names.other, which the callers here fill
    // with the EU VAT wording. Supporting another country takes a new key in the names type and a
    // new case; if that key is required, the compiler then points to the calls that lack it.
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
            return names.other;
    }
}
export const businessInfoStep: TranslationTable['businessInfoStep'] = {
    annualVolume: 'Pagamenti in un anno',
    applicantType: 'Forma giuridica',
    averageReimbursement: 'Rimborso medio',
    businessCategory: "Categoria dell'azienda",
    businessInfoTitle: "Dati dell'azienda",
    businessAddress: "Indirizzo dell'azienda",
    businessType: 'Tipo di azienda',
    businessName: 'Ragione sociale',
    companyWebsite: "Sito web dell'azienda",
    confirmationEmail: 'Email per le conferme',
    confirmCompanyIsNot: 'Confermo che questa azienda non rientra tra le',
    enterTheNameOfYourBusiness: 'Come si chiama la tua azienda?',
    enterYourCompanyAddress: "Qual è l'indirizzo della tua azienda?",
    enterYourCompanyPhoneNumber: 'Qual è il numero di telefono della tua azienda?',
    enterYourCompanyTaxIdNumber: 'Qual è il codice fiscale della tua azienda?',
    enterYourCompanyWebsite: 'Qual è il sito web della tua azienda?',
    error: {
        registrationNumber: 'Inserisci un numero di registrazione valido',
        // The error, the short label and the question for the tax number are three separate sets.
        // They should name the same number for a country: for CA, each speaks of the BN.
        taxIDEIN: (country) =>
            chooseByCountry(country, {
                US: 'Inserisci un Employer Identification Number (EIN) valido',
                CA: 'Inserisci un Business Number (BN) valido',
                GB: 'Inserisci un numero di partita IVA (VRN) valido',
                AU: 'Inserisci un Australian Business Number (ABN) valido',
                other: 'Inserisci un numero di partita IVA UE valido',
            }),
    },
    // The currency is inserted as passed, so "EUR" ends the question with "in un anno, in EUR?".
    howMuchInAYear: (currency) => `Quanto pagherà la tua azienda da questo conto in un anno, in ${currency}?`,
    howMuchIsAReimbursement: (currency) => `A quanto ammonta in media un rimborso, in ${currency}?`,
    incorporationCountry: 'Paese di costituzione',
    incorporationDate: 'Data di costituzione',
    incorporationState: 'Stato di costituzione',
    incorporationType: {
        LLC: 'LLC',
        CORPORATION: 'Società di capitali',
        PARTNERSHIP: 'Società di persone',
        COOPERATIVE: 'Cooperativa',
        SOLE_PROPRIETORSHIP: 'Ditta individuale',
        OTHER: 'Altro',
    },
    industry: 'Settore',
    legalBusinessName: 'Ragione sociale',
    listOfRestrictedBusinesses: 'attività soggette a restrizioni',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: 'In quale stato è stata costituita la tua azienda?',
    registrationNumber: "Numero di registrazione dell'azienda",
    selectYourCompanyIncorporationDate: 'Quando è stata costituita la tua azienda?',
    selectYourCompanyType: 'Che tipo di azienda è?',
    taxIDNumber: 'Codice fiscale',
    taxIDHint: "Le sue nove cifre si trovano sulle lettere dell'ufficio delle imposte.",
    // Short form for a label: GB gives "Numero di partita IVA", and a country such as France falls
    // through to "IVA UE".
    taxIDEIN: (country) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'Numero di partita IVA', AU: 'ABN', other: 'IVA UE'}),
    whatDoesYourCompanyDo: 'Di che cosa si occupa la tua azienda?',
    whatsTheBusinessContact: 'Come può la banca contattare la tua azienda?',
    whatsTheBusinessName: "Qual è il nome dell'azienda?",
    whatsTheBusinessRegistrationNumber: "Qual è il numero di registrazione dell'azienda?",
    // Full question form, with the article inside each string because Italian needs "l'" before
    // Employer and Australian but "il" before Business and "numero".
    whatsTheBusinessTaxIDEIN: (country) =>
        chooseByCountry(country, {
            US: "Qual è l'Employer Identification Number (EIN)?",
            CA: 'Qual è il Business Number (BN)?',
            GB: 'Qual è il numero di partita IVA (VRN)?',
            AU: "Qual è l'Australian Business Number (ABN)?",
            other: 'Qual è il numero di partita IVA UE?',
        }),
    whereWasItIncorporated: 'Dove è stata costituita la tua azienda?',
};
