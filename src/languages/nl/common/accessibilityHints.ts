/*
 * Dutch descriptions for interface elements, such as time units, month navigation and attachments,
 * worded to make sense when read out on their own.
 */
import type {TranslationTable} from '../../types';

export const accessibilityHints: TranslationTable['accessibilityHints'] = {
    hours: 'Uren',
    milliseconds: 'Milliseconden',
    minutes: 'Minuten',
    newMessageLineIndicator: 'Nieuwe berichten beginnen hier',
    nextMonth: 'Volgende maand',
    preStyledText: 'Vooraf opgemaakte tekst',
    previousMonth: 'Vorige maand',
    seconds: 'Seconden',
    viewAttachment: 'Bijlage bekijken',
};
