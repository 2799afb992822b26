/*
 * Gives the Spanish texts for naming the people who own a large share of a company. The 25%
 * threshold is written out in every text that mentions it, so a change must touch them all.
 */
import type {TranslationTable} from '../../types';

export const beneficialOwnerInfoStep: TranslationTable['beneficialOwnerInfoStep'] = {
    // companyName ends the question right before the question mark, so "Acme" gives "...el 25% o
    // más de Acme?".
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `¿Hay más personas que posean el 25% o más de ${companyName}?`,
    companyOwner: 'Propietario de la empresa',
    companyOwnerFallback: 'tu empresa',
    confirmOwners: 'Confirmar',
    doAnyIndividualOwn25percent: ({companyName}) => `¿Alguien más posee el 25% o más de ${companyName}?`,
    doYouOwn25percent: ({companyName}) => `¿Posees el 25% o más de ${companyName}?`,
    enterLegalFirstAndLastName: '¿Cuál es el nombre legal del propietario?',
    enterTheDateOfBirthOfTheOwner: '¿Cuál es la fecha de nacimiento del propietario?',
    enterTheLast4: '¿Cuáles son las cuatro últimas cifras del número de la Seguridad Social del propietario?',
    enterTheOwnersAddress: '¿Cuál es la dirección del propietario?',
    // Unlike the questions, this is a heading and takes no closing punctuation.
    listOfOwners: ({companyName}) => `Estas personas poseen el 25% o más de ${companyName}`,
    regulationRequiresUsToVerifyTheIdentity: 'La ley exige que los bancos conozcan a todas las personas que poseen el 25% o más de una empresa.',
    removeOwner: 'Quitar a este propietario',
    you: 'Tú',
};
