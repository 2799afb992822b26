/*
 * Supplies the Italian wording for per diem rates, which are grouped by travel destination. The
 * texts state that currency and name belong to the destination, so changing either affects all of
 * its rates.
 */
import type {TranslationTable} from '../../../types';

export const perDiem: TranslationTable['workspace']['perDiem'] = {
    subtitle: 'Quanto ricevono i tuoi membri per ogni giorno di viaggio, in base alla destinazione.',
    amount: 'Importo',
    currencyOfDestination: 'È la valuta di tutte le tariffe della destinazione.',
    defaultCategory: 'Categoria predefinita',
    // Takes no count: it hands back both forms, and the caller picks "questa tariffa" for one rate
    // or "queste tariffe" for several.
    deletePrompt: () => ({one: 'Vuoi davvero eliminare questa tariffa?', other: 'Vuoi davvero eliminare queste tariffe?'}),
    deleteRates: () => ({one: 'Elimina tariffa', other: 'Elimina tariffe'}),
    destination: 'Destinazione',
    empty: 'Non ci sono ancora tariffe di diaria',
    emptySubtitle: 'Importa un foglio di calcolo con le destinazioni e gli importi della tua azienda.',
    findRate: 'Trova destinazione',
    nameOfDestination: 'Tutte le tariffe della destinazione prendono il nuovo nome.',
    subrate: 'Tariffa',
};
