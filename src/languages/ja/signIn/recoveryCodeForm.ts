/*
 * Labels the recovery code field and separates a wrong code from an empty one.
 */
import type {TranslationTable} from '../../types';

export const recoveryCodeForm: TranslationTable['recoveryCodeForm'] = {
    recoveryCode: 'リカバリーコード',
    error: {
        incorrectRecoveryCode: 'リカバリーコードが正しくありません。もう一度お試しください。',
        pleaseFillRecoveryCode: 'リカバリーコードを入力してください。',
    },
};
