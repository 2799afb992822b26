/*
 * Dutch error messages for signing in, adding contact methods, copilots and two-factor setup.
 * Where the user can do something about the error, the message goes on to say what, such as asking
 * for a new code or going back.
 */
import type {TranslationTable} from '../../types';

/**
 * tooManyTries and tooManyWrongCodes open with the same sentence but need different actions: the
 * first tells the user to wait an hour, the second to request a new code. Do not swap or merge
 * them.
 */
export const accessErrors: TranslationTable['accessErrors'] = {
    cannotAddContactMethod:
        'Deze contactmethode kan niet worden toegevoegd. Als je er een ander account mee hebt, voeg je de twee accounts samen onder Beveiliging.',
    cannotBeCopilot: 'Deze persoon kan niet je copiloot zijn.',
    cannotUnlink: 'Deze login kan niet worden losgekoppeld.',
    codeExpired: 'Deze magische code is verlopen. Vraag een nieuwe aan.',
    loginTaken: 'Er is al een account met deze login. Ga terug en log in.',
    needsSingleSignOn: 'Log in met eenmalige aanmelding.',
    noLongerCopilot: 'Deze persoon is niet meer je copiloot.',
    setUpElsewhere: 'Je bent op een ander apparaat opnieuw begonnen, dus deze codes gelden niet meer. Ga terug voor nieuwe.',
    signInFailed: 'Inloggen is niet gelukt. Probeer het opnieuw.',
    tooManyTries: 'Te veel onjuiste codes. Probeer het over een uur opnieuw.',
    tooManyWrongCodes: 'Te veel onjuiste codes. Vraag een nieuwe aan.',
    unknownLogin: 'We hebben geen account met deze login gevonden.',
    wrongTwoFactorCode: 'Onjuiste tweefactorcode. Probeer het opnieuw.',
};
