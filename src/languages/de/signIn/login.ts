/*
 * German texts for the first sign-in screens: greeting, code entry, choice of sign-in method, new
 * account and unlinking. Fixed texts are plain strings, while texts that name a login are
 * functions filled in when called.
 */
import type {TranslationTable} from '../../types';

/**
 * The annotation has the compiler check the keys against `TranslationTable` and gives the
 * functions below their parameter types.
 */
export const login: TranslationTable['login'] = {
    hero: {
        header: 'Spesen, erledigt beim Chatten',
        body: 'Beleg fotografieren, abschicken, Geld zurückbekommen. Rede über jede Ausgabe direkt dort, wo sie ist.',
    },
    getStarted: 'Loslegen',
    welcome: 'Melde dich an oder erstelle ein Konto. Dazu reicht deine E-Mail oder Telefonnummer.',
    checkInbox: 'Sieh in deinen E-Mails nach',
    checkMessages: 'Sieh in deinen SMS nach',
    // `login` is renamed to `name` so that it doesn't shadow the exported `login` table.
    codeSent: ({login: name}) => `Wir haben einen Magic-Code an ${name} gesendet. Er sollte gleich bei dir sein.`,
    oneMoreStep: 'Noch ein Schritt',
    enterAuthenticatorCode: 'Gib den Code ein, den deine Authentifizierungs-App anzeigt.',
    enterRecoveryCode: 'Gib einen der Wiederherstellungscodes ein, die du aufbewahrt hast. Jeder funktioniert einmal.',
    otherPageOpen: 'Du meldest dich gerade auf einer anderen Seite an. Schließe das dort ab oder schließe sie, um hier weiterzumachen.',
    deliveryFailure: 'Wir können dich nicht erreichen',
    singleSignOn: {
        title: 'Wähle, wie du dich anmeldest',
        description: 'Dein Unternehmen bietet Single Sign-on an. Du kannst auch einen Magic-Code verwenden.',
        useSingleSignOn: 'Single Sign-on verwenden',
        useMagicCode: 'Magic-Code verwenden',
        opening: 'Deine Single-Sign-on-Seite wird geöffnet …',
    },
    signUp: {
        title: 'Schön, dich kennenzulernen!',
        // The login goes into the sentence exactly as the caller passes it.
        description: ({login: name}) => `Für ${name} gibt es noch kein Konto. Erstelle eines, und schon kann es losgehen.`,
        join: 'Konto erstellen',
    },
    unlink: {
        title: 'Fast geschafft',
        // `name` is the unconfirmed login and `primaryLogin` the one that owns the account. Both
        // appear twice, so swapping them would tell the user to sign in with the wrong one.
        description: ({login: name, primaryLogin}) =>
            `${name} wurde dem Konto von ${primaryLogin} hinzugefügt, aber nie bestätigt. Melde dich mit ${primaryLogin} an oder hebe die Verknüpfung auf, um ${name} eigenständig zu nutzen.`,
        unlink: 'Verknüpfung aufheben',
    },
};
