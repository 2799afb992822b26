/*
 * French labels, questions and errors for a company’s details, from its legal name to its yearly
 * payments. The name of the tax number varies by country, so its label, question and error are
 * functions that each hand a set of wordings to one shared chooser. The remaining texts are fixed,
 * apart from two questions that name a currency.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/** Which number a business has to give depends on its country. */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    // The cases match CONST.COUNTRY values exactly. An empty, unknown or differently written
    // country gets the "other" wording, which the callers here fill with the European VAT number.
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
    annualVolume: 'Paiements par an',
    applicantType: 'Forme juridique',
    averageReimbursement: 'Remboursement moyen',
    businessCategory: 'Catégorie d’activité',
    businessInfoTitle: 'Informations sur l’entreprise',
    businessAddress: 'Adresse de l’entreprise',
    businessType: 'Type d’entreprise',
    businessName: 'Raison sociale',
    companyWebsite: 'Site web de l’entreprise',
    confirmationEmail: 'E-mail pour les confirmations',
    confirmCompanyIsNot: 'Je confirme que cette entreprise ne figure pas sur la',
    enterTheNameOfYourBusiness: 'Quel est le nom de votre entreprise ?',
    enterYourCompanyAddress: 'Quelle est l’adresse de votre entreprise ?',
    enterYourCompanyPhoneNumber: 'Quel est le numéro de téléphone de votre entreprise ?',
    enterYourCompanyTaxIdNumber: 'Quel est le numéro fiscal de votre entreprise ?',
    enterYourCompanyWebsite: 'Quel est le site web de votre entreprise ?',
    error: {
        registrationNumber: 'Veuillez indiquer un numéro d’immatriculation valide',
        // Error shown for an invalid number. It shares its key with the short label further down
        // but sits under error, so the two are separate texts that should name the same number for
        // a given country.
        taxIDEIN: (country) =>
            chooseByCountry(country, {
                US: 'Veuillez indiquer un numéro d’identification d’employeur (EIN) valide',
                CA: 'Veuillez indiquer un numéro d’entreprise (NE) valide',
                GB: 'Veuillez indiquer un numéro d’enregistrement à la TVA (VRN) valide',
                AU: 'Veuillez indiquer un numéro d’entreprise australien (ABN) valide',
                other: 'Veuillez indiquer un numéro de TVA européen valide',
            }),
    },
    // The currency appears in the question itself, so the figure to enter is understood in that
    // currency.
    howMuchInAYear: (currency) => `Combien votre entreprise paiera-t-elle par an depuis ce compte, en ${currency} ?`,
    howMuchIsAReimbursement: (currency) => `Quel est le montant moyen d’un remboursement, en ${currency} ?`,
    incorporationCountry: 'Pays de création',
    incorporationDate: 'Date de création',
    incorporationState: 'État de création',
    incorporationType: {
        LLC: 'Société à responsabilité limitée (LLC)',
        CORPORATION: 'Société par actions (Corp)',
        PARTNERSHIP: 'Société de personnes',
        COOPERATIVE: 'Coopérative',
        SOLE_PROPRIETORSHIP: 'Entreprise individuelle',
        OTHER: 'Autre',
    },
    industry: 'Secteur d’activité',
    legalBusinessName: 'Raison sociale',
    listOfRestrictedBusinesses: 'liste des activités restreintes',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: 'Dans quel État votre entreprise a-t-elle été créée ?',
    registrationNumber: 'Numéro d’immatriculation de l’entreprise',
    selectYourCompanyIncorporationDate: 'Quand votre entreprise a-t-elle été créée ?',
    selectYourCompanyType: 'De quel type d’entreprise s’agit-il ?',
    taxIDNumber: 'Numéro fiscal',
    taxIDHint: 'Ses neuf chiffres figurent sur les courriers de l’administration fiscale.',
    // Short label for the number: US gives "EIN", GB gives "VRN", and a country without its own
    // case, such as France, gives "TVA européenne".
    taxIDEIN: (country) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'VRN', AU: 'ABN', other: 'TVA européenne'}),
    whatDoesYourCompanyDo: 'Que fait votre entreprise ?',
    whatsTheBusinessContact: 'Comment la banque peut-elle joindre votre entreprise ?',
    whatsTheBusinessName: 'Quel est le nom de l’entreprise ?',
    whatsTheBusinessRegistrationNumber: 'Quel est le numéro d’immatriculation de l’entreprise ?',
    // Full question form of the same choice, spelling the number’s name out with its abbreviation.
    // A country added to chooseByCountry needs a wording here, in the label and in the error,
    // since the names type requires every key.
    whatsTheBusinessTaxIDEIN: (country) =>
        chooseByCountry(country, {
            US: 'Quel est le numéro d’identification d’employeur (EIN) ?',
            CA: 'Quel est le numéro d’entreprise (BN) ?',
            GB: 'Quel est le numéro d’enregistrement à la TVA (VRN) ?',
            AU: 'Quel est le numéro d’entreprise australien (ABN) ?',
            other: 'Quel est le numéro de TVA européen ?',
        }),
    whereWasItIncorporated: 'Où votre entreprise a-t-elle été créée ?',
};
