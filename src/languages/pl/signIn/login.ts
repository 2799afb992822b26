/*
 * Supplies the Polish text of the sign-in flow, from the welcome screen through codes and single
 * sign-on to creating an account or detaching a login. The functions put the user's login into the
 * sentence, and the remaining entries are fixed text.
 */
import type {TranslationTable} from '../../types';

export const login: TranslationTable['login'] = {
    hero: {
        header: 'Wydatki załatwione w trakcie rozmowy',
        body: 'Zrób zdjęcie paragonu, wyślij je i odbierz zwrot. Rozmawiaj o każdym wydatku dokładnie tam, gdzie jest.',
    },
    getStarted: 'Rozpocznij',
    welcome: 'Zaloguj się lub utwórz konto. Wystarczy Twój e-mail lub numer telefonu.',
    checkInbox: 'Sprawdź skrzynkę odbiorczą',
    checkMessages: 'Sprawdź SMS-y',
    // The wording names neither e-mail nor SMS, so it fits a code sent by either route.
    codeSent: ({login}) => `Wysłaliśmy magiczny kod na ${login}. Powinien dotrzeć za chwilę.`,
    oneMoreStep: 'Jeszcze jeden krok',
    enterAuthenticatorCode: 'Wprowadź kod z aplikacji uwierzytelniającej.',
    enterRecoveryCode: 'Wprowadź jeden z zachowanych kodów odzyskiwania. Każdy działa tylko raz.',
    otherPageOpen: 'Logujesz się na innej stronie. Dokończ tam lub zamknij ją, aby kontynuować tutaj.',
    deliveryFailure: 'Nie możemy się z Tobą skontaktować',
    singleSignOn: {
        title: 'Wybierz sposób logowania',
        description: 'Twoja firma oferuje logowanie jednokrotne. Możesz też użyć magicznego kodu.',
        useSingleSignOn: 'Użyj logowania jednokrotnego',
        useMagicCode: 'Użyj magicznego kodu',
        opening: 'Otwieranie strony logowania jednokrotnego...',
    },
    signUp: {
        title: 'Miło Cię poznać!',
        // Greets a login that has no account yet, repeating it so that a typing mistake can be
        // noticed before joining.
        description: ({login}) => `Adresu ${login} jeszcze tu nie było. Utwórz konto i możesz zaczynać.`,
        join: 'Utwórz konto',
    },
    unlink: {
        title: 'Już prawie gotowe',
        // Both values appear twice, and their order matters: login is the unconfirmed one to
        // detach, primaryLogin the account it was added to.
        description: ({login, primaryLogin}) =>
            `${login} dodano do konta ${primaryLogin}, ale nigdy nie potwierdzono. Zaloguj się jako ${primaryLogin} lub odłącz ${login}, aby używać go osobno.`,
        unlink: 'Odłącz',
    },
};
