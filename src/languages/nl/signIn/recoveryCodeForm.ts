/*
 * Dutch label for a recovery code, with separate errors for a wrong code and an empty field.
 */
import type {TranslationTable} from '../../types';

export const recoveryCodeForm: TranslationTable['recoveryCodeForm'] = {
    recoveryCode: 'Herstelcode',
    error: {
        incorrectRecoveryCode: 'Onjuiste herstelcode. Probeer het opnieuw.',
        pleaseFillRecoveryCode: 'Voer je herstelcode in.',
    },
};
