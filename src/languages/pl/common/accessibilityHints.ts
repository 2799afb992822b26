/*
 * Gives Polish wording for controls whose meaning is otherwise visual, such as month arrows, time
 * fields and the marker where new messages begin.
 */
import type {TranslationTable} from '../../types';

export const accessibilityHints: TranslationTable['accessibilityHints'] = {
    hours: 'Godziny',
    milliseconds: 'Milisekundy',
    minutes: 'Minuty',
    newMessageLineIndicator: 'Od tego miejsca są nowe wiadomości',
    nextMonth: 'Następny miesiąc',
    preStyledText: 'Tekst preformatowany',
    previousMonth: 'Poprzedni miesiąc',
    seconds: 'Sekundy',
    viewAttachment: 'Pokaż załącznik',
};
