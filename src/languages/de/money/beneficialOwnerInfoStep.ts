/*
 * German wording for finding out who owns a quarter or more of a company. The functions put the
 * company name after "von", and companyOwnerFallback is in the dative, so that "deinem
 * Unternehmen" can stand in the same place.
 */
import type {TranslationTable} from '../../types';

export const beneficialOwnerInfoStep: TranslationTable['beneficialOwnerInfoStep'] = {
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `Gibt es weitere Personen, denen 25 % oder mehr von ${companyName} gehören?`,
    companyOwner: 'Unternehmensinhaber:in',
    companyOwnerFallback: 'deinem Unternehmen',
    confirmOwners: 'Bestätigen',
    // The word "noch" makes this a question about people besides the user, so it reads right only
    // after doYouOwn25percent.
    doAnyIndividualOwn25percent: ({companyName}) => `Gehören noch jemandem 25 % oder mehr von ${companyName}?`,
    doYouOwn25percent: ({companyName}) => `Gehören dir 25 % oder mehr von ${companyName}?`,
    enterLegalFirstAndLastName: 'Wie lautet der amtliche Name der Person?',
    enterTheDateOfBirthOfTheOwner: 'Wann ist die Person geboren?',
    enterTheLast4: 'Wie lauten die letzten vier Ziffern der Sozialversicherungsnummer der Person?',
    enterTheOwnersAddress: 'Wie lautet die Adresse der Person?',
    listOfOwners: ({companyName}) => `Diesen Personen gehören 25 % oder mehr von ${companyName}`,
    regulationRequiresUsToVerifyTheIdentity: 'Das Gesetz verlangt, dass Banken alle kennen, denen 25 % oder mehr eines Unternehmens gehören.',
    removeOwner: 'Diese Person entfernen',
    you: 'Du',
};
