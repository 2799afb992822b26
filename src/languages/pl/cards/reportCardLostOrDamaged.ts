/*
 * Gives the Polish text for reporting a lost or damaged card and ordering a new one. The success
 * message depends on the reason: for a lost or stolen card it adds that the old one is already
 * inactive, while for a damaged card it says nothing about the old one.
 */
import type {TranslationTable} from '../../types';

export const reportCardLostOrDamaged: TranslationTable['reportCardLostOrDamaged'] = {
    address: 'Adres wysyłki',
    cardDamaged: 'Moja karta została uszkodzona',
    cardLostOrStolen: 'Moja karta została zgubiona lub skradziona',
    enterMagicCode: ({contactMethod}) => `Wprowadź magiczny kod wysłany na ${contactMethod}, aby zamówić nową kartę.`,
    error: {
        address: 'Dodaj adres, na który wyślemy nową kartę.',
        reason: 'Wybierz powód.',
    },
    reasonTitle: 'Dlaczego potrzebujesz nowej karty?',
    success: {
        button: 'Rozumiem',
        damaged: 'Powinna dotrzeć w ciągu 2–3 dni roboczych. Aktywuj ją, gdy będzie już w Twoich rękach.',
        stolen: 'Twoja stara karta jest już nieaktywna. Nowa powinna dotrzeć w ciągu 2–3 dni roboczych. Aktywuj ją, gdy będzie już w Twoich rękach.',
        title: 'Twoja nowa karta jest w drodze!',
    },
    title: 'Zgłoś utratę lub uszkodzenie karty',
};
