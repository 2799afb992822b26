/*
 * Provides the Brazilian Portuguese texts shown when emails to a login could not be delivered: the
 * explanation first, then two checks, then the way to get unblocked.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const emailDeliveryFailurePage: TranslationTable['emailDeliveryFailurePage'] = {
    // Takes the login as a bare argument, while ourEmailProvider expects an object. The html tag
    // receives the login separately from the surrounding markup.
    confirmThat: (login) =>
        html`<strong>Verifique se ${login} está escrito corretamente e é um endereço real que pode receber e-mails.</strong> Aliases de e-mail, como “receipts@example.com”, precisam de acesso à própria caixa de entrada para serem um login válido do Ledgerra.`,
    ensureYourEmailClient:
        '<strong>Verifique se sua caixa de entrada aceita e-mails do Ledgerra.</strong> Talvez seu departamento de TI precise alterar uma configuração para isso.',
    onceTheAbove: 'Depois de concluir os dois passos, <dovetta-link>entre em contato com o Dovetta</dovetta-link> para desbloquear seu login.',
    ourEmailProvider: ({login}) =>
        `Não conseguimos entregar nossos e-mails para ${login}, então paramos de enviá-los por enquanto. Para entrar novamente, faça o seguinte:`,
};
