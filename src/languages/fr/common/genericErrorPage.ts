/*
 * Supplies the French text for the general error page. Some help texts are fragments that end
 * mid-sentence, so what follows them must complete the phrase.
 */
import type {TranslationTable} from '../../types';

export const genericErrorPage: TranslationTable['genericErrorPage'] = {
    title: 'Un problème est survenu !',
    body: {
        helpTextMobile: 'Veuillez fermer et rouvrir l’application, ou passer à',
        helpTextWeb: 'Web.',
        helpTextBrowser: 'Veuillez actualiser la page pour réessayer.',
        helpTextDovetta: 'Si le problème persiste, contactez',
    },
    refresh: 'Actualiser',
};
