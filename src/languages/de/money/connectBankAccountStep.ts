/*
 * German wording for proving ownership of a bank account by typing in the amounts of three small
 * deposits, along with texts that ask for two-factor authentication. The sample amount is written
 * with the German decimal comma.
 */
import type {TranslationTable} from '../../types';

export const connectBankAccountStep: TranslationTable['connectBankAccountStep'] = {
    connectBankAccount: 'Bankkonto verbinden',
    description: 'Wir haben drei kleine Beträge auf dein Bankkonto überwiesen. Sie sollten innerhalb von zwei Werktagen ankommen.',
    descriptionCTA: 'Gib unten die einzelnen Beträge ein, zum Beispiel 1,51.',
    enable2FAText:
        'Dein Bankkonto ist sicherer, wenn die Anmeldung mehr als einen Code per E-Mail verlangt. Bitte richte die Zwei-Faktor-Authentifizierung ein.',
    enable2FATitle: 'Schütze dein Konto',
    // The day is inserted as passed, so it has to arrive already formatted for German readers.
    expectedBy: (day) => `Erwartet bis ${day}.`,
    finishInChatMessage: 'Die Bank hat eine Frage zu deinem Konto. Dovetta hilft dir bei der Antwort.',
    secureYourAccount: 'Sichere dein Konto',
    validateButtonText: 'Bestätigen',
    validationInputLabel: 'Transaktion',
    wrongAmounts: 'Das sind nicht die Beträge der drei Einzahlungen. Bitte vergleiche sie mit deinem Kontoauszug.',
};
