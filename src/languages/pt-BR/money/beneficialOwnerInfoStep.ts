/*
 * Asks who owns a quarter or more of a company and collects the details of each owner. The 25%
 * limit is written into the sentences themselves, so a new limit means editing each one.
 */
import type {TranslationTable} from '../../types';

export const beneficialOwnerInfoStep: TranslationTable['beneficialOwnerInfoStep'] = {
    // The name is inserted right after "de", and companyOwnerFallback ("sua empresa") is worded to
    // fit that place too, here and in the other companyName texts.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `Há mais pessoas que possuem 25% ou mais de ${companyName}?`,
    companyOwner: 'Proprietário da empresa',
    companyOwnerFallback: 'sua empresa',
    confirmOwners: 'Confirmar',
    doAnyIndividualOwn25percent: ({companyName}) => `Mais alguém possui 25% ou mais de ${companyName}?`,
    doYouOwn25percent: ({companyName}) => `Você possui 25% ou mais de ${companyName}?`,
    enterLegalFirstAndLastName: 'Qual é o nome legal do proprietário?',
    enterTheDateOfBirthOfTheOwner: 'Qual é a data de nascimento do proprietário?',
    enterTheLast4: 'Quais são os quatro últimos dígitos do Número do Seguro Social (SSN) do proprietário?',
    enterTheOwnersAddress: 'Qual é o endereço do proprietário?',
    listOfOwners: ({companyName}) => `Estas pessoas possuem 25% ou mais de ${companyName}`,
    regulationRequiresUsToVerifyTheIdentity: 'A lei exige que os bancos conheçam todos que possuem 25% ou mais de uma empresa.',
    removeOwner: 'Remover este proprietário',
    you: 'Você',
};
