/*
 * Gives the Chinese texts for an owner's personal details and share, asked either of the user or
 * about another owner.
 */
import type {TranslationTable} from '../../types';

export const ownershipInfoStep: TranslationTable['ownershipInfoStep'] = {
    error: {
        percentage: '请输入 25 到 100 之间的百分比。',
        tooMuchTogether: '所有所有者的持股合计不能超过 100%。',
    },
    nationality: '国籍',
    ownershipPercentage: '持股比例',
    // Takes the bare number and adds the sign: 40 gives 持股 40%.
    percentageOwned: (percentage) => `持股 ${percentage}%`,
    whatsTheOwnersDOB: '所有者的出生日期是？',
    whatsTheOwnersName: '所有者的法定姓名是？',
    whatsTheOwnersNationality: '所有者的国籍是？',
    whatsTheOwnersPercentage: '所有者持有企业多少比例的股份？',
    whatsYourDOB: '您的出生日期是？',
    whatsYourName: '您的法定姓名是？',
    whatsYourNationality: '您的国籍是？',
    whatsYourPercentage: '您持有企业多少比例的股份？',
};
