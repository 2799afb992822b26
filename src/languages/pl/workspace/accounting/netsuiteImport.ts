/*
 * Supplies the Polish wording for choosing what is imported from NetSuite and how it appears in
 * Ledgerra. Fixed labels are plain strings, while texts that depend on a field or a chosen import
 * type are small functions that build the sentence when called. The table falls into general
 * settings, the customers and projects choice, the import types with their level, and two parallel
 * groups for custom segments or records and for custom lists. Both groups run through the same
 * stages: empty state, help link, removal prompt, field names and the add form.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * The type annotation makes the compiler check these keys against the translation table, so a
 * required key cannot be dropped or renamed here alone. Each helpText begins with a space because
 * it reads on from helpLinkText: "Zobacz szczegółowe instrukcje" plus " importowania
 * niestandardowych list." Keep that space when rewording. In the two help texts written over
 * several lines, the line breaks and the missing indentation are part of the string, so indenting
 * them to match the code would put extra spaces into the text.
 */
export const netsuiteImport: TranslationTable['workspace']['netsuite']['import'] = {
    departments: 'Działy',
    classes: 'Klasy',
    locations: 'Lokalizacje',
    // Lower-cases field because it lands in the middle of the sentence after the colon: 'Działy'
    // gives "...dane z NetSuite: działy." An abbreviation in the name would be lower-cased as
    // well. The field must be a string, since the method call fails on undefined.
    mappingDescription: ({field}) => `Wybierz, jak obsługiwać w Ledgerra dane z NetSuite: ${field.toLowerCase()}.`,
    customersAndProjects: 'Klienci i projekty',
    customersAndProjectsDescription: 'Wybierz, jak obsługiwać w Ledgerra klientów i projekty z NetSuite.',
    importCustomers: 'Importuj klientów',
    importJobs: 'Importuj projekty',
    crossSubsidiaryCustomers: 'Klienci wszystkich spółek zależnych',
    crossSubsidiaryCustomersDescription: 'Importuj też klientów innych spółek zależnych.',
    taxesDescription: 'Importuj grupy podatkowe z NetSuite.',
    customersOrJobs: {
        customers: 'klienci',
        jobs: 'projekty',
        // Joins the field names with the Polish "and" and puts the import type after a comma. With
        // ['klienci', 'projekty'] and 'tagi' it gives "klienci i projekty, tagi"; a single field
        // gets no connector. An empty array would leave the text starting with the comma. The two
        // words above are lower case, which suits this slot.
        label: ({importFields, importType}) => `${importFields.join(' i ')}, ${importType}`,
    },
    importTypes: {
        TAG: {label: 'Tagi', description: 'Poziom pozycji'},
        REPORT_FIELD: {label: 'Pola raportu', description: 'Poziom raportu'},
        NETSUITE_DEFAULT: {label: 'Domyślne ustawienie pracownika NetSuite', description: 'Nieimportowane do Ledgerra, stosowane przy eksporcie'},
    },
    importCustomFields: {
        // Keeps the case of the names it is given, so ['Tagi', 'Pola raportu'] becomes
        // "Importowane jako Tagi i Pola raportu". The connector goes between every pair, so three
        // names would read "a i b i c", and an empty array leaves the phrase without an ending.
        label: ({importedTypes}) => `Importowane jako ${importedTypes.join(' i ')}`,
        chooseOptionBelow: 'Wybierz jedną z poniższych opcji:',
        confirmTitle: 'Sprawdźmy jeszcze raz',
        // The Polish quotation marks let fieldName stay in its basic form instead of being
        // declined to fit the sentence: 'Nazwa' gives "Wypełnij pole „Nazwa”".
        requiredFieldError: ({fieldName}) => `Wypełnij pole „${fieldName}”`,
        customSegments: {
            title: 'Niestandardowe segmenty/rekordy',
            addText: 'Dodaj niestandardowy segment/rekord',
            recordTitle: 'Niestandardowy segment/rekord',
            emptyTitle: 'Brak niestandardowych segmentów i rekordów',
            emptySubtitle: 'Dodaj pierwszy, a jego wartości trafią do Twojej przestrzeni roboczej przy następnej synchronizacji.',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: 'Zobacz szczegółowe instrukcje',
            helpText: ' importowania niestandardowych segmentów i rekordów.',
            removeTitle: 'Usuń niestandardowy segment/rekord',
            removePrompt: 'Czy na pewno chcesz usunąć ten niestandardowy segment/rekord? Jego wartości nie będą już importowane.',
            fields: {segmentName: 'Nazwa', internalID: 'Wewnętrzny ID', scriptID: 'ID skryptu', mapping: 'Wyświetlane jako'},
            addForm: {
                segmentRecordType: 'Chcesz dodać niestandardowy segment czy niestandardowy rekord?',
                segmentType: 'Typ',
                segmentTitle: 'Niestandardowy segment',
                recordTitle: 'Niestandardowy rekord',
                customSegmentNameTitle: 'Jak nazywa się niestandardowy segment?',
                customRecordNameTitle: 'Jak nazywa się niestandardowy rekord?',
                customSegmentNameHelp: 'Znajdziesz go w NetSuite w *Customizations > Links, Records & Fields > Custom Segments*.',
                customRecordNameHelp: 'Znajdziesz go, wpisując *Transaction Column Field* w globalnej wyszukiwarce NetSuite.',
                customSegmentInternalIDTitle: 'Jaki jest wewnętrzny ID?',
                customRecordInternalIDTitle: 'Jaki jest wewnętrzny ID?',
                customSegmentInternalIDHelp:
                    'Włącz w NetSuite wewnętrzne ID w *Home > Set Preferences > Show Internal ID*. ID pojawi się wtedy na liście niestandardowych segmentów.',
                customRecordInternalIDHelp:
                    'Wpisz „Transaction Line Fields” w globalnej wyszukiwarce NetSuite i otwórz niestandardowy rekord. Jego wewnętrzny ID znajduje się po lewej stronie.',
                customSegmentScriptIDTitle: 'Jaki jest ID skryptu?',
                customRecordScriptIDTitle: 'Jaki jest ID kolumny transakcji?',
                customSegmentScriptIDHelp: `Otwórz niestandardowy segment w NetSuite.

W przypadku *tagów* użyj *Field ID* z *Application and Sourcing > Transaction Columns*. W przypadku *pól raportu* użyj tego z *Transactions*.`,
                customRecordScriptIDHelp: 'Otwórz niestandardowy rekord w NetSuite w *Transaction Line Fields*. Jego ID zaczyna się od „custcol”.',
                customSegmentMappingTitle: 'Jak wyświetlać ten niestandardowy segment w Ledgerra?',
                customRecordMappingTitle: 'Jak wyświetlać ten niestandardowy rekord w Ledgerra?',
            },
            errors: {
                // One message serves segments and records alike, so its wording names both. The
                // field name is quoted as in requiredFieldError, for example "w polu „ID
                // skryptu”". The custom list group below has no errors block of its own.
                uniqueFieldError: ({fieldName}) => `Istnieje już niestandardowy segment lub rekord z tą wartością w polu „${fieldName}”`,
            },
        },
        customLists: {
            title: 'Niestandardowe listy',
            addText: 'Dodaj niestandardową listę',
            recordTitle: 'Niestandardowa lista',
            emptyTitle: 'Brak niestandardowych list',
            emptySubtitle: 'Dodaj pierwszą, a jej wartości trafią do Twojej przestrzeni roboczej przy następnej synchronizacji.',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: 'Zobacz szczegółowe instrukcje',
            helpText: ' importowania niestandardowych list.',
            removeTitle: 'Usuń niestandardową listę',
            removePrompt: 'Czy na pewno chcesz usunąć tę niestandardową listę? Jej wartości nie będą już importowane.',
            fields: {listName: 'Nazwa', internalID: 'Wewnętrzny ID', transactionFieldID: 'ID pola transakcji', mapping: 'Wyświetlane jako'},
            addForm: {
                listNameTitle: 'Wybierz niestandardową listę',
                noListsFound: 'Nie znaleziono niestandardowych list',
                noListsFoundDescription: 'Dodaj listę w NetSuite i ponownie zsynchronizuj połączenie.',
                transactionFieldIDTitle: 'Jaki jest ID pola transakcji?',
                transactionFieldIDHelp: `Wpisz „Transaction Line Fields” w globalnej wyszukiwarce NetSuite i otwórz pole, które używa tej listy.

Jego ID znajduje się po lewej stronie i zaczyna się od „custcol”.`,
                mappingTitle: 'Jak wyświetlać tę niestandardową listę w Ledgerra?',
            },
        },
    },
};
