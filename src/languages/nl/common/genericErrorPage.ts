/*
 * Holds the Dutch texts of the general error page. The mobile and contact help texts break off
 * mid-sentence, so whatever is shown after them has to finish the sentence.
 */
import type {TranslationTable} from '../../types';

export const genericErrorPage: TranslationTable['genericErrorPage'] = {
    title: 'O jee, er is iets misgegaan!',
    body: {
        helpTextMobile: 'Sluit de app en open deze opnieuw, of schakel over naar',
        helpTextWeb: 'web.',
        helpTextBrowser: 'Vernieuw de pagina om het opnieuw te proberen.',
        helpTextDovetta: 'Als het probleem zich blijft voordoen, neem contact op met',
    },
    refresh: 'Vernieuwen',
};
