/*
 * Polish wording for a workspace's distance rate settings. Most entries are fixed strings; those
 * that act on a selection take a count and return finished text, so the caller has no plural form
 * left to choose.
 */
import type {TranslationTable} from '../../../types';

export const distanceRates: TranslationTable['workspace']['distanceRates'] = {
    subtitle: 'Ile Twoi członkowie otrzymują za dystanse przejechane dla Ciebie.',
    findRate: 'Znajdź stawkę',
    empty: 'Nie ma jeszcze stawek za dystans',
    addRate: 'Dodaj stawkę',
    enableRate: 'Włącz stawkę',
    // Exactly 1 gives the singular and everything else, 0 included, the plural: 1 yields 'Włącz
    // stawkę', 3 yields 'Włącz stawki'. The number itself isn't shown, so the Polish split between
    // 2–4 and 5 or more doesn't arise.
    enableRates: ({count}) => (count === 1 ? 'Włącz stawkę' : 'Włącz stawki'),
    disableRates: ({count}) => (count === 1 ? 'Wyłącz stawkę' : 'Wyłącz stawki'),
    deleteRates: ({count}) => (count === 1 ? 'Usuń stawkę' : 'Usuń stawki'),
    // The verb 'używają' takes the genitive, hence 'stawek' here and not the 'stawki' of the
    // button labels.
    deletePrompt: ({count}) =>
        `Wydatki w otwartych i przesłanych raportach, które używają ${count === 1 ? 'tej stawki' : 'tych stawek'}, będą niezgodne z zasadami, dopóki ktoś nie wybierze innej.`,
    oneRateNeeded: 'Jedna stawka musi pozostać',
    oneRateNeededPrompt: 'Dystanse są liczone według włączonej stawki. Aby zrezygnować z tej, najpierw włącz lub dodaj inną.',
    nameExists: 'Stawka o tej nazwie już istnieje',
    unit: 'Jednostka',
    ratesKept: {
        title: 'Sprawdź stawki za dystans',
        prompt: ({price}) => `Ich liczby się nie zmieniły: teraz płacisz ${price}.`,
        show: 'Pokaż stawki',
        later: 'Później',
    },
    defaultCategory: 'Domyślna kategoria',
    trackTax: 'Śledź podatek',
    trackTaxSubtitle: 'Ustaw dla każdej stawki część, od której można odzyskać podatek.',
    taxReclaimableOn: 'Podatek podlegający zwrotowi od',
    taxReclaimableOnDescription: 'Podatek można odzyskać tylko od tej części stawki.',
};
