/*
 * Explains why emails to a login have stopped and which steps lead to signing in again.
 */
import {html} from '../../html';

export const emailDeliveryFailurePage = {
    // Takes the login as a bare string, unlike ourEmailProvider, which expects an object.
    confirmThat: (login: string) =>
        html`<strong>Check that ${login} is spelled correctly and is a real address that can receive emails.</strong> Email aliases such as “receipts@example.com” need access to their own inbox to be a valid Ledgerra login.`,
    ensureYourEmailClient: '<strong>Make sure that your inbox accepts emails from Ledgerra.</strong> Your IT department may need to change a setting for this.',
    onceTheAbove: 'Once both are done, <dovetta-link>reach out to Dovetta</dovetta-link> to unblock your login.',
    // Ends in a colon because the steps follow it.
    ourEmailProvider: ({login}: {login: string}) =>
        `We couldn't deliver our emails to ${login}, so we've stopped sending them for now. To sign in again, please do the following:`,
};
