/*
 * Supplies the Italian texts for entering a magic code, including its errors, the resend messages
 * and the switch between two-factor and recovery codes.
 */
import type {TranslationTable} from '../../types';

export const validateCodeForm: TranslationTable['validateCodeForm'] = {
    error: {
        incorrectMagicCode: 'Codice magico errato o non valido. Riprova o richiedi un nuovo codice.',
        pleaseFillMagicCode: 'Inserisci il tuo codice magico.',
        pleaseFillTwoFactorAuth: 'Inserisci il tuo codice di autenticazione a due fattori.',
    },
    magicCode: 'Codice magico',
    magicCodeNotReceived: 'Non hai ricevuto un codice magico?',
    newCodeSent: 'Nuovo codice magico inviato!',
    // The remaining time is inserted as received, so the caller formats it, for example "00:25".
    requestNewCode: ({timeRemaining}) => `Richiedi un nuovo codice tra ${timeRemaining}`,
    signIn: 'Accedi',
    twoFactorCode: 'Codice a due fattori',
    useRecoveryCode: 'Usa un codice di recupero',
    useTwoFactorCode: 'Usa un codice a due fattori',
    verify: 'Verifica',
};
