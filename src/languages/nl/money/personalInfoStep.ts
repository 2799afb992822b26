/*
 * Dutch wording for collecting a person's name, birth date, address, phone number and Social
 * Security Number. That number is asked for in two ways, each with its own question and field
 * label: whatsYourSSN goes with last4SSN, askWholeSSN with wholeSSN.
 */
import type {TranslationTable} from '../../types';

export const personalInfoStep: TranslationTable['personalInfoStep'] = {
    enterYourDateOfBirth: 'Wat is je geboortedatum?',
    enterYourLegalFirstAndLast: 'Wat is je officiële naam?',
    personalInfo: 'Persoonlijke gegevens',
    whatsYourAddress: 'Wat is je adres?',
    whatsYourDOB: 'Wat is je geboortedatum?',
    whatsYourLegalName: 'Wat is je officiële naam?',
    whatsYourPhoneNumber: 'Wat is je telefoonnummer?',
    whatsYourSSN: 'Wat zijn de laatste vier cijfers van je Social Security Number?',
    askWholeSSN: 'Wat is je Social Security Number?',
    wholeSSN: 'Alle 9 cijfers van SSN',
    noCreditCheck: 'Geen zorgen, dit heeft geen invloed op je kredietwaardigheid.',
    legalName: 'Officiële naam',
    last4SSN: 'Laatste 4 cijfers van SSN',
    isThisRight: 'Kloppen deze gegevens?',
};
