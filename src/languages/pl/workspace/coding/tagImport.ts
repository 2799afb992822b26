/*
 * Supplies the Polish wording for importing tags from a file, either as a single list or as
 * several levels. Two warnings differ in timing: the clear texts say the tags go before a file is
 * chosen, the replace texts say they go after the import.
 */
import type {TranslationTable} from '../../../types';

/**
 * The GL option doubles the columns: by its description three levels with codes take six columns.
 * Keep "Tag 1, Tag 2" in line with the default level names.
 */
export const tagImport: TranslationTable['workspace']['tagImport'] = {
    choose: 'Jak zorganizowane są Twoje tagi?',
    singleLevel: 'Jedna lista tagów',
    singleLevelDescription: 'Każdy wiersz pliku to tag. Wydatek otrzymuje jeden z nich.',
    multiLevel: 'Kilka poziomów tagów',
    multiLevelDescription: 'Każda kolumna pliku to poziom. Wydatek otrzymuje tag z każdego z nich.',
    clearTitle: 'Usunąć obecne tagi?',
    clearPrompt: 'Wszystkie tagi tej przestrzeni roboczej zostaną usunięte teraz, zanim wybierzesz plik. Warto je najpierw pobrać.',
    clearConfirm: 'Usuń tagi i kontynuuj',
    replaceTitle: 'Zastąpić obecne tagi?',
    replacePrompt: 'Po imporcie poziomy i tagi z Twojego pliku zastąpią wszystkie obecne. Warto je najpierw pobrać.',
    download: 'Pobierz obecne tagi',
    settingsTitle: 'Poziomy tagów',
    containsHeader: 'Pierwszy wiersz zawiera nazwy poziomów',
    containsHeaderDescription: 'Bez nich poziomy nazywają się Tag 1, Tag 2 i tak dalej.',
    isIndependent: 'Poziomy są od siebie niezależne',
    isIndependentDescription: 'Wyłącz, jeśli tagi danego poziomu pasują tylko do niektórych tagów poprzedniego.',
    isGLAdjacent: 'Obok każdego tagu znajduje się kod GL',
    isGLAdjacentDescription: 'Każdy poziom zajmuje wtedy dwie kolumny pliku.',
};
