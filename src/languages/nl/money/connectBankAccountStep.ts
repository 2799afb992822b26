/*
 * Dutch texts for proving ownership of a bank account by entering the amounts of three small
 * deposits, plus advice to turn on two-factor authentication. The number three also appears in the
 * error, so keep both equal.
 */
import type {TranslationTable} from '../../types';

export const connectBankAccountStep: TranslationTable['connectBankAccountStep'] = {
    connectBankAccount: 'Bankrekening koppelen',
    description: 'We hebben drie kleine bedragen naar je bankrekening overgemaakt. Ze komen binnen twee werkdagen aan.',
    descriptionCTA: 'Voer hieronder elk bedrag in, bijvoorbeeld 1.51.',
    enable2FAText: 'Je bankrekening is veiliger als voor inloggen meer nodig is dan een code per e-mail. Stel tweefactorauthenticatie in.',
    enable2FATitle: 'Bescherm je account',
    // The day is inserted unchanged: "vrijdag" gives "Verwacht uiterlijk vrijdag."
    expectedBy: (day) => `Verwacht uiterlijk ${day}.`,
    finishInChatMessage: 'De bank heeft een vraag over je rekening. Dovetta helpt je die te beantwoorden.',
    secureYourAccount: 'Je account beveiligen',
    validateButtonText: 'Valideren',
    validationInputLabel: 'Transactie',
    wrongAmounts: 'Dit zijn niet de bedragen van de drie stortingen. Vergelijk ze met je afschrift.',
};
