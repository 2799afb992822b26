/*
 * German texts for entering a magic code, a two-factor code or a recovery code, with errors for
 * wrong and empty input.
 */
import type {TranslationTable} from '../../types';

export const validateCodeForm: TranslationTable['validateCodeForm'] = {
    error: {
        incorrectMagicCode: 'Falscher oder ungültiger Magic-Code. Bitte versuche es erneut oder fordere einen neuen Code an.',
        pleaseFillMagicCode: 'Bitte gib deinen Magic-Code ein.',
        pleaseFillTwoFactorAuth: 'Bitte gib deinen Code für die Zwei-Faktor-Authentifizierung ein.',
    },
    magicCode: 'Magic-Code',
    magicCodeNotReceived: 'Keinen Magic-Code erhalten?',
    newCodeSent: 'Neuer Magic-Code gesendet!',
    // `timeRemaining` is inserted without a unit, so the caller has to pass it ready for display:
    // "00:27" gives "Neuen Code anfordern in 00:27".
    requestNewCode: ({timeRemaining}) => `Neuen Code anfordern in ${timeRemaining}`,
    signIn: 'Anmelden',
    twoFactorCode: 'Zwei-Faktor-Code',
    useRecoveryCode: 'Wiederherstellungscode verwenden',
    useTwoFactorCode: 'Zwei-Faktor-Code verwenden',
    verify: 'Bestätigen',
};
