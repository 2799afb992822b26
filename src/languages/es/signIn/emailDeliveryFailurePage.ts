/*
 * Spanish texts for the page shown when email to a login could not be delivered: what happened,
 * then two things to check, then whom to write to for unlocking it.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const emailDeliveryFailurePage: TranslationTable['emailDeliveryFailurePage'] = {
    // Takes the login itself as its argument, whereas ourEmailProvider takes an object holding it.
    // The two are not called alike.
    confirmThat: (login) =>
        html`<strong>Comprueba que ${login} está bien escrito y es una dirección real que puede recibir correos.</strong> Los alias de correo como "receipts@example.com" deben tener acceso a su propia bandeja de entrada para ser un inicio de sesión válido de Ledgerra.`,
    ensureYourEmailClient:
        '<strong>Asegúrate de que tu bandeja de entrada acepta correos de Ledgerra.</strong> Puede que tu departamento de informática tenga que cambiar algún ajuste.',
    onceTheAbove: 'Cuando hayas hecho ambas cosas, <dovetta-link>escribe a Dovetta</dovetta-link> para desbloquear tu inicio de sesión.',
    ourEmailProvider: ({login}) =>
        `No hemos podido entregar nuestros correos a ${login}, así que hemos dejado de enviarlos por ahora. Para volver a iniciar sesión, haz lo siguiente:`,
};
