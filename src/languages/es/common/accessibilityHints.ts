/*
 * Fixed Spanish descriptions for elements such as time units, month navigation, preformatted text,
 * attachments and the marker before new messages.
 */
import type {TranslationTable} from '../../types';

export const accessibilityHints: TranslationTable['accessibilityHints'] = {
    hours: 'Horas',
    milliseconds: 'Milisegundos',
    minutes: 'Minutos',
    newMessageLineIndicator: 'Aquí empiezan los mensajes nuevos',
    nextMonth: 'Mes siguiente',
    preStyledText: 'Texto con formato previo',
    previousMonth: 'Mes anterior',
    seconds: 'Segundos',
    viewAttachment: 'Ver archivo adjunto',
};
