/*
 * Explains in German why sign-in mails have stopped and which two things to check before asking
 * for the sign-in to be released.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * „Beides“ in onceTheAbove counts the two checks before it, so a third check would need new
 * wording there.
 */
export const emailDeliveryFailurePage: TranslationTable['emailDeliveryFailurePage'] = {
    // Takes the login as a bare argument, whereas ourEmailProvider expects it inside an object.
    confirmThat: (login) =>
        html`<strong>Prüfe, ob ${login} richtig geschrieben ist und eine echte Adresse ist, die E-Mails empfangen kann.</strong> E-Mail-Aliasse wie „receipts@example.com“ brauchen Zugriff auf ihren eigenen Posteingang, um eine gültige Ledgerra-Anmeldung zu sein.`,
    ensureYourEmailClient:
        '<strong>Stelle sicher, dass dein Posteingang E-Mails von Ledgerra annimmt.</strong> Dafür muss vielleicht deine IT-Abteilung eine Einstellung ändern.',
    onceTheAbove: 'Sobald beides erledigt ist, <dovetta-link>wende dich an Dovetta</dovetta-link>, um deine Anmeldung freizugeben.',
    // A plain template without markup, hence no html tag.
    ourEmailProvider: ({login}) =>
        `Wir konnten unsere E-Mails nicht an ${login} zustellen und haben den Versand daher vorerst gestoppt. Um dich wieder anzumelden, tu bitte Folgendes:`,
};
