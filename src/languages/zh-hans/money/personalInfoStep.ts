/*
 * Gives the Chinese texts for a person's legal name, birth date, address, phone and social
 * security number, with separate wording for the last four digits and the whole number.
 */
import type {TranslationTable} from '../../types';

export const personalInfoStep: TranslationTable['personalInfoStep'] = {
    enterYourDateOfBirth: '您的出生日期是？',
    enterYourLegalFirstAndLast: '您的法定姓名是？',
    personalInfo: '个人信息',
    whatsYourAddress: '您的地址是？',
    whatsYourDOB: '您的出生日期是？',
    whatsYourLegalName: '您的法定姓名是？',
    whatsYourPhoneNumber: '您的电话号码是？',
    whatsYourSSN: '您的社会安全号码后四位是？',
    askWholeSSN: '您的社会安全号码是？',
    wholeSSN: '完整的 9 位 SSN',
    noCreditCheck: '别担心，这不会影响您的信用记录。',
    legalName: '法定姓名',
    last4SSN: 'SSN 后四位',
    isThisRight: '这些信息正确吗？',
};
