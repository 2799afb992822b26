/*
 * Polish wording for a workspace's per diem rates, which are grouped by destination. Apart from
 * the two deletion entries, the texts are fixed strings.
 */
import type {TranslationTable} from '../../../types';

export const perDiem: TranslationTable['workspace']['perDiem'] = {
    subtitle: 'Ile Twoi członkowie otrzymują za każdy dzień podróży, według miejsca docelowego.',
    amount: 'Kwota',
    currencyOfDestination: 'To waluta wszystkich stawek tego miejsca docelowego.',
    defaultCategory: 'Domyślna kategoria',
    // Returns both plural forms and takes no count, so the choice between one and other is left to
    // whoever reads the result.
    deletePrompt: () => ({one: 'Czy na pewno chcesz usunąć tę stawkę?', other: 'Czy na pewno chcesz usunąć te stawki?'}),
    deleteRates: () => ({one: 'Usuń stawkę', other: 'Usuń stawki'}),
    destination: 'Miejsce docelowe',
    empty: 'Nie ma jeszcze stawek diet',
    emptySubtitle: 'Zaimportuj arkusz z miejscami docelowymi i kwotami swojej firmy.',
    findRate: 'Znajdź miejsce docelowe',
    nameOfDestination: 'Nową nazwę otrzymają wszystkie stawki tego miejsca docelowego.',
    subrate: 'Stawka',
};
