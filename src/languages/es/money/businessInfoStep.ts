/*
 * Gives the Spanish labels, questions and errors for a business's details. Most are fixed strings.
 * The tax number goes by a different name in each country, so its label, question and error are
 * functions that hand their wordings to chooseByCountry, which returns the one that fits. All
 * three must cover the same countries, or the reader would be asked for one number and corrected
 * about another.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/** Which number a business has to give depends on its country. */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    // The names type requires all five wordings, so adding a country means a new key there, a new
    // case here, and a text in each of the three callers.
    switch (country) {
        case CONST.COUNTRY.US:
            return names.US;
        case CONST.COUNTRY.CA:
            return names.CA;
        case CONST.COUNTRY.GB:
            return names.GB;
        case CONST.COUNTRY.AU:
            return names.AU;
        // Any country outside the four, including an empty value, gets the EU VAT wording instead
        // of failing.
        default:
            return names.other;
    }
}
export const businessInfoStep: TranslationTable['businessInfoStep'] = {
    annualVolume: 'Pagos en un año',
    applicantType: 'Forma jurídica',
    averageReimbursement: 'Reembolso promedio',
    businessCategory: 'Categoría de la empresa',
    businessInfoTitle: 'Datos de la empresa',
    businessAddress: 'Dirección de la empresa',
    businessType: 'Tipo de empresa',
    businessName: 'Nombre legal de la empresa',
    companyWebsite: 'Sitio web de la empresa',
    confirmationEmail: 'Correo para las confirmaciones',
    confirmCompanyIsNot: 'Confirmo que esta empresa no está en la',
    enterTheNameOfYourBusiness: '¿Cómo se llama tu empresa?',
    enterYourCompanyAddress: '¿Cuál es la dirección de tu empresa?',
    enterYourCompanyPhoneNumber: '¿Cuál es el teléfono de tu empresa?',
    enterYourCompanyTaxIdNumber: '¿Cuál es el número fiscal de tu empresa?',
    enterYourCompanyWebsite: '¿Cuál es el sitio web de tu empresa?',
    error: {
        registrationNumber: 'Introduce un número de registro válido',
        // The error names the same number as the label: for CA the label is "BN" and the error
        // asks for a valid "número de empresa (BN)".
        taxIDEIN: (country) =>
            chooseByCountry(country, {
                US: 'Introduzca un número de identificación del empleador (EIN) válido',
                CA: 'Introduzca un número de empresa (BN) válido',
                GB: 'Introduzca un número de registro de IVA (VRN) válido',
                AU: 'Introduzca un número de empresa australiano (ABN) válido',
                other: 'Introduzca un número de IVA de la UE válido',
            }),
    },
    // currency is inserted as given, so "EUR" ends the question with "en EUR?".
    howMuchInAYear: (currency) => `¿Cuánto pagará tu empresa desde esta cuenta en un año, en ${currency}?`,
    howMuchIsAReimbursement: (currency) => `¿De cuánto es en promedio un reembolso, en ${currency}?`,
    incorporationCountry: 'País de constitución',
    incorporationDate: 'Fecha de constitución',
    incorporationState: 'Estado de constitución',
    incorporationType: {
        LLC: 'Sociedad de responsabilidad limitada (LLC)',
        CORPORATION: 'Corporación',
        PARTNERSHIP: 'Sociedad colectiva',
        COOPERATIVE: 'Cooperativa',
        SOLE_PROPRIETORSHIP: 'Empresa individual',
        OTHER: 'Otra',
    },
    industry: 'Sector',
    legalBusinessName: 'Nombre legal de la empresa',
    listOfRestrictedBusinesses: 'lista de empresas restringidas',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: '¿En qué estado se constituyó tu empresa?',
    registrationNumber: 'Número de registro de la empresa',
    selectYourCompanyIncorporationDate: '¿Cuándo se constituyó tu empresa?',
    selectYourCompanyType: '¿Qué tipo de empresa es?',
    taxIDNumber: 'Número fiscal',
    taxIDHint: 'Sus nueve cifras aparecen en las cartas de la oficina de impuestos.',
    // Only the short name is returned, for use as a label: US gives "EIN", and a country such as
    // France gives "IVA de la UE".
    taxIDEIN: (country) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'VRN', AU: 'ABN', other: 'IVA de la UE'}),
    whatDoesYourCompanyDo: '¿A qué se dedica tu empresa?',
    whatsTheBusinessContact: '¿Cómo puede el banco contactar con tu empresa?',
    whatsTheBusinessName: '¿Cuál es el nombre de la empresa?',
    whatsTheBusinessRegistrationNumber: '¿Cuál es el número de registro de la empresa?',
    // The options are whole questions, not one sentence with a gap, because article and wording
    // vary with the number's name.
    whatsTheBusinessTaxIDEIN: (country) =>
        chooseByCountry(country, {
            US: '¿Cuál es el número de identificación del empleador (EIN)?',
            CA: '¿Cuál es el número de empresa (BN)?',
            GB: '¿Cuál es el número de registro de IVA (VRN)?',
            AU: '¿Cuál es el número de empresa australiano (ABN)?',
            other: '¿Cuál es el número de IVA de la UE?',
        }),
    whereWasItIncorporated: '¿Dónde se constituyó tu empresa?',
};
