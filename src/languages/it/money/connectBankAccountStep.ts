/*
 * Italian texts for proving ownership of a bank account by entering the amounts of three small
 * transactions, plus advice on two-factor authentication. The number three is written into both
 * the description and the wrong amounts message, so those must change together.
 */
import type {TranslationTable} from '../../types';

export const connectBankAccountStep: TranslationTable['connectBankAccountStep'] = {
    connectBankAccount: 'Collega conto bancario',
    description: 'Abbiamo inviato tre piccole transazioni al tuo conto bancario. Dovrebbero arrivare entro due giorni lavorativi.',
    descriptionCTA: "Inserisci qui sotto l'importo di ognuna, per esempio 1.51.",
    enable2FAText: "Il tuo conto bancario è più sicuro se per accedere serve qualcosa in più di un codice via email. Configura l'autenticazione a due fattori.",
    enable2FATitle: 'Proteggi il tuo account',
    // The day is inserted as passed: "venerdì" gives "In arrivo entro venerdì."
    expectedBy: (day) => `In arrivo entro ${day}.`,
    finishInChatMessage: 'La banca ha una domanda sul tuo conto. Dovetta ti aiuta a rispondere.',
    secureYourAccount: 'Metti al sicuro il tuo account',
    validateButtonText: 'Convalida',
    validationInputLabel: 'Transazione',
    wrongAmounts: "Questi non sono gli importi dei tre accrediti. Confrontali con l'estratto conto.",
};
