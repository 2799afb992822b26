/*
 * Provides Brazilian Portuguese wording for accessibility hints: units of time, moving between
 * months, new messages, preformatted text and attachments.
 */
import type {TranslationTable} from '../../types';

export const accessibilityHints: TranslationTable['accessibilityHints'] = {
    hours: 'Horas',
    milliseconds: 'Milissegundos',
    minutes: 'Minutos',
    newMessageLineIndicator: 'As novas mensagens começam aqui',
    nextMonth: 'Próximo mês',
    preStyledText: 'Texto pré-formatado',
    previousMonth: 'Mês anterior',
    seconds: 'Segundos',
    viewAttachment: 'Ver anexo',
};
