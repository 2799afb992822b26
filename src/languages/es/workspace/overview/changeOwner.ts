/*
 * Supplies the Spanish texts for taking over a workspace and its billing. Each obstacle that can
 * come up on the way, such as an unpaid balance or a second subscription, has its own title, text
 * and button label, which belong together under a common key prefix. Some entries hold markup and
 * need a renderer for it, while others are plain text whose paragraphs are divided by blank lines.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

export const changeOwner: TranslationTable['workspace']['changeOwner'] = {
    changeOwnerPageTitle: 'Transferir la propiedad',
    addPaymentCardTitle: 'Introduce tu tarjeta de pago para transferir la propiedad',
    addPaymentCardButtonText: 'Aceptar términos y añadir tarjeta de pago',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>Lee y acepta los <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">términos</a> y la <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">política de privacidad</a> para añadir tu tarjeta.</muted-text-micro>`,
    addPaymentCardPciCompliant: 'Cumple con PCI-DSS',
    addPaymentCardBankLevelEncrypt: 'Cifrado de nivel bancario',
    addPaymentCardRedundant: 'Infraestructura redundante',
    addPaymentCardLearnMore: `<muted-text>Más información sobre nuestra <a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">seguridad</a>.</muted-text>`,
    amountOwedTitle: 'Saldo pendiente',
    amountOwedButtonText: 'OK',
    amountOwedText:
        'Esta cuenta tiene un saldo pendiente de un mes anterior.\n\n¿Quieres liquidar el saldo y hacerte cargo de la facturación de este espacio de trabajo?',
    ownerOwesAmountTitle: 'Saldo pendiente',
    ownerOwesAmountButtonText: 'Transferir saldo',
    // The amount is inserted without formatting, so it has to arrive with its currency. The
    // closing sentence warns of an immediate charge and should stay with the question it
    // qualifies.
    ownerOwesAmountText: ({email, amount}) =>
        `La cuenta propietaria de este espacio de trabajo (${email}) tiene un saldo pendiente de un mes anterior.\n\n¿Quieres transferir este importe (${amount}) para hacerte cargo de la facturación de este espacio de trabajo? Se cobrará en tu tarjeta de pago de inmediato.`,
    subscriptionTitle: 'Asumir la suscripción anual',
    subscriptionButtonText: 'Transferir suscripción',
    // Nothing is added up here: usersCount is the increase and finalCount the resulting total.
    // Taking over 5 members with 10 of one's own needs the arguments 5 and 15, in that order.
    subscriptionText: (usersCount, finalCount) =>
        `Si te haces cargo de este espacio de trabajo, su suscripción anual se combinará con la tuya. Tu suscripción aumentará en ${usersCount} miembros y pasará a tener ${finalCount}. ¿Quieres continuar?`,
    duplicateSubscriptionTitle: 'Alerta de suscripción duplicada',
    duplicateSubscriptionButtonText: 'Continuar',
    // The defaults keep the word "undefined" out of the text when an argument is missing. The
    // second paragraph quotes the button, so "Continuar" must match
    // duplicateSubscriptionButtonText.
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `Parece que intentas hacerte cargo de la facturación de los espacios de trabajo de ${email}, pero para eso primero tienes que ser administrador de todos ellos.`,
            `Haz clic en "Continuar" si solo quieres hacerte cargo de la facturación del espacio de trabajo ${workspaceName}.`,
            'Si quieres hacerte cargo de la facturación de toda la suscripción, pide primero que te añadan como administrador a todos los espacios de trabajo.',
        ].join('\n\n'),
    hasFailedSettlementsTitle: 'No se puede transferir la propiedad',
    hasFailedSettlementsButtonText: 'Entendido',
    // The email belongs to the account with the overdue settlement, while the contact address to
    // write to comes from CONST.
    hasFailedSettlementsText: (email = '') =>
        `No puedes hacerte cargo de la facturación porque ${email} tiene una liquidación vencida de la tarjeta Ledgerra. Pídele que escriba a ${CONST.EMAIL.DOVETTA} para resolver el problema. Después podrás hacerte cargo de la facturación de este espacio de trabajo.`,
    failedToClearBalanceTitle: 'No se ha podido liquidar el saldo',
    failedToClearBalanceButtonText: 'OK',
    failedToClearBalanceText: 'No hemos podido liquidar el saldo. Inténtalo de nuevo más tarde.',
    beginTitle: ({workspaceName}) => `Hacerte cargo de ${workspaceName}`,
    beginText: 'Será tuyo y, a partir de ahora, se cobrará en tu tarjeta de pago.',
    confirmCardTitle: 'Confirma tu tarjeta',
    confirmCardText: 'Tu banco te pide que confirmes la tarjeta nueva antes de poder cobrar en ella. Continúa aquí cuando lo hayas hecho.',
    confirmCardButtonText: 'Ya la he confirmado',
    tryAgain: 'Reintentar',
    successTitle: '¡Genial! Todo listo.',
    successDescription: 'Este espacio de trabajo ahora es tuyo.',
    errorTitle: 'No se ha transferido la propiedad',
    errorDescription:
        '<muted-text><centered-text>Ha habido un problema al transferir la propiedad de este espacio de trabajo. Inténtalo de nuevo o <dovetta-link>contacta con Dovetta</dovetta-link> para recibir ayuda.</centered-text></muted-text>',
};
