/*
 * Supplies the Brazilian Portuguese wording for a time zone that follows the device or is picked
 * by hand.
 */
import type {TranslationTable} from '../../types';

export const timezonePage: TranslationTable['timezonePage'] = {
    automatic: 'Definir automaticamente',
    automaticText: 'Segue o fuso horário deste dispositivo.',
    isAutomatic: 'Seu fuso horário segue o do dispositivo. Desative essa opção para escolher um.',
    text: 'Os outros veem que horas são para você.',
    timezone: 'Fuso horário',
};
