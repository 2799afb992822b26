/*
 * Asks in Italian who owns a company and collects each owner's name, birth date, address and last
 * four Social Security digits. The questions about ownership insert companyName into the sentence.
 */
import type {TranslationTable} from '../../types';

/**
 * The 25% threshold is written out in five of these strings and also appears in key names; no
 * constant feeds it, so the sentences have to be kept in step by hand.
 */
export const beneficialOwnerInfoStep: TranslationTable['beneficialOwnerInfoStep'] = {
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `Ci sono altre persone che possiedono il 25% o più di ${companyName}?`,
    companyOwner: "Proprietario dell'azienda",
    companyOwnerFallback: 'la tua azienda',
    confirmOwners: 'Conferma',
    doAnyIndividualOwn25percent: ({companyName}) => `Qualcun altro possiede il 25% o più di ${companyName}?`,
    doYouOwn25percent: ({companyName}) => `Possiedi il 25% o più di ${companyName}?`,
    enterLegalFirstAndLastName: 'Qual è il nome legale del proprietario?',
    enterTheDateOfBirthOfTheOwner: 'Qual è la data di nascita del proprietario?',
    enterTheLast4: 'Quali sono le ultime quattro cifre del Social Security Number del proprietario?',
    enterTheOwnersAddress: "Qual è l'indirizzo del proprietario?",
    listOfOwners: ({companyName}) => `Queste persone possiedono il 25% o più di ${companyName}`,
    regulationRequiresUsToVerifyTheIdentity: "Per legge le banche devono conoscere chiunque possieda il 25% o più di un'azienda.",
    removeOwner: 'Rimuovi questo proprietario',
    you: 'Tu',
};
