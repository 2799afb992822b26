/*
 * Fixed German strings for a person's name, birth date, address, phone number and social security
 * number. There are two ways of asking for that number: whatsYourSSN with last4SSN for four
 * digits, and askWholeSSN with wholeSSN for all nine. Question and label have to come from the
 * same pair.
 */
import type {TranslationTable} from '../../types';

export const personalInfoStep: TranslationTable['personalInfoStep'] = {
    enterYourDateOfBirth: 'Wann bist du geboren?',
    enterYourLegalFirstAndLast: 'Wie lautet dein amtlicher Name?',
    personalInfo: 'Persönliche Daten',
    whatsYourAddress: 'Wie lautet deine Adresse?',
    whatsYourDOB: 'Wann bist du geboren?',
    whatsYourLegalName: 'Wie lautet dein amtlicher Name?',
    whatsYourPhoneNumber: 'Wie lautet deine Telefonnummer?',
    whatsYourSSN: 'Wie lauten die letzten vier Ziffern deiner Sozialversicherungsnummer?',
    askWholeSSN: 'Wie lautet deine Sozialversicherungsnummer?',
    wholeSSN: 'Alle 9 Ziffern der SSN',
    noCreditCheck: 'Keine Sorge, das wirkt sich nicht auf deine Bonität aus.',
    legalName: 'Amtlicher Name',
    last4SSN: 'Letzte 4 Ziffern der SSN',
    isThisRight: 'Sind diese Angaben richtig?',
};
