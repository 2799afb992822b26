/*
 * Dutch texts for the extra questions that check a person's identity, with errors for a missing
 * answer or number.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const additionalDetailsStep: TranslationTable['additionalDetailsStep'] = {
    // The address is used twice, as the mailto target and as the visible text, so both stay equal.
    failedKYCMessage: ({dovettaEmail}) =>
        html`We konden je identiteit niet verifiëren. Probeer het later opnieuw of schrijf naar <a href="mailto:${dovettaEmail}">${dovettaEmail}</a> als je vragen hebt.`,
    helpLink: 'Lees waarom we dit nodig hebben.',
    chooseAnswer: 'Kies een antwoord.',
    skip: 'Deze vraag overslaan',
    ssnFull9Error: 'Voer een geldig SSN van negen cijfers in.',
    whyWeAsk: 'Alleen jij kunt de antwoorden weten. Ze laten zien dat niemand anders je naam gebruikt, en worden nergens bewaard.',
};
