/*
 * Tells the user in Italian that a page isn't ready yet.
 */
import type {TranslationTable} from '../../types';

export const unbuiltPage: TranslationTable['unbuiltPage'] = {
    title: 'Questa pagina è ancora in costruzione',
    subtitle: "Qui non c'è ancora nulla da fare. Puoi tornare indietro e riprendere da dove eri.",
};
