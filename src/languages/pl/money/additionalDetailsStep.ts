/*
 * Gives the Polish texts for an identity check that asks extra questions: the failure message, the
 * SSN format error and the reason for asking.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const additionalDetailsStep: TranslationTable['additionalDetailsStep'] = {
    // The same address fills both the mailto link and the visible text, so the two can't differ.
    failedKYCMessage: ({dovettaEmail}) =>
        html`Nie udało się zweryfikować Twojej tożsamości. Spróbuj ponownie później lub napisz na <a href="mailto:${dovettaEmail}">${dovettaEmail}</a>, jeśli masz pytania.`,
    helpLink: 'Dowiedz się więcej, dlaczego tego potrzebujemy.',
    chooseAnswer: 'Wybierz odpowiedź.',
    skip: 'Pomiń to pytanie',
    ssnFull9Error: 'Wprowadź prawidłowy dziewięciocyfrowy numer SSN.',
    whyWeAsk: 'Odpowiedzi możesz znać tylko Ty. Dzięki nim wiemy, że nikt inny nie używa Twojego nazwiska. Nigdzie ich nie przechowujemy.',
};
