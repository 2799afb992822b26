/*
 * Fixed German strings for the wait while the submitted details are reviewed, with a chat offer.
 */
import type {TranslationTable} from '../../types';

export const finishStep: TranslationTable['finishStep'] = {
    chat: 'Mit Dovetta chatten',
    reviewing: 'Wir prüfen deine Angaben',
    reviewingDescription: 'Das dauert etwa einen Werktag. Wir sagen dir Bescheid, wenn das Bankkonto bereit ist oder etwas fehlt.',
};
