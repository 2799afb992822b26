/*
 * Supplies the French texts of the recovery code form, with separate errors for a wrong and an
 * empty code.
 */
import type {TranslationTable} from '../../types';

export const recoveryCodeForm: TranslationTable['recoveryCodeForm'] = {
    recoveryCode: 'Code de récupération',
    error: {
        incorrectRecoveryCode: 'Code de récupération incorrect. Veuillez réessayer.',
        pleaseFillRecoveryCode: 'Veuillez saisir votre code de récupération.',
    },
};
