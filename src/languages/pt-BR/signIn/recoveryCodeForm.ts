/*
 * Gives the Brazilian Portuguese label for the recovery code, with separate errors for a wrong and
 * an empty entry.
 */
import type {TranslationTable} from '../../types';

export const recoveryCodeForm: TranslationTable['recoveryCodeForm'] = {
    recoveryCode: 'Código de recuperação',
    error: {
        incorrectRecoveryCode: 'Código de recuperação incorreto. Tente novamente.',
        pleaseFillRecoveryCode: 'Insira seu código de recuperação.',
    },
};
