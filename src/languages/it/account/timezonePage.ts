/*
 * Italian texts for the time zone, which either follows the device or is picked by hand once the
 * automatic option is off.
 */
import type {TranslationTable} from '../../types';

export const timezonePage: TranslationTable['timezonePage'] = {
    automatic: 'Imposta automaticamente',
    automaticText: 'Segue il fuso orario di questo dispositivo.',
    isAutomatic: 'Il tuo fuso orario segue il dispositivo. Disattiva questa opzione per sceglierne uno.',
    text: 'Gli altri vedono che ora è da te.',
    timezone: 'Fuso orario',
};
