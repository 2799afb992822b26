/*
 * German label and error texts for the recovery code form, with separate errors for a wrong and an
 * empty code.
 */
import type {TranslationTable} from '../../types';

export const recoveryCodeForm: TranslationTable['recoveryCodeForm'] = {
    recoveryCode: 'Wiederherstellungscode',
    error: {
        incorrectRecoveryCode: 'Falscher Wiederherstellungscode. Bitte versuche es erneut.',
        pleaseFillRecoveryCode: 'Bitte gib deinen Wiederherstellungscode ein.',
    },
};
