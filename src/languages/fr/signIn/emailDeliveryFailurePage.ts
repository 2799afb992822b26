/*
 * Supplies the French page shown when e-mails to a login could not be delivered, with the steps to
 * unblock it.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const emailDeliveryFailurePage: TranslationTable['emailDeliveryFailurePage'] = {
    // Takes the login as a bare string, unlike ourEmailProvider, which takes an object. Swapping
    // the two call styles would break the text.
    confirmThat: (login) =>
        html`<strong>Vérifiez que ${login} est bien orthographié et qu’il s’agit d’une véritable adresse capable de recevoir des e-mails.</strong> Les alias comme « receipts@example.com » doivent avoir accès à leur propre boîte de réception pour être un identifiant Ledgerra valide.`,
    ensureYourEmailClient:
        '<strong>Vérifiez que votre boîte de réception accepte les e-mails de Ledgerra.</strong> Votre service informatique devra peut-être modifier un paramètre.',
    onceTheAbove: 'Une fois ces deux points réglés, <dovetta-link>contactez Dovetta</dovetta-link> pour débloquer votre identifiant.',
    // Ends in a colon because the steps to follow come after it.
    ourEmailProvider: ({login}) =>
        `Nos e-mails à ${login} n’ont pas pu être remis, nous avons donc cessé d’en envoyer pour l’instant. Pour vous reconnecter, procédez comme suit :`,
};
