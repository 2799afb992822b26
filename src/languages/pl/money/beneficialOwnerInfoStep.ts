/*
 * Asks in Polish who owns at least 25% of a company, and then for an owner's legal name, birth
 * date, last four SSN digits and address.
 */
import type {TranslationTable} from '../../types';

export const beneficialOwnerInfoStep: TranslationTable['beneficialOwnerInfoStep'] = {
    // companyName lands right after the preposition „w”, so the inflected companyOwnerFallback
    // fits the slot too: „udziałów w Twojej firmie?”.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `Czy są jeszcze inne osoby, które mają co najmniej 25% udziałów w ${companyName}?`,
    companyOwner: 'Właściciel firmy',
    companyOwnerFallback: 'Twojej firmie',
    confirmOwners: 'Potwierdź',
    doAnyIndividualOwn25percent: ({companyName}) => `Czy ktoś jeszcze ma co najmniej 25% udziałów w ${companyName}?`,
    // „Co najmniej” makes the bound inclusive: a holder of exactly 25% should answer yes, one of
    // 24% no.
    doYouOwn25percent: ({companyName}) => `Czy masz co najmniej 25% udziałów w ${companyName}?`,
    enterLegalFirstAndLastName: 'Jakie imię i nazwisko ma właściciel w dokumentach?',
    enterTheDateOfBirthOfTheOwner: 'Jaka jest data urodzenia właściciela?',
    enterTheLast4: 'Jakie są cztery ostatnie cyfry numeru ubezpieczenia społecznego (SSN) właściciela?',
    enterTheOwnersAddress: 'Jaki jest adres właściciela?',
    listOfOwners: ({companyName}) => `Te osoby mają co najmniej 25% udziałów w ${companyName}`,
    regulationRequiresUsToVerifyTheIdentity: 'Prawo wymaga, aby banki znały wszystkich, którzy mają co najmniej 25% udziałów w firmie.',
    removeOwner: 'Usuń tego właściciela',
    you: 'Ty',
};
