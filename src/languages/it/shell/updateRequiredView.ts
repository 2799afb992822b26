/*
 * Tells people in Italian that their app version no longer works with the servers and must be
 * updated.
 */
import type {TranslationTable} from '../../types';

export const updateRequiredView: TranslationTable['updateRequiredView'] = {
    title: 'È ora di aggiornare',
    body: "Questa versione dell'app non funziona più con i nostri server. Installa la più recente per riprendere da dove eri.",
    update: "Aggiorna l'app",
};
