/*
 * Carries the Italian texts of the sign-in flow, from the welcome and the magic code through
 * authenticator and recovery codes to single sign-on, sign-up and unlinking. The sentences that
 * name an account are functions that receive the login as the person should read it.
 */
import type {TranslationTable} from '../../types';

export const login: TranslationTable['login'] = {
    hero: {
        header: 'Le spese, gestite mentre chatti',
        body: 'Fotografa una ricevuta, inviala e fatti rimborsare. Parla di ogni spesa proprio dove si trova.',
    },
    getStarted: 'Inizia',
    welcome: 'Accedi o crea un account. Bastano la tua email o il tuo numero di telefono.',
    checkInbox: 'Controlla la tua posta',
    checkMessages: 'Controlla i tuoi messaggi',
    // Email and phone logins share this sentence, so it does not say which way the code was sent.
    codeSent: ({login}) => `Abbiamo inviato un codice magico a ${login}. Dovrebbe arrivare tra un attimo.`,
    oneMoreStep: 'Ancora un passaggio',
    enterAuthenticatorCode: 'Inserisci il codice mostrato dalla tua app di autenticazione.',
    enterRecoveryCode: 'Inserisci uno dei codici di recupero che hai conservato. Ognuno vale una volta sola.',
    otherPageOpen: "Stai accedendo in un'altra pagina. Completa lì l'accesso, o chiudila per continuare qui.",
    deliveryFailure: 'Non riusciamo a raggiungerti',
    singleSignOn: {
        title: 'Scegli come accedere',
        description: "La tua azienda offre l'accesso unico. Puoi anche usare un codice magico.",
        useSingleSignOn: 'Usa accesso unico',
        useMagicCode: 'Usa un codice magico',
        opening: 'Apertura della tua pagina di accesso unico...',
    },
    signUp: {
        title: 'Piacere di conoscerti!',
        description: ({login}) => `${login} è nuovo qui. Crea il tuo account e puoi iniziare.`,
        join: 'Crea un account',
    },
    unlink: {
        title: 'Ci siamo quasi',
        // Both logins appear twice, first to explain the link between them and then to offer two
        // ways out: sign in with primaryLogin, or unlink login.
        description: ({login, primaryLogin}) =>
            `${login} è stato aggiunto all'account di ${primaryLogin}, ma mai confermato. Accedi con ${primaryLogin}, o scollega ${login} per usarlo da solo.`,
        unlink: 'Scollega',
    },
};
