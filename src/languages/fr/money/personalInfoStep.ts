/*
 * Holds the French questions and labels for the user's own details, ending with a check that they
 * are right.
 */
import type {TranslationTable} from '../../types';

/**
 * The date of birth and the legal name are each asked under two keys with the same words, so a
 * change belongs in both. The SSN has one question and label for its last four digits and another
 * pair for all nine.
 */
export const personalInfoStep: TranslationTable['personalInfoStep'] = {
    enterYourDateOfBirth: 'Quelle est votre date de naissance ?',
    enterYourLegalFirstAndLast: 'Quel est votre nom légal ?',
    personalInfo: 'Informations personnelles',
    whatsYourAddress: 'Quelle est votre adresse ?',
    whatsYourDOB: 'Quelle est votre date de naissance ?',
    whatsYourLegalName: 'Quel est votre nom légal ?',
    whatsYourPhoneNumber: 'Quel est votre numéro de téléphone ?',
    whatsYourSSN: 'Quels sont les quatre derniers chiffres de votre numéro de sécurité sociale (SSN) ?',
    askWholeSSN: 'Quel est votre numéro de sécurité sociale (SSN) ?',
    wholeSSN: 'Les 9 chiffres du SSN',
    noCreditCheck: 'Ne vous inquiétez pas, cela n’a aucun effet sur votre crédit.',
    legalName: 'Nom légal',
    last4SSN: '4 derniers chiffres du SSN',
    isThisRight: 'Ces informations sont-elles exactes ?',
};
