/*
 * Supplies the Spanish questions and notices for collecting shipping details, up to the message
 * that the card is on its way.
 */
import type {TranslationTable} from '../../types';

/** Who holds a card, and where it is sent. */
export const cardHolderPage: TranslationTable['cardHolderPage'] = {
    address: '¿Cuál es tu domicilio?',
    confirm: '¿Es correcto?',
    // contactMethod is inserted as given and tells the reader where to look for the code.
    enterMagicCode: ({contactMethod}) => `Introduce el código mágico enviado a ${contactMethod} para confirmar tus datos.`,
    shipped: {
        button: 'Entendido',
        text: 'Debería llegar en 2 o 3 días hábiles. Actívala cuando la tengas en la mano.',
        title: '¡Tu tarjeta está en camino!',
    },
    title: 'Añadir datos de envío',
};
