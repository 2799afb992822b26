/*
 * French texts for extra identity questions, including why they are asked and what to do when
 * verification fails.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const additionalDetailsStep: TranslationTable['additionalDetailsStep'] = {
    // The same address is used twice, as the mailto target and as the visible link text.
    failedKYCMessage: ({dovettaEmail}) =>
        html`Nous n’avons pas pu vérifier votre identité. Réessayez plus tard ou écrivez à <a href="mailto:${dovettaEmail}">${dovettaEmail}</a> pour toute question.`,
    helpLink: 'En savoir plus sur les raisons de cette demande.',
    chooseAnswer: 'Veuillez choisir une réponse.',
    skip: 'Passer cette question',
    ssnFull9Error: 'Veuillez saisir un SSN valide de neuf chiffres.',
    whyWeAsk: 'Vous seul(e) pouvez connaître les réponses. Elles nous montrent que personne d’autre n’utilise votre nom, et ne sont conservées nulle part.',
};
