/*
 * Simplified Chinese text for recovery code entry, separating an empty field from a wrong code.
 */
import type {TranslationTable} from '../../types';

export const recoveryCodeForm: TranslationTable['recoveryCodeForm'] = {
    recoveryCode: '恢复代码',
    error: {
        incorrectRecoveryCode: '恢复代码不正确。请重试。',
        pleaseFillRecoveryCode: '请输入您的恢复代码。',
    },
};
