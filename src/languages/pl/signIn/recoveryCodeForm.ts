/*
 * Supplies the Polish text of the recovery code form, with separate errors for a wrong and an
 * empty code.
 */
import type {TranslationTable} from '../../types';

export const recoveryCodeForm: TranslationTable['recoveryCodeForm'] = {
    recoveryCode: 'Kod odzyskiwania',
    error: {
        incorrectRecoveryCode: 'Nieprawidłowy kod odzyskiwania. Spróbuj ponownie.',
        pleaseFillRecoveryCode: 'Wprowadź kod odzyskiwania.',
    },
};
