/*
 * Holds the French words for proving a bank account by the amounts of three small deposits, then
 * securing the account with two-factor sign-in. Plain strings are shown as they are, and the
 * expected day is filled in by a function.
 */
import type {TranslationTable} from '../../types';

export const connectBankAccountStep: TranslationTable['connectBankAccountStep'] = {
    connectBankAccount: 'Connecter un compte bancaire',
    description: 'Nous avons envoyé trois petites transactions sur votre compte bancaire. Elles devraient arriver d’ici deux jours ouvrés.',
    descriptionCTA: 'Saisissez ci-dessous le montant de chacune, par exemple 1,51.',
    enable2FAText: 'Votre compte bancaire est mieux protégé si un code reçu par e-mail ne suffit pas pour se connecter. Configurez la double authentification.',
    enable2FATitle: 'Protégez votre compte',
    // Puts the day straight after « le », so it has to be a French date without its own article: «
    // 5 mai » gives « Attendu d’ici le 5 mai. ».
    expectedBy: (day) => `Attendu d’ici le ${day}.`,
    finishInChatMessage: 'La banque a une question sur votre compte. Dovetta vous aide à y répondre.',
    secureYourAccount: 'Sécuriser votre compte',
    validateButtonText: 'Valider',
    validationInputLabel: 'Transaction',
    wrongAmounts: 'Ce ne sont pas les montants des trois dépôts. Comparez-les avec votre relevé.',
};
