/*
 * Gives the Chinese texts for the last confirmations before a business bank account is verified;
 * each of the two statements has its own error.
 */
import type {TranslationTable} from '../../types';

export const completeVerificationStep: TranslationTable['completeVerificationStep'] = {
    certifyTrueAndAccurate: '我确认所提供的信息真实准确',
    certifyTrueAndAccurateError: '请确认信息真实准确。',
    completeVerification: '完成验证',
    confirmAgreements: '请确认以下协议。',
    confirmAgreementsDescription: '随后您的银行账户会收到三笔小额存款，用于确认账户属于您。',
    isAuthorizedToUseBankAccount: '我有权将此企业银行账户用于企业支出',
    isAuthorizedToUseBankAccountError: '您必须是有权操作该企业银行账户的高级管理人员。',
};
