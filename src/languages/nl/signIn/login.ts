/*
 * Dutch texts for the sign-in page, from the welcome through the code steps to single sign-on, a
 * new account or an unconfirmed login. Texts that mention the login are functions that insert it
 * as passed, so it has to arrive in the form the user should see.
 */
import type {TranslationTable} from '../../types';

export const login: TranslationTable['login'] = {
    hero: {
        header: 'Uitgaven, geregeld terwijl je chat',
        body: 'Maak een foto van een bon, verstuur die en krijg je geld terug. Praat over elke uitgave op de plek waar die staat.',
    },
    getStarted: 'Aan de slag',
    welcome: 'Log in of maak een account. Je hebt alleen je e-mailadres of telefoonnummer nodig.',
    checkInbox: 'Controleer je inbox',
    checkMessages: 'Controleer je berichten',
    // The wording fits both an e-mail address and a phone number, so one text serves either kind
    // of login.
    codeSent: ({login}) => `We hebben een magische code naar ${login} gestuurd. Die komt zo aan.`,
    oneMoreStep: 'Nog één stap',
    enterAuthenticatorCode: 'Voer de code in die je authenticator-app toont.',
    enterRecoveryCode: 'Voer een van de herstelcodes in die je hebt bewaard. Elke code werkt één keer.',
    otherPageOpen: 'Je bent op een andere pagina aan het inloggen. Maak het daar af, of sluit die pagina om hier verder te gaan.',
    deliveryFailure: 'We kunnen je niet bereiken',
    singleSignOn: {
        title: 'Kies hoe je inlogt',
        description: 'Je bedrijf biedt eenmalige aanmelding (SSO). Je kunt ook een magische code gebruiken.',
        useSingleSignOn: 'Eenmalige aanmelding gebruiken',
        useMagicCode: 'Magische code gebruiken',
        opening: 'De inlogpagina van je bedrijf wordt geopend...',
    },
    signUp: {
        title: 'Leuk je te ontmoeten!',
        // The login opens the sentence, so it is printed with no capital added.
        description: ({login}) => `${login} is hier nieuw. Maak je account en je kunt beginnen.`,
        join: 'Account maken',
    },
    unlink: {
        title: 'Bijna klaar',
        // Both logins appear twice. With B as the login and A as the primary one, the user is told
        // to sign in with A, or to unlink B and use it separately.
        description: ({login, primaryLogin}) =>
            `${login} is toegevoegd aan het account van ${primaryLogin}, maar nooit bevestigd. Log in met ${primaryLogin}, of ontkoppel ${login} om het apart te gebruiken.`,
        unlink: 'Ontkoppelen',
    },
};
