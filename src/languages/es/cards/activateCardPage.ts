/*
 * Guides card activation in Spanish: the reader enters the card's last four digits, sees an error
 * if they do not match, and is warned that the PIN appears only once.
 */
import type {TranslationTable} from '../../types';

export const activateCardPage: TranslationTable['activateCardPage'] = {
    activate: 'Activar',
    error: {
        thatDidNotMatch: 'No coincide con las 4 últimas cifras de tu tarjeta. Inténtalo de nuevo.',
    },
    gotIt: 'Entendido',
    lastFour: '4 últimas cifras de tu tarjeta',
    pinText: 'Necesitas este PIN para pagar con tu tarjeta. Solo se muestra una vez, así que memorízalo.',
    pinTitle: 'Tu PIN',
    pleaseEnterLastFour: 'Introduce las 4 últimas cifras del número de tu tarjeta. Está en el reverso.',
    title: 'Activar tarjeta',
};
