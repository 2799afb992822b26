/*
 * Italian wording for the extra identity questions, the reason they are asked and the message
 * shown when verification fails.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const additionalDetailsStep: TranslationTable['additionalDetailsStep'] = {
    // The address is used twice, as the mailto target and as the visible link text, so both stay
    // the same.
    failedKYCMessage: ({dovettaEmail}) =>
        html`Non siamo riusciti a verificare la tua identità. Riprova più tardi o, se hai domande, scrivi a <a href="mailto:${dovettaEmail}">${dovettaEmail}</a>.`,
    helpLink: 'Scopri perché ci serve.',
    chooseAnswer: 'Scegli una risposta.',
    skip: 'Salta questa domanda',
    ssnFull9Error: 'Inserisci un SSN valido di nove cifre.',
    whyWeAsk: 'Solo tu puoi conoscere le risposte. Ci dimostrano che nessun altro sta usando il tuo nome, e non vengono conservate.',
};
