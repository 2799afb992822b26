/*
 * Collects the user's own name, birth date, address, phone number and SSN. The SSN has two sets of
 * texts, one for the last four digits and one for all nine, so a label must be used with the
 * question of its own set.
 */
import type {TranslationTable} from '../../types';

export const personalInfoStep: TranslationTable['personalInfoStep'] = {
    enterYourDateOfBirth: 'Qual é a sua data de nascimento?',
    enterYourLegalFirstAndLast: 'Qual é o seu nome legal?',
    personalInfo: 'Dados pessoais',
    whatsYourAddress: 'Qual é o seu endereço?',
    whatsYourDOB: 'Qual é a sua data de nascimento?',
    whatsYourLegalName: 'Qual é o seu nome legal?',
    whatsYourPhoneNumber: 'Qual é o seu número de telefone?',
    whatsYourSSN: 'Quais são os quatro últimos dígitos do seu Número do Seguro Social (SSN)?',
    askWholeSSN: 'Qual é o seu Número do Seguro Social (SSN)?',
    wholeSSN: 'Todos os 9 dígitos do SSN',
    noCreditCheck: 'Não se preocupe, isso não afeta seu crédito.',
    legalName: 'Nome legal',
    last4SSN: '4 últimos dígitos do SSN',
    isThisRight: 'Estas informações estão corretas?',
};
