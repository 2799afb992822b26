/*
 * Gives the Chinese texts for confirming a bank account's country and the workspace currency.
 */
import type {TranslationTable} from '../../types';

export const countryStep: TranslationTable['countryStep'] = {
    changeCurrency: '更改工作区的货币',
    confirmCurrency: '确认货币和国家/地区',
    confirmDescription: '您的银行账户必须使用工作区的货币。',
    findCountry: '查找国家/地区',
    whereIsYourBank: '您的银行账户在哪个国家/地区？',
};
