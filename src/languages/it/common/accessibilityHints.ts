/*
 * Holds fixed Italian accessibility texts for time units, moving between months, opening an
 * attachment and marking where new messages begin.
 */
import type {TranslationTable} from '../../types';

export const accessibilityHints: TranslationTable['accessibilityHints'] = {
    hours: 'Ore',
    milliseconds: 'Millisecondi',
    minutes: 'Minuti',
    newMessageLineIndicator: 'I nuovi messaggi iniziano qui',
    nextMonth: 'Mese successivo',
    preStyledText: 'Testo preformattato',
    previousMonth: 'Mese precedente',
    seconds: 'Secondi',
    viewAttachment: 'Vedi allegato',
};
