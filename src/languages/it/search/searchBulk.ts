/*
 * Supplies the Italian texts for acting on many search results at once: exporting, deleting,
 * paying and arranging the table's columns. Two entries are functions, because their sentences
 * depend on a count or on a column's new place.
 */
import type {TranslationTable} from '../../types';

export const searchBulk: TranslationTable['searchBulk'] = {
    offline: 'Per questo serve una connessione. La selezione resta, così puoi riprovare quando tornerai online.',
    exportAllTitle: 'Esporta tutti i risultati',
    exportAllPrompt: 'Sono più di quanti se ne possano scaricare qui. Dovetta può inviarti il file in chat.',
    exportAllConfirm: 'Inviami il file',
    // Returns both plural forms and leaves the choice to the caller. The singular has no number in
    // it, while a count of 3 gives "queste 3 spese" under other.
    deleteConfirmation: ({count}) => ({
        one: 'Vuoi davvero eliminare questa spesa?',
        other: `Vuoi davvero eliminare queste ${count} spese?`,
    }),
    payApart: {
        title: 'Paga un workspace alla volta',
        prompt: 'Appartengono a workspace diversi e non hai ancora pagato in ognuno di essi. Seleziona i report di un workspace e scegli come pagare. Dopo potrai pagarli tutti insieme.',
    },
    payWays: {
        elsewhere: 'Segna come pagato',
        businessAccount: 'Conto bancario aziendale',
        personalAccount: 'Conto personale',
    },
    columns: {
        explanation: 'Scegli che cosa mostra la tabella. Per spostare una colonna, trascinala o premi Alt e una freccia.',
        reset: 'Ripristina le colonne abituali',
        required: 'Sempre visibile',
        avatar: 'Immagine',
        // Position is printed as received, so it has to count from 1: "Data ora è la colonna 2 di
        // 5".
        moved: ({column, position, total}) => `${column} ora è la colonna ${position} di ${total}`,
    },
};
