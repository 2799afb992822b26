/*
 * Labels the recovery code field in Italian and tells a wrong code from an empty one.
 */
import type {TranslationTable} from '../../types';

export const recoveryCodeForm: TranslationTable['recoveryCodeForm'] = {
    recoveryCode: 'Codice di recupero',
    error: {
        incorrectRecoveryCode: 'Codice di recupero errato. Riprova.',
        pleaseFillRecoveryCode: 'Inserisci il tuo codice di recupero.',
    },
};
