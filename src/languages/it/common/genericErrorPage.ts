/*
 * Words the Italian crash page. Some body texts are fragments: the mobile one stops at "passa a",
 * and "web." completes it.
 */
import type {TranslationTable} from '../../types';

export const genericErrorPage: TranslationTable['genericErrorPage'] = {
    title: 'Qualcosa è andato storto!',
    body: {
        helpTextMobile: "Chiudi e riapri l'app, oppure passa a",
        helpTextWeb: 'web.',
        helpTextBrowser: 'Aggiorna la pagina per riprovare.',
        helpTextDovetta: 'Se il problema persiste, scrivi a',
    },
    refresh: 'Aggiorna',
};
