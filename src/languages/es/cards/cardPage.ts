/*
 * Supplies the Spanish text for viewing and managing a card: its details, wallet, limits, delivery
 * and fraud alerts. The callbacks insert amounts, limits and dates unchanged, so callers format
 * them first. The three limit entries differ in when spending room returns: not at all for fixed,
 * on the first of the month for monthly, and as expenses are approved for smart.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const cardPage: TranslationTable['cardPage'] = {
    // The template already contains the word Wallet, so platform is just the brand: 'Google' gives
    // 'Añadir a Google Wallet', and a full name would double the word.
    addToWallet: ({platform}) => `Añadir a ${platform} Wallet`,
    availableSpend: 'Disponible para gastar',
    cardAddedToWallet: ({platform}) => `Añadida a ${platform} Wallet`,
    cardDetails: {
        address: 'Dirección',
        cardNumber: 'Número de la tarjeta',
        cvv: 'CVV',
        expiration: 'Vencimiento',
        revealCvv: 'Mostrar CVV',
        revealDetails: 'Mostrar datos',
        updateAddress: 'Actualizar dirección',
    },
    cardDetailsLoadingFailure: 'Se ha producido un error al cargar los datos de la tarjeta. Comprueba tu conexión a internet e inténtalo de nuevo.',
    cardFraudAlert: {
        // The date follows 'el', so it must not bring its own article: '1234', '50 €', 'Café Sol'
        // and '3 de mayo' give 'terminada en 1234: 50 € en Café Sol el 3 de mayo'.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `Hemos detectado un cargo inusual en tu tarjeta terminada en ${cardLastFour}: ${amount} en ${merchant} el ${date}. ¿Lo reconoces?`,
        // Starts with a lowercase verb and no subject, as deactivatedMessage does, so it reads
        // properly only after the name of whoever acted.
        clearedMessage: ({cardLastFour}) => `aclaró la actividad inusual. Tu tarjeta terminada en ${cardLastFour} se puede volver a usar.`,
        deactivatedMessage: ({cardLastFour}) => `desactivó la tarjeta terminada en ${cardLastFour}`,
        notRecognized: 'No lo hice yo',
        recognized: 'Lo hice yo',
    },
    enterMagicCode: ({contactMethod}) =>
        `Introduce el código mágico enviado a ${contactMethod} para ver los datos de tu tarjeta. Debería llegar en uno o dos minutos.`,
    expenses: 'Ver gastos',
    fraudHold: {
        title: 'Tu tarjeta está bloqueada por ahora',
        text: 'Hemos detectado actividad inusual. Dovetta te ha preguntado por ella y tu tarjeta volverá a funcionar en cuanto se aclare.',
    },
    fixedLimit: {
        name: 'Límite fijo',
        title: ({formattedLimit}) => `Puedes gastar hasta ${formattedLimit} con esta tarjeta; después se desactivará.`,
    },
    // Goes through html because it holds a link, unlike the plain templates around it.
    missingPrivateDetails: ({missingDetailsLink}) => html`Primero <a href="${missingDetailsLink}">añade tus datos personales</a> y después inténtalo de nuevo.`,
    monthlyLimit: {
        name: 'Límite mensual',
        title: ({formattedLimit}) => `Puedes gastar hasta ${formattedLimit} al mes con esta tarjeta. El límite se restablece el 1º de cada mes.`,
    },
    physicalCard: {
        activate: 'Activar tarjeta',
        addShippingDetails: 'Añadir datos de envío',
        number: 'Número de la tarjeta física',
        onItsWay: 'Tu tarjeta está en camino y debería llegar en 2 o 3 días hábiles. Actívala cuando la tengas en la mano.',
        replace: 'Informar de pérdida o daño',
        showPIN: 'Mostrar tu PIN',
        waitingForDetails: 'Necesitamos saber adónde enviar tu tarjeta.',
    },
    reportFraud: 'Fraude con la tarjeta virtual',
    reportTravelFraud: 'Fraude con la tarjeta de viaje',
    smartLimit: {
        name: 'Límite inteligente',
        title: ({formattedLimit}) =>
            `Puedes gastar hasta ${formattedLimit} con esta tarjeta. El límite se restablece a medida que se aprueban los gastos que envías.`,
    },
    travelCardCvv: 'CVV de la tarjeta de viaje',
    unexpectedError: 'Se ha producido un error al obtener los datos de tu tarjeta Ledgerra. Inténtalo de nuevo.',
    validateCardTitle: 'Comprobemos que eres tú',
    virtualCardNumber: 'Número de la tarjeta virtual',
};
