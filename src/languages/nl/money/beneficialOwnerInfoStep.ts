/*
 * Dutch texts for finding out who owns a large share of a company and collecting each owner's
 * details. The threshold of 25% or more is written out in five texts, the legal explanation among
 * them, so they must change together.
 */
import type {TranslationTable} from '../../types';

export const beneficialOwnerInfoStep: TranslationTable['beneficialOwnerInfoStep'] = {
    // "Nog meer" assumes that at least one owner is already known.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `Zijn er nog meer personen die 25% of meer van ${companyName} bezitten?`,
    companyOwner: 'Eigenaar van bedrijf',
    companyOwnerFallback: 'je bedrijf',
    confirmOwners: 'Bevestigen',
    doAnyIndividualOwn25percent: ({companyName}) => `Bezit nog iemand anders 25% of meer van ${companyName}?`,
    doYouOwn25percent: ({companyName}) => `Bezit jij 25% of meer van ${companyName}?`,
    enterLegalFirstAndLastName: 'Wat is de officiële naam van de eigenaar?',
    enterTheDateOfBirthOfTheOwner: 'Wat is de geboortedatum van de eigenaar?',
    enterTheLast4: 'Wat zijn de laatste vier cijfers van het Social Security Number van de eigenaar?',
    enterTheOwnersAddress: 'Wat is het adres van de eigenaar?',
    // Introduces a list, hence no closing full stop.
    listOfOwners: ({companyName}) => `Deze personen bezitten 25% of meer van ${companyName}`,
    regulationRequiresUsToVerifyTheIdentity: 'Volgens de wet moeten banken iedereen kennen die 25% of meer van een bedrijf bezit.',
    removeOwner: 'Deze eigenaar verwijderen',
    you: 'Jij',
};
