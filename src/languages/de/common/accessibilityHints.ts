/*
 * German texts for time units, month navigation and message landmarks. The new-message text reads
 * as a marker placed above the first unread message.
 */
import type {TranslationTable} from '../../types';

export const accessibilityHints: TranslationTable['accessibilityHints'] = {
    hours: 'Stunden',
    milliseconds: 'Millisekunden',
    minutes: 'Minuten',
    newMessageLineIndicator: 'Ab hier neue Nachrichten',
    nextMonth: 'Nächster Monat',
    preStyledText: 'Vorformatierter Text',
    previousMonth: 'Vorheriger Monat',
    seconds: 'Sekunden',
    viewAttachment: 'Anhang ansehen',
};
