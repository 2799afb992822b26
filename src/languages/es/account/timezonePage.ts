/*
 * Explains the time zone setting in Spanish: follow the device, or turn that off to choose another
 * zone.
 */
import type {TranslationTable} from '../../types';

export const timezonePage: TranslationTable['timezonePage'] = {
    automatic: 'Establecer automáticamente',
    automaticText: 'Sigue la zona horaria de este dispositivo.',
    isAutomatic: 'Tu zona horaria sigue la de tu dispositivo. Desactívalo para elegir otra.',
    text: 'Los demás ven qué hora es para ti.',
    timezone: 'Zona horaria',
};
