/*
 * Dutch texts for a login whose e-mails could not be delivered: why sending has stopped, what to
 * check, and whom to ask for help.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const emailDeliveryFailurePage: TranslationTable['emailDeliveryFailurePage'] = {
    // Takes the login as a bare string, unlike ourEmailProvider, which takes an object. The html
    // tag is used because the login lands inside markup.
    confirmThat: (login) =>
        html`<strong>Controleer of ${login} goed is gespeld en een echt adres is dat e-mails kan ontvangen.</strong> E-mailaliassen zoals “receipts@example.com” moeten toegang hebben tot hun eigen inbox om een geldige Ledgerra-login te zijn.`,
    ensureYourEmailClient:
        '<strong>Zorg dat je inbox e-mails van Ledgerra accepteert.</strong> Misschien moet je IT-afdeling hiervoor een instelling wijzigen.',
    onceTheAbove: 'Is beide gebeurd, <dovetta-link>neem dan contact op met Dovetta</dovetta-link> om je login te deblokkeren.',
    ourEmailProvider: ({login}) =>
        `We konden onze e-mails niet afleveren bij ${login}, dus we versturen ze voorlopig niet meer. Doe het volgende om weer in te loggen:`,
};
