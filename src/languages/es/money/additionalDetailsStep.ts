/*
 * Gives the Spanish texts for the extra identity questions, including the failure message that
 * offers a contact address.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const additionalDetailsStep: TranslationTable['additionalDetailsStep'] = {
    // The address is used twice, in the mailto target and as the visible text, so pass it bare,
    // without a "mailto:" prefix.
    failedKYCMessage: ({dovettaEmail}) =>
        html`No hemos podido verificar tu identidad. Inténtalo de nuevo más tarde o escribe a <a href="mailto:${dovettaEmail}">${dovettaEmail}</a> si tienes alguna pregunta.`,
    helpLink: 'Más información sobre por qué lo necesitamos.',
    chooseAnswer: 'Elige una respuesta.',
    skip: 'Omitir esta pregunta',
    ssnFull9Error: 'Introduce un número de la Seguridad Social (SSN) válido de nueve cifras.',
    whyWeAsk: 'Solo tú puedes saber las respuestas. Nos muestran que nadie más está usando tu nombre y no se guardan en ningún sitio.',
};
