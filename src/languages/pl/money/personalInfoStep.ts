/*
 * Asks in Polish for the user's own name, birth date, address, phone number and SSN. The SSN texts
 * come in two variants, for the last four digits and for all nine, each with a question and a
 * label that must be used together. A further line reassures the user that their credit standing
 * isn't affected.
 */
import type {TranslationTable} from '../../types';

export const personalInfoStep: TranslationTable['personalInfoStep'] = {
    enterYourDateOfBirth: 'Jaka jest Twoja data urodzenia?',
    enterYourLegalFirstAndLast: 'Jakie imię i nazwisko masz w dokumentach?',
    personalInfo: 'Dane osobowe',
    whatsYourAddress: 'Jaki jest Twój adres?',
    whatsYourDOB: 'Jaka jest Twoja data urodzenia?',
    whatsYourLegalName: 'Jakie imię i nazwisko masz w dokumentach?',
    whatsYourPhoneNumber: 'Jaki jest Twój numer telefonu?',
    whatsYourSSN: 'Jakie są cztery ostatnie cyfry Twojego numeru ubezpieczenia społecznego (SSN)?',
    askWholeSSN: 'Jaki jest Twój numer ubezpieczenia społecznego (SSN)?',
    wholeSSN: 'Wszystkie 9 cyfr SSN',
    noCreditCheck: 'Bez obaw, nie wpływa to na Twoją zdolność kredytową.',
    legalName: 'Imię i nazwisko z dokumentów',
    last4SSN: '4 ostatnie cyfry SSN',
    isThisRight: 'Czy te informacje są prawidłowe?',
};
