/*
 * Polish texts for signing in with a magic code, a two-factor code or a recovery code, including
 * the errors for a wrong or empty entry.
 */
import type {TranslationTable} from '../../types';

export const validateCodeForm: TranslationTable['validateCodeForm'] = {
    error: {
        incorrectMagicCode: 'Nieprawidłowy lub nieważny magiczny kod. Spróbuj ponownie lub poproś o nowy kod.',
        pleaseFillMagicCode: 'Wprowadź magiczny kod.',
        pleaseFillTwoFactorAuth: 'Wprowadź kod uwierzytelniania dwuskładnikowego.',
    },
    magicCode: 'Magiczny kod',
    magicCodeNotReceived: 'Magiczny kod nie dotarł?',
    newCodeSent: 'Wysłano nowy magiczny kod!',
    // The value follows "za" unchanged, so it must arrive already formatted: '00:30' gives "Poproś
    // o nowy kod za 00:30".
    requestNewCode: ({timeRemaining}) => `Poproś o nowy kod za ${timeRemaining}`,
    signIn: 'Zaloguj się',
    twoFactorCode: 'Kod dwuskładnikowy',
    useRecoveryCode: 'Użyj kodu odzyskiwania',
    useTwoFactorCode: 'Użyj kodu dwuskładnikowego',
    verify: 'Zweryfikuj',
};
