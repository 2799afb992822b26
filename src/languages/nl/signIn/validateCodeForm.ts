/*
 * Dutch texts for a form that accepts a magic code, a two-factor code or a recovery code, with
 * labels to switch between the last two.
 */
import type {TranslationTable} from '../../types';

export const validateCodeForm: TranslationTable['validateCodeForm'] = {
    error: {
        incorrectMagicCode: 'Onjuiste of ongeldige magische code. Probeer het opnieuw of vraag een nieuwe code aan.',
        pleaseFillMagicCode: 'Voer je magische code in.',
        pleaseFillTwoFactorAuth: 'Voer je code voor tweefactorauthenticatie in.',
    },
    magicCode: 'Magische code',
    magicCodeNotReceived: 'Geen magische code ontvangen?',
    newCodeSent: 'Nieuwe magische code verstuurd!',
    // The time is inserted as passed right after "over", so it needs its own unit or clock format.
    requestNewCode: ({timeRemaining}) => `Vraag een nieuwe code aan over ${timeRemaining}`,
    signIn: 'Inloggen',
    twoFactorCode: 'Tweefactorcode',
    useRecoveryCode: 'Herstelcode gebruiken',
    useTwoFactorCode: 'Tweefactorcode gebruiken',
    verify: 'Verifiëren',
};
