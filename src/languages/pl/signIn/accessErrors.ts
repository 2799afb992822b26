/*
 * Supplies the Polish messages for refused sign-in, contact method and account access requests.
 * Most of them tell the user what to do next, not just what failed.
 */
import type {TranslationTable} from '../../types';

/**
 * Two entries open with the same words about too many wrong codes but advise differently:
 * tooManyTries asks for an hour's wait, tooManyWrongCodes for a new code. Swapping them would send
 * the user the wrong way.
 */
export const accessErrors: TranslationTable['accessErrors'] = {
    cannotAddContactMethod: 'Nie można dodać tej metody kontaktu. Jeśli masz z nią inne konto, scal oba konta w sekcji Bezpieczeństwo.',
    cannotBeCopilot: 'Ta osoba nie może być Twoim kopilotem.',
    cannotUnlink: 'Nie można odłączyć tego loginu.',
    codeExpired: 'Ten magiczny kod wygasł. Poproś o nowy.',
    loginTaken: 'Istnieje już konto z tym loginem. Wróć i zaloguj się.',
    needsSingleSignOn: 'Zaloguj się przez logowanie jednokrotne.',
    noLongerCopilot: 'Ta osoba nie jest już Twoim kopilotem.',
    setUpElsewhere: 'Konfigurację rozpoczęto od nowa na innym urządzeniu, więc te kody już nie działają. Wróć, aby otrzymać nowe.',
    signInFailed: 'Nie udało się zalogować. Spróbuj ponownie.',
    tooManyTries: 'Zbyt wiele błędnych kodów. Spróbuj ponownie za godzinę.',
    tooManyWrongCodes: 'Zbyt wiele błędnych kodów. Poproś o nowy.',
    unknownLogin: 'Nie znaleźliśmy konta z tym loginem.',
    wrongTwoFactorCode: 'Nieprawidłowy kod dwuskładnikowy. Spróbuj ponownie.',
};
