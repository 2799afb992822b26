/*
 * Provides the questions, labels and errors about a business: its name, address, legal form, tax
 * number and payment volume. Most entries are fixed strings. The tax number goes by another name
 * in each country, so its error, label and question are functions that hand their five wordings to
 * chooseByCountry. The two volume questions take a currency instead.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/** Which number a business has to give depends on its country. */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    // Country codes are compared exactly, so a lower-case code or a full country name matches no
    // case and ends in the default.
    switch (country) {
        case CONST.COUNTRY.US:
            return names.US;
        case CONST.COUNTRY.CA:
            return names.CA;
        case CONST.COUNTRY.GB:
            return names.GB;
        case CONST.COUNTRY.AU:
            return names.AU;
        // Any other string lands here, including an empty one, and gets the EU VAT wording.
        // France, for example, has no case of its own and needs none. A country with a different
        // tax number does need one, plus a new key in names, which the compiler then demands from
        // all three callers.
        default:
            return names.other;
    }
}

export const businessInfoStep: TranslationTable['businessInfoStep'] = {
    annualVolume: 'Pagamentos por ano',
    applicantType: 'Forma jurídica',
    averageReimbursement: 'Reembolso médio',
    businessCategory: 'Categoria da empresa',
    businessInfoTitle: 'Dados da empresa',
    businessAddress: 'Endereço da empresa',
    businessType: 'Tipo de empresa',
    businessName: 'Razão social',
    companyWebsite: 'Site da empresa',
    confirmationEmail: 'E-mail para confirmações',
    confirmCompanyIsNot: 'Confirmo que esta empresa não está na',
    enterTheNameOfYourBusiness: 'Qual é o nome da sua empresa?',
    enterYourCompanyAddress: 'Qual é o endereço da sua empresa?',
    enterYourCompanyPhoneNumber: 'Qual é o telefone da sua empresa?',
    enterYourCompanyTaxIdNumber: 'Qual é o número de identificação fiscal da sua empresa?',
    enterYourCompanyWebsite: 'Qual é o site da sua empresa?',
    error: {
        registrationNumber: 'Forneça um número de registro válido',
        // Error, label and question must name the same number for a country: for the US, all three
        // say EIN.
        taxIDEIN: (country) =>
            chooseByCountry(country, {
                US: 'Forneça um Número de Identificação do Empregador (EIN) válido',
                CA: 'Forneça um Número de Empresa (BN) válido',
                GB: 'Forneça um número de registro de IVA (VRN) válido',
                AU: 'Forneça um Australian Business Number (ABN) válido',
                other: 'Forneça um número de IVA da UE válido',
            }),
    },
    // The currency stands at the end of the question, inserted as it is given, so a code such as
    // BRL reads "em BRL?".
    howMuchInAYear: (currency) => `Quanto sua empresa pagará com esta conta em um ano, em ${currency}?`,
    howMuchIsAReimbursement: (currency) => `Qual é o valor médio de um reembolso, em ${currency}?`,
    incorporationCountry: 'País de constituição',
    incorporationDate: 'Data de constituição',
    incorporationState: 'Estado de constituição',
    incorporationType: {
        LLC: 'LLC',
        CORPORATION: 'Corporação',
        PARTNERSHIP: 'Sociedade',
        COOPERATIVE: 'Cooperativa',
        SOLE_PROPRIETORSHIP: 'Empresa individual',
        OTHER: 'Outro',
    },
    industry: 'Setor',
    legalBusinessName: 'Razão social',
    listOfRestrictedBusinesses: 'lista de empresas restritas',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: 'Em que estado sua empresa foi constituída?',
    registrationNumber: 'Número de registro da empresa',
    selectYourCompanyIncorporationDate: 'Quando sua empresa foi constituída?',
    selectYourCompanyType: 'Que tipo de empresa é?',
    taxIDNumber: 'Número de identificação fiscal',
    taxIDHint: 'Os nove dígitos estão nas cartas da autoridade fiscal.',
    // Short form for labels, where the error and the question spell the name out.
    taxIDEIN: (country) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'VRN', AU: 'ABN', other: 'IVA da UE'}),
    whatDoesYourCompanyDo: 'O que sua empresa faz?',
    whatsTheBusinessContact: 'Como o banco pode entrar em contato com sua empresa?',
    whatsTheBusinessName: 'Qual é o nome da empresa?',
    whatsTheBusinessRegistrationNumber: 'Qual é o número de registro da empresa?',
    // Works like taxIDEIN, but each wording is a whole question, because gender and article change
    // with the name of the number.
    whatsTheBusinessTaxIDEIN: (country) =>
        chooseByCountry(country, {
            US: 'Qual é o Número de Identificação do Empregador (EIN)?',
            CA: 'O que é o Business Number (BN)?',
            GB: 'Qual é o número de registro de IVA (VRN)?',
            AU: 'Qual é o Australian Business Number (ABN)?',
            other: 'Qual é o número de IVA da UE?',
        }),
    whereWasItIncorporated: 'Onde sua empresa foi constituída?',
};
