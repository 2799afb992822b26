/*
 * Gives the Chinese wording for editing a workspace's name and currency, including why a connected
 * business bank account locks the currency.
 */
import type {TranslationTable} from '../../../types';

export const editor: TranslationTable['workspace']['editor'] = {
    currencyNote: '此工作区的所有费用都会折算成该货币，距离费率也会随之使用该货币。',
    currencyLocked: '此工作区已连接企业银行账户。只要该账户仍在连接，就无法更改货币。',
    currencyForced: '请选择可以连接银行账户的货币。',
    genericFailureMessage: '更新工作区时发生错误。请重试。',
    initialValueInputLabel: '初始值',
    nameInputLabel: '名称',
    nameIsRequiredError: '您需要为工作区命名。',
    save: '保存',
};
