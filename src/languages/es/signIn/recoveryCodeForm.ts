/*
 * Spanish texts for the recovery code field, with separate errors for a wrong code and an empty
 * one.
 */
import type {TranslationTable} from '../../types';

export const recoveryCodeForm: TranslationTable['recoveryCodeForm'] = {
    recoveryCode: 'Código de recuperación',
    error: {
        incorrectRecoveryCode: 'Código de recuperación incorrecto. Inténtalo de nuevo.',
        pleaseFillRecoveryCode: 'Introduce tu código de recuperación.',
    },
};
