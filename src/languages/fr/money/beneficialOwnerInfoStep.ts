/*
 * French texts for declaring who owns 25% or more of a company. The questions cover the user
 * first, then another person, then any further ones, and the answers lead to a list to confirm.
 * Company names are inserted into the sentences as given.
 */
import type {TranslationTable} from '../../types';

export const beneficialOwnerInfoStep: TranslationTable['beneficialOwnerInfoStep'] = {
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `D’autres personnes détiennent-elles 25 % ou plus de ${companyName} ?`,
    companyOwner: 'Propriétaire de l’entreprise',
    companyOwnerFallback: 'votre entreprise',
    confirmOwners: 'Confirmer',
    // Asks about a first other owner, whereas areThereMoreIndividualsWhoOwn25percent asks in the
    // plural about further people.
    doAnyIndividualOwn25percent: ({companyName}) => `Quelqu’un d’autre détient-il 25 % ou plus de ${companyName} ?`,
    doYouOwn25percent: ({companyName}) => `Détenez-vous 25 % ou plus de ${companyName} ?`,
    enterLegalFirstAndLastName: 'Quel est le nom légal du propriétaire ?',
    enterTheDateOfBirthOfTheOwner: 'Quelle est la date de naissance du propriétaire ?',
    enterTheLast4: 'Quels sont les quatre derniers chiffres du numéro de sécurité sociale (SSN) du propriétaire ?',
    enterTheOwnersAddress: 'Quelle est l’adresse du propriétaire ?',
    listOfOwners: ({companyName}) => `Ces personnes détiennent 25 % ou plus de ${companyName}`,
    regulationRequiresUsToVerifyTheIdentity: 'La loi oblige les banques à connaître toutes les personnes qui détiennent 25 % ou plus d’une entreprise.',
    removeOwner: 'Retirer ce propriétaire',
    you: 'Vous',
};
