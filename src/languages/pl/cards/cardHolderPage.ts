/*
 * Words in Polish the steps that collect shipping details for a card, confirm them with a magic
 * code and announce the shipment.
 */
import type {TranslationTable} from '../../types';

export const cardHolderPage: TranslationTable['cardHolderPage'] = {
    address: 'Jaki jest Twój adres domowy?',
    confirm: 'Czy wszystko się zgadza?',
    // contactMethod is where the code went, not the detail being confirmed.
    enterMagicCode: ({contactMethod}) => `Wprowadź magiczny kod wysłany na ${contactMethod}, aby potwierdzić swoje dane.`,
    shipped: {
        button: 'Rozumiem',
        text: 'Powinna dotrzeć w ciągu 2–3 dni roboczych. Aktywuj ją, gdy będzie już w Twoich rękach.',
        title: 'Twoja karta jest w drodze!',
    },
    title: 'Dodaj dane do wysyłki',
};
