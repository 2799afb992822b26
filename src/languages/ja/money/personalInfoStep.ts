/*
 * Asks in Japanese for a person's name, birth date, address, phone number and SSN. The SSN has two
 * sets of texts, one for the last four digits and one for all nine, so the prompt and the label
 * must come from the same set.
 */
import type {TranslationTable} from '../../types';

export const personalInfoStep: TranslationTable['personalInfoStep'] = {
    enterYourDateOfBirth: '生年月日を入力してください',
    enterYourLegalFirstAndLast: '法的氏名を入力してください',
    personalInfo: '個人情報',
    whatsYourAddress: '住所を入力してください',
    whatsYourDOB: '生年月日を入力してください',
    whatsYourLegalName: '法的氏名を入力してください',
    whatsYourPhoneNumber: '電話番号を入力してください',
    whatsYourSSN: '社会保障番号（SSN）の下4桁を入力してください',
    askWholeSSN: '社会保障番号（SSN）を入力してください',
    wholeSSN: 'SSN の9桁すべて',
    noCreditCheck: 'ご安心ください。信用情報には影響しません。',
    legalName: '法的氏名',
    last4SSN: 'SSN の下4桁',
    isThisRight: 'この情報は正しいですか？',
};
