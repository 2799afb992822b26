/*
 * Gives the Chinese texts for finding out who owns a company. Functions insert the company name
 * into the question, while the 25% threshold is written into the sentences themselves, so a new
 * threshold means editing them all.
 */
import type {TranslationTable} from '../../types';

export const beneficialOwnerInfoStep: TranslationTable['beneficialOwnerInfoStep'] = {
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `还有其他人持有 ${companyName} 25% 或以上的股份吗？`,
    companyOwner: '企业所有者',
    companyOwnerFallback: '您的企业',
    confirmOwners: '确认',
    doAnyIndividualOwn25percent: ({companyName}) => `有其他人持有 ${companyName} 25% 或以上的股份吗？`,
    doYouOwn25percent: ({companyName}) => `您持有 ${companyName} 25% 或以上的股份吗？`,
    enterLegalFirstAndLastName: '所有者的法定姓名是？',
    enterTheDateOfBirthOfTheOwner: '所有者的出生日期是？',
    enterTheLast4: '所有者的社会安全号码后四位是？',
    enterTheOwnersAddress: '所有者的地址是？',
    listOfOwners: ({companyName}) => `以下人员持有 ${companyName} 25% 或以上的股份`,
    regulationRequiresUsToVerifyTheIdentity: '法律要求银行了解所有持有企业 25% 或以上股份的人。',
    removeOwner: '移除此所有者',
    you: '您',
};
