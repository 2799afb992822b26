/*
 * Explains in Italian why emails to a login were stopped and which steps restore access. The
 * opening sentence ends in a colon, so the steps have to follow it.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const emailDeliveryFailurePage: TranslationTable['emailDeliveryFailurePage'] = {
    // Takes the login as a bare string, whereas ourEmailProvider below takes an object with a
    // login field.
    confirmThat: (login) =>
        html`<strong>Controlla che ${login} sia scritto correttamente e sia un indirizzo reale che può ricevere email.</strong> Gli alias email come “receipts@example.com” devono avere accesso alla propria casella di posta per essere un accesso Ledgerra valido.`,
    ensureYourEmailClient:
        "<strong>Assicurati che la tua casella di posta accetti le email di Ledgerra.</strong> Per questo il tuo reparto IT potrebbe dover cambiare un'impostazione.",
    onceTheAbove: 'Quando avrai fatto entrambe le cose, <dovetta-link>contatta Dovetta</dovetta-link> per sbloccare il tuo accesso.',
    ourEmailProvider: ({login}) =>
        `Non siamo riusciti a consegnare le nostre email a ${login}, quindi per ora abbiamo smesso di inviarle. Per accedere di nuovo, procedi così:`,
};
