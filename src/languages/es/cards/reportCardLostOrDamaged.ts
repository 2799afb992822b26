/*
 * Supplies the Spanish text for replacing a card that is damaged, lost or stolen. The reader gives
 * a reason and an address, each with its own error, and confirms with a magic code.
 */
import type {TranslationTable} from '../../types';

/**
 * success has two texts because stolen must also say that the old card is disabled.
 */
export const reportCardLostOrDamaged: TranslationTable['reportCardLostOrDamaged'] = {
    address: 'Dirección de envío',
    cardDamaged: 'Mi tarjeta se ha dañado',
    cardLostOrStolen: 'He perdido mi tarjeta o me la han robado',
    enterMagicCode: ({contactMethod}) => `Introduce el código mágico enviado a ${contactMethod} para pedir una tarjeta nueva.`,
    error: {
        address: 'Añade la dirección a la que enviaremos tu nueva tarjeta.',
        reason: 'Elige un motivo.',
    },
    reasonTitle: '¿Por qué necesitas una tarjeta nueva?',
    success: {
        button: 'Entendido',
        damaged: 'Debería llegar en 2 o 3 días hábiles. Actívala cuando la tengas en la mano.',
        stolen: 'Tu tarjeta anterior está desactivada. La nueva debería llegar en 2 o 3 días hábiles. Actívala cuando la tengas en la mano.',
        title: '¡Tu nueva tarjeta está en camino!',
    },
    title: 'Informar de pérdida o daño',
};
