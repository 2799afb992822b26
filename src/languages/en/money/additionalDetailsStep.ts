/*
 * Provides the English texts for the extra identity questions, from the reason for asking to the
 * message shown when verification fails.
 */
import {html} from '../../html';

export const additionalDetailsStep = {
    // The address is used twice, as the mailto target and as the visible link text, so pass a bare
    // address without a display name.
    failedKYCMessage: ({dovettaEmail}: {dovettaEmail: string}) =>
        html`We couldn't verify your identity. Please try again later or write to <a href="mailto:${dovettaEmail}">${dovettaEmail}</a> if you have any questions.`,
    helpLink: 'Learn more about why we need this.',
    chooseAnswer: 'Please choose an answer.',
    skip: 'Skip this question',
    ssnFull9Error: 'Please enter a valid nine-digit SSN.',
    whyWeAsk: 'Only you can know the answers. They show us that nobody else is using your name, and are kept nowhere.',
};
