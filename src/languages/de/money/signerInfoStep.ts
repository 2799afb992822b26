/*
 * German wording for collecting the details of the directors who sign for a company: questions to
 * the user, questions about others, the request to a director, reminders and waiting notices. The
 * functions insert names, an email address, a currency or account digits as passed. There are
 * questions for one director and for two, and twoDirectors gives the reason for the second case.
 */
import type {TranslationTable} from '../../types';

export const signerInfoStep: TranslationTable['signerInfoStep'] = {
    alreadyGiven: 'Deine Angaben wurden bereits gesendet.',
    areYouDirector: ({companyName}) => `Gehörst du zur Geschäftsführung oder Leitung von ${companyName}?`,
    director: 'Ein Mitglied der Geschäftsführung',
    enterDetails: 'Gib deine Daten ein',
    error: {
        sameSigner: 'Bitte nenne eine andere Person.',
    },
    fullName: 'Vollständiger amtlicher Name',
    // Starts with a lower-case verb, so the name of whoever connects the account has to come
    // before it. The currency is used twice, for the account and for the payments to staff. "AUD"
    // and "1234" give "verbindet ein Geschäftskonto in AUD mit den Endziffern 1234".
    isConnecting: ({bankAccountLastFour, currency}) =>
        `verbindet ein Geschäftskonto in ${currency} mit den Endziffern ${bankAccountLastFour} mit Ledgerra, um Mitarbeitende in ${currency} zu bezahlen. Für den nächsten Schritt brauchen wir die Unterzeichnerdaten eines Mitglieds der Geschäftsführung.`,
    jobTitle: 'Position',
    lawWantsSigner: 'Das Gesetz verlangt, dass Banken wissen, wer für ein Unternehmen unterschreibt.',
    reminderSent: 'Wir haben eine Erinnerung geschickt.',
    sendReminder: 'Erinnerung senden',
    signerEmail: 'E-Mail des Mitglieds der Geschäftsführung',
    signerInfo: 'Unterzeichnerdaten',
    thankYou: 'Vielen Dank!',
    thankYouDescription: 'Du musst nichts weiter tun. Das Bankkonto wird geprüft, sobald alle geantwortet haben.',
    twoDirectors: 'Für ein Konto in australischen Dollar müssen zwei Mitglieder der Geschäftsführung unterschreiben.',
    waiting: 'Warten auf die Geschäftsführung',
    // Says that the request has already gone out, so it fits only once this address has been
    // asked.
    waitingDescription: ({email}) => `Wir haben ${email} um die Angaben gebeten. Du kannst weitermachen, sobald sie da sind. Das dauert etwa fünf Minuten.`,
    waitingForYou: 'Deine Angaben fehlen noch',
    waitingForYouDescription:
        'Du bist als zeichnungsberechtigte Person des Unternehmens angegeben. Das Bankkonto kann eingerichtet werden, sobald wir deine Angaben haben.',
    whatsYourAddress: 'Wie lautet deine Privatadresse?',
    whatsYourDOB: 'Wann bist du geboren?',
    whatsYourJobTitle: 'Welche Position hast du?',
    whatsYourName: 'Wie heißt du?',
    // Asks for both signers at once; whoIsDirector is the wording that does not fix their number.
    whoAreDirectors: ({companyName}) => `Welche zwei Mitglieder der Geschäftsführung oder Leitung von ${companyName} unterschreiben?`,
    whoIsDirector: ({companyName}) => `Wer gehört zur Geschäftsführung oder Leitung von ${companyName}?`,
    // Speaks of the other director, so it makes sense only when one of the two is already known.
    whoIsOtherDirector: ({companyName}) => `Wer ist das andere Mitglied der Geschäftsführung von ${companyName}?`,
};
