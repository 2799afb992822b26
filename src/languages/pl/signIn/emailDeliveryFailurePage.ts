/*
 * Supplies the Polish text shown when e-mails to a login could not be delivered, with the steps
 * for unblocking it. Some strings contain markup, including a custom link tag around the contact
 * text.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const emailDeliveryFailurePage: TranslationTable['emailDeliveryFailurePage'] = {
    // Takes the login as a bare argument, whereas ourEmailProvider destructures it from an object,
    // so the two calls are not interchangeable.
    confirmThat: (login) =>
        html`<strong>Potwierdź, że ${login} jest wpisany poprawnie i jest prawdziwym, działającym adresem e‑mail.</strong> Aliasy e‑mail, takie jak „receipts@example.com”, muszą mieć dostęp do własnej skrzynki odbiorczej, aby mogły być używane jako prawidłowy login do Ledgerra.`,
    ensureYourEmailClient:
        '<strong>Upewnij się, że Twoja skrzynka przyjmuje e-maile od Ledgerra.</strong> Być może Twój dział IT musi w tym celu zmienić ustawienia.',
    onceTheAbove: 'Gdy zrobisz jedno i drugie, <dovetta-link>skontaktuj się z Dovetta</dovetta-link>, aby odblokować swój login.',
    ourEmailProvider: ({login}) =>
        `Nie udało się dostarczyć naszych e-maili na adres ${login}, więc na razie przestaliśmy je wysyłać. Aby zalogować się ponownie, wykonaj te kroki:`,
};
