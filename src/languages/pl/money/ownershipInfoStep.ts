/*
 * Asks in Polish for an owner's name, birth date, nationality and share, with one set of questions
 * about the user and another about someone else.
 */
import type {TranslationTable} from '../../types';

/**
 * The errors state two separate limits: two owners at 60% each keep within 25 to 100, yet together
 * they pass 100%.
 */
export const ownershipInfoStep: TranslationTable['ownershipInfoStep'] = {
    error: {
        percentage: 'Wprowadź procent od 25 do 100.',
        tooMuchTogether: 'Wszyscy właściciele razem nie mogą mieć więcej niż 100%.',
    },
    nationality: 'Obywatelstwo',
    ownershipPercentage: 'Procent udziałów',
    // The percent sign is added here, so pass the bare number: 40 gives „Udziały: 40%”.
    percentageOwned: (percentage) => `Udziały: ${percentage}%`,
    whatsTheOwnersDOB: 'Jaka jest data urodzenia właściciela?',
    whatsTheOwnersName: 'Jakie imię i nazwisko ma właściciel w dokumentach?',
    whatsTheOwnersNationality: 'Jakie obywatelstwo ma właściciel?',
    whatsTheOwnersPercentage: 'Jaki procent firmy należy do właściciela?',
    whatsYourDOB: 'Jaka jest Twoja data urodzenia?',
    whatsYourName: 'Jakie imię i nazwisko masz w dokumentach?',
    whatsYourNationality: 'Jakie masz obywatelstwo?',
    whatsYourPercentage: 'Jaki procent firmy należy do Ciebie?',
};
