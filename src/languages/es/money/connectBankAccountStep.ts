/*
 * Spanish texts for checking a bank account through the amounts of three small deposits, along
 * with a prompt to set up two-factor authentication. The number three is written into the
 * sentences, so it has to be edited by hand in both places.
 */
import type {TranslationTable} from '../../types';

export const connectBankAccountStep: TranslationTable['connectBankAccountStep'] = {
    connectBankAccount: 'Conectar cuenta bancaria',
    description: 'Hemos enviado tres pequeñas transacciones a tu cuenta bancaria. Deberían llegar en dos días hábiles.',
    descriptionCTA: 'Introduce abajo el importe de cada una, por ejemplo, 1,51.',
    enable2FAText:
        'Tu cuenta bancaria está más segura cuando para iniciar sesión hace falta algo más que un código por correo. Configura la autenticación de dos factores.',
    enable2FATitle: 'Protege tu cuenta',
    // The day goes in unchanged after "el", so it must already read as Spanish: "12 de marzo"
    // gives "Previsto para el 12 de marzo."
    expectedBy: (day) => `Previsto para el ${day}.`,
    finishInChatMessage: 'El banco tiene una pregunta sobre tu cuenta. Dovetta te ayuda a responderla.',
    secureYourAccount: 'Proteger tu cuenta',
    validateButtonText: 'Validar',
    validationInputLabel: 'Transacción',
    wrongAmounts: 'Estos no son los importes de los tres depósitos. Compáralos con tu extracto.',
};
