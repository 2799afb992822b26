/*
 * Guides a user through proving ownership of a bank account by entering the amounts of three small
 * deposits. The example amount, 1,51, uses the decimal comma of Brazilian Portuguese.
 */
import type {TranslationTable} from '../../types';

export const connectBankAccountStep: TranslationTable['connectBankAccountStep'] = {
    connectBankAccount: 'Conectar conta bancária',
    description: 'Enviamos três pequenas transações para sua conta bancária. Elas devem chegar em até dois dias úteis.',
    descriptionCTA: 'Insira abaixo o valor de cada uma, por exemplo, 1,51.',
    enable2FAText: 'Sua conta bancária fica mais segura quando o login exige mais do que um código por e-mail. Configure a autenticação em duas etapas.',
    enable2FATitle: 'Proteja sua conta',
    // The closing full stop is added here, so day comes without one: "12 de maio" gives "Previsão:
    // até 12 de maio."
    expectedBy: (day) => `Previsão: até ${day}.`,
    finishInChatMessage: 'O banco tem uma pergunta sobre sua conta. O Dovetta ajuda você a respondê-la.',
    secureYourAccount: 'Proteger sua conta',
    validateButtonText: 'Validar',
    validationInputLabel: 'Transação',
    wrongAmounts: 'Estes não são os valores dos três depósitos. Compare-os com seu extrato.',
};
