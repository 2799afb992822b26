/*
 * German wording for extra identity questions, with a skip label, input errors and a failure
 * message that is built at call time.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const additionalDetailsStep: TranslationTable['additionalDetailsStep'] = {
    // The value is used twice, as the mailto target and as the visible link text, so it has to be
    // a bare email address.
    failedKYCMessage: ({dovettaEmail}) =>
        html`Wir konnten deine Identität nicht verifizieren. Bitte versuche es später erneut oder schreib bei Fragen an <a href="mailto:${dovettaEmail}">${dovettaEmail}</a>.`,
    helpLink: 'Erfahre mehr darüber, warum wir das brauchen.',
    chooseAnswer: 'Bitte wähle eine Antwort aus.',
    skip: 'Diese Frage überspringen',
    ssnFull9Error: 'Bitte gib eine gültige neunstellige SSN ein.',
    whyWeAsk: 'Nur du kannst die Antworten kennen. Sie zeigen uns, dass niemand sonst deinen Namen verwendet, und werden nirgends gespeichert.',
};
