import type {TranslationTable} from '../../../types';

export const editor: TranslationTable['workspace']['editor'] = {
    currencyNote: 'Wszystkie wydatki tej przestrzeni roboczej są przeliczane na tę walutę. Dotyczy ona też stawek za dystans.',
    currencyLocked: 'Z tą przestrzenią roboczą połączone jest firmowe konto bankowe. Dopóki tak jest, waluty nie można zmienić.',
    currencyForced: 'Wybierz walutę, w której można połączyć konto bankowe.',
    genericFailureMessage: 'Wystąpił błąd podczas aktualizowania przestrzeni roboczej. Spróbuj ponownie.',
    initialValueInputLabel: 'Wartość początkowa',
    nameInputLabel: 'Nazwa',
    nameIsRequiredError: 'Musisz nadać przestrzeni roboczej nazwę.',
    save: 'Zapisz',
};
