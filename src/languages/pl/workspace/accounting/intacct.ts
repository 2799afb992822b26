/*
 * Supplies the Polish texts for setting up Sage Intacct, importing its dimensions and managing
 * user-defined dimensions. Each imported mapping has two wordings, both selected by the same
 * constants: mappingNames gives a capitalised label that stands alone, and mappingTitle gives a
 * lower-case form for use inside a sentence. The other functions insert a finished title or pick a
 * plural form.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/**
 * A new mapping needs an entry in mappingNames and a case in mappingTitle. Leaving out the first
 * makes the lookup undefined, while leaving out the second gives the general word. The text
 * detailedInstructionsRestOfSentence begins with a space because it continues the link text before
 * it.
 */
export const intacct: TranslationTable['workspace']['intacct'] = {
    sageIntacctSetup: 'Konfiguracja Sage Intacct',
    prerequisitesTitle: 'Zanim połączysz...',
    downloadLedgerraPackage: 'Pobierz pakiet Ledgerra dla Sage Intacct',
    followSteps: 'Postępuj zgodnie z krokami opisanymi w naszych instrukcjach „Jak połączyć się z Sage Intacct”',
    enterCredentials: 'Wprowadź swoje dane logowania do Sage Intacct',
    entity: 'Jednostka',
    entityDescription: 'Wybierz jednostkę, z której ksiąg korzysta Twoja przestrzeń robocza.',
    mappingNames: {
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS]: 'Działy',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES]: 'Klasy',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS]: 'Lokalizacje',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS]: 'Klienci',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS]: 'Projekty (zlecenia)',
    },
    noTaxSolutions: 'Nie znaleziono rozwiązań podatkowych',
    noTaxSolutionsDescription: 'Dodaj rozwiązanie podatkowe w Sage Intacct i ponownie zsynchronizuj połączenie.',
    noDimensionsDescription: 'Wymiary zdefiniowane przez Twoją firmę w Sage Intacct można wybierać w wydatkach i raportach.',
    employeeDefault: 'Domyślne ustawienie pracownika Sage Intacct',
    employeeDefaultDescription: 'Domyślny dział pracownika zostanie zastosowany do jego wydatków w Sage Intacct, jeśli istnieje.',
    displayedAsTagDescription: 'Dział będzie można wybrać dla każdego wydatku w raporcie pracownika.',
    displayedAsReportFieldDescription: 'Wybrany dział będzie dotyczyć wszystkich wydatków w raporcie pracownika.',
    // Expects the title text, not a mapping key: 'klasy' gives a sentence with "klasy" in bold,
    // whereas a key would be shown as it is.
    toggleImportTitle: ({mappingTitle}) => html`Wybierz sposób obsługi Sage Intacct <strong>${mappingTitle}</strong> w Ledgerra.`,
    expenseTypes: 'Typy wydatków',
    expenseTypesDescription: 'Typy wydatków z Sage Intacct zostaną zaimportowane do Ledgerra jako kategorie.',
    accountTypesDescription: 'Plan kont z Sage Intacct zostanie zaimportowany do Ledgerra jako kategorie.',
    importTaxDescription: 'Zaimportuj stawkę podatku od zakupów z Sage Intacct.',
    userDefinedDimensions: 'Wymiary zdefiniowane przez użytkownika',
    addUserDefinedDimension: 'Dodaj wymiar zdefiniowany przez użytkownika',
    integrationName: 'Nazwa integracji',
    dimensionExists: 'Wymiar o tej nazwie już istnieje.',
    removeDimension: 'Usuń wymiar zdefiniowany przez użytkownika',
    removeDimensionPrompt: 'Czy na pewno chcesz usunąć ten wymiar zdefiniowany przez użytkownika?',
    userDefinedDimension: 'Wymiar zdefiniowany przez użytkownika',
    addAUserDefinedDimension: 'Dodaj wymiar zdefiniowany przez użytkownika',
    detailedInstructionsLink: 'Zobacz szczegółowe instrukcje',
    detailedInstructionsRestOfSentence: ' dodawania wymiarów zdefiniowanych przez użytkownika.',
    // Two forms are enough here because the abbreviation does not follow Polish plural endings: 1
    // gives "Dodano 1 UDD", while 2 and 5 give "Dodano 2 UDDs" and "Dodano 5 UDDs".
    userDimensionsAdded: () => ({one: 'Dodano 1 UDD', other: (count) => `Dodano ${count} UDDs`}),
    // Returns the lower-case form that fits the middle of the toggleImportTitle sentence.
    mappingTitle: ({mappingName}) => {
        switch (mappingName) {
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS:
                return 'działy';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES:
                return 'klasy';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS:
                return 'lokalizacje';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS:
                return 'klienci';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS:
                return 'projekty (zlecenia)';
            // Keeps the result a readable word for a mapping without its own case; without it the
            // function would return undefined.
            default:
                return 'mapowania';
        }
    },
};
