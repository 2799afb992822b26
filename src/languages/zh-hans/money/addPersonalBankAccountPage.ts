/*
 * Gives the Chinese questions, labels and success message for adding a personal bank account. All
 * are fixed strings, so nothing is computed.
 */
import type {TranslationTable} from '../../types';

export const addPersonalBankAccountPage: TranslationTable['addPersonalBankAccountPage'] = {
    accountDetails: '您的账户号码是？',
    accountHolder: '账户持有人是谁？',
    accountType: '账户属于哪种类型？',
    bankInformation: '是哪家银行？',
    chooseCountry: '选择其他国家/地区',
    notSupported: '暂不支持该国家/地区的账户。',
    whereIsYourBank: '您的银行账户在哪个国家/地区？',
    successTitle: '已添加个人银行账户！',
    successMessage: '恭喜，您的银行账户已设置完毕，可以接收报销款了。',
};
