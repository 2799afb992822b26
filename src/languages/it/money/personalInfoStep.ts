/*
 * Supplies the Italian questions and labels for a person's name, birth date, address, phone and
 * Social Security Number. The number is asked for in two ways, the last four digits or all nine,
 * and each question has a label that must be used with it. Some questions appear under two keys,
 * so a change of wording has to be made in both.
 */
import type {TranslationTable} from '../../types';

export const personalInfoStep: TranslationTable['personalInfoStep'] = {
    enterYourDateOfBirth: 'Qual è la tua data di nascita?',
    enterYourLegalFirstAndLast: 'Qual è il tuo nome legale?',
    personalInfo: 'Dati personali',
    whatsYourAddress: 'Qual è il tuo indirizzo?',
    whatsYourDOB: 'Qual è la tua data di nascita?',
    whatsYourLegalName: 'Qual è il tuo nome legale?',
    whatsYourPhoneNumber: 'Qual è il tuo numero di telefono?',
    whatsYourSSN: 'Quali sono le ultime quattro cifre del tuo Social Security Number?',
    askWholeSSN: 'Qual è il tuo Social Security Number?',
    wholeSSN: "Tutte le 9 cifre dell'SSN",
    noCreditCheck: 'Non preoccuparti, non influisce sul tuo merito creditizio.',
    legalName: 'Nome legale',
    last4SSN: "Ultime 4 cifre dell'SSN",
    isThisRight: 'Questi dati sono corretti?',
};
