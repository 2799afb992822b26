/*
 * Supplies the texts for extra identity questions and for a failed identity check. Only the
 * failure message is a function: it puts the given address into both the mail link and its visible
 * text, so the two cannot differ.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const additionalDetailsStep: TranslationTable['additionalDetailsStep'] = {
    failedKYCMessage: ({dovettaEmail}) =>
        html`Não foi possível verificar sua identidade. Tente novamente mais tarde ou escreva para <a href="mailto:${dovettaEmail}">${dovettaEmail}</a> se tiver alguma dúvida.`,
    helpLink: 'Saiba mais sobre por que precisamos disso.',
    chooseAnswer: 'Escolha uma resposta.',
    skip: 'Pular esta pergunta',
    ssnFull9Error: 'Insira um SSN válido de nove dígitos.',
    whyWeAsk: 'Só você pode saber as respostas. Elas nos mostram que ninguém mais está usando seu nome e não são guardadas em lugar nenhum.',
};
