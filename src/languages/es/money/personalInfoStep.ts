/*
 * Spanish texts for collecting a person's name, birth date, address, phone and Social Security
 * number, then confirming them. The number can be asked for in two forms, the last four digits or
 * all nine, each with its own question and field label.
 */
import type {TranslationTable} from '../../types';

/**
 * Some questions are repeated word for word under two keys, so a change of wording has to be made
 * in both.
 */
export const personalInfoStep: TranslationTable['personalInfoStep'] = {
    enterYourDateOfBirth: '¿Cuál es tu fecha de nacimiento?',
    enterYourLegalFirstAndLast: '¿Cuál es tu nombre legal?',
    personalInfo: 'Datos personales',
    whatsYourAddress: '¿Cuál es tu dirección?',
    whatsYourDOB: '¿Cuál es tu fecha de nacimiento?',
    whatsYourLegalName: '¿Cuál es tu nombre legal?',
    whatsYourPhoneNumber: '¿Cuál es tu número de teléfono?',
    whatsYourSSN: '¿Cuáles son las cuatro últimas cifras de tu número de la Seguridad Social?',
    askWholeSSN: '¿Cuál es tu número de la Seguridad Social?',
    wholeSSN: 'Las 9 cifras del SSN',
    noCreditCheck: 'No te preocupes, esto no afecta a tu historial crediticio.',
    legalName: 'Nombre legal',
    last4SSN: '4 últimas cifras del SSN',
    isThisRight: '¿Es correcta esta información?',
};
