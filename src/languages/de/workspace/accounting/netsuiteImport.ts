/*
 * German texts for importing data from NetSuite: departments, classes, locations, customers,
 * projects, and custom segments, records and lists. Labels that callers pass in small letters go
 * through `restoreCapitals`, which compares them with the labels in `accounting.importTypes` and
 * `IMPORT_TYPES` and returns the properly written one. The links to the help pages come from
 * `CONST` and not from the translation.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accounting} from './accounting';

/**
 * Kept outside the exported table because `restoreCapitals` reads the labels too. The keys also
 * occur in `accounting.importTypes`, but the labels for tags and report fields differ: "Tags"
 * here, "Als Tags importiert" there. A label edited here is recognized at once, as long as callers
 * lowercase the new wording. Two labels that differ only in their capitals would clash, and the
 * first one found would win.
 */
const IMPORT_TYPES = {
    TAG: {label: 'Tags', description: 'Pro Ausgabe'},
    REPORT_FIELD: {label: 'Berichtsfelder', description: 'Pro Bericht'},
    NETSUITE_DEFAULT: {label: 'NetSuite-Mitarbeiterstandard', description: 'Nicht in Ledgerra importiert, beim Export angewendet'},
};

/** Callers put labels in small letters. German ones keep their capitals also within a sentence. */
const restoreCapitals = (text: string) =>
    [...Object.values(accounting.importTypes), ...Object.values(IMPORT_TYPES).map(({label}) => label)].find((label) => label.toLowerCase() === text) ?? text;

/**
 * Custom segments and custom records share one section, so texts that serve both name both, while
 * `addForm` has a separate key for each kind. `helpText` continues the sentence after the link and
 * needs its leading space. As in `netsuite.ts`, the continuation lines of texts in backticks stay
 * at the left margin.
 */
export const netsuiteImport: TranslationTable['workspace']['netsuite']['import'] = {
    departments: 'Abteilungen',
    classes: 'Klassen',
    locations: 'Standorte',
    // `field` follows "die", so it has to be a plural noun with its capital, such as
    // "Abteilungen". It isn't passed through `restoreCapitals`, which knows import types and not
    // field names.
    mappingDescription: ({field}) => `Lege fest, wie Ledgerra die ${field} aus NetSuite übernimmt.`,
    customersAndProjects: 'Kunden und Projekte',
    customersAndProjectsDescription: 'Lege fest, wie Ledgerra die Kunden und Projekte aus NetSuite übernimmt.',
    importCustomers: 'Kunden importieren',
    importJobs: 'Projekte importieren',
    crossSubsidiaryCustomers: 'Kunden aller Tochtergesellschaften',
    crossSubsidiaryCustomersDescription: 'Auch Kunden anderer Tochtergesellschaften importieren.',
    taxesDescription: 'Steuergruppen aus NetSuite importieren.',
    customersOrJobs: {
        customers: 'Kunden',
        jobs: 'Projekte',
        // Only the import type has its capitals restored; the field names are used as passed.
        // Fields "Kunden" and "Projekte" with the type "tags" give "Kunden und Projekte, Tags".
        // With a single field, no "und" appears.
        label: ({importFields, importType}) => `${importFields.join(' und ')}, ${restoreCapitals(importType)}`,
    },
    importTypes: IMPORT_TYPES,
    importCustomFields: {
        // "tags" and "berichtsfelder" give "Importiert als Tags und Berichtsfelder". A text that
        // matches no known label, or that already has its capitals, comes back unchanged. `map`
        // also passes an index, which `restoreCapitals` ignores because it takes one parameter.
        label: ({importedTypes}) => `Importiert als ${importedTypes.map(restoreCapitals).join(' und ')}`,
        chooseOptionBelow: 'Wähle unten eine Option aus:',
        confirmTitle: 'Noch einmal prüfen',
        // The field name stands in German quotation marks, so it can be inserted without fitting
        // its gender or case to the sentence.
        requiredFieldError: ({fieldName}) => `Bitte fülle „${fieldName}“ aus`,
        customSegments: {
            title: 'Eigene Segmente/Datensätze',
            addText: 'Eigenes Segment/eigenen Datensatz hinzufügen',
            recordTitle: 'Eigenes Segment/eigener Datensatz',
            emptyTitle: 'Keine eigenen Segmente oder Datensätze',
            emptySubtitle: 'Füge etwas hinzu, und die Werte kommen mit der nächsten Synchronisierung in deinen Workspace.',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: 'Ausführliche Anleitung ansehen',
            helpText: ' zum Importieren eigener Segmente und Datensätze.',
            removeTitle: 'Eigenes Segment/eigenen Datensatz entfernen',
            removePrompt: 'Möchtest du dieses Segment oder diesen Datensatz wirklich entfernen? Die Werte werden dann nicht mehr importiert.',
            fields: {segmentName: 'Name', internalID: 'Interne ID', scriptID: 'Skript-ID', mapping: 'Angezeigt als'},
            addForm: {
                segmentRecordType: 'Möchtest du ein eigenes Segment oder einen eigenen Datensatz hinzufügen?',
                segmentType: 'Typ',
                segmentTitle: 'Eigenes Segment',
                recordTitle: 'Eigener Datensatz',
                customSegmentNameTitle: 'Wie heißt das eigene Segment?',
                customRecordNameTitle: 'Wie heißt der eigene Datensatz?',
                customSegmentNameHelp: 'Du findest den Namen in NetSuite unter *Customizations > Links, Records & Fields > Custom Segments*.',
                customRecordNameHelp: 'Du findest den Namen, indem du *Transaction Column Field* in die globale Suche von NetSuite eingibst.',
                customSegmentInternalIDTitle: 'Wie lautet die interne ID?',
                customRecordInternalIDTitle: 'Wie lautet die interne ID?',
                customSegmentInternalIDHelp:
                    'Schalte in NetSuite unter *Home > Set Preferences > Show Internal ID* die internen IDs ein. Danach steht die ID in der Liste der eigenen Segmente.',
                customRecordInternalIDHelp:
                    'Gib „Transaction Line Fields“ in die globale Suche von NetSuite ein und öffne den eigenen Datensatz. Seine interne ID steht links.',
                customSegmentScriptIDTitle: 'Wie lautet die Skript-ID?',
                customRecordScriptIDTitle: 'Wie lautet die ID der Transaktionsspalte?',
                customSegmentScriptIDHelp: `Öffne das eigene Segment in NetSuite.
Nimm für *Tags* die *Field ID* unter *Application and Sourcing > Transaction Columns*. Nimm für *Berichtsfelder* die unter *Transactions*.`,
                customRecordScriptIDHelp: 'Öffne den eigenen Datensatz in NetSuite unter *Transaction Line Fields*. Seine ID beginnt mit „custcol“.',
                customSegmentMappingTitle: 'Wie soll dieses eigene Segment in Ledgerra angezeigt werden?',
                customRecordMappingTitle: 'Wie soll dieser eigene Datensatz in Ledgerra angezeigt werden?',
            },
            errors: {
                // One message covers segments and records, so it doesn't depend on which kind is
                // being added. `fieldName` is the label of the field whose value is already taken,
                // not the value itself: "Skript-ID" gives a message about the value for
                // „Skript-ID“.
                uniqueFieldError: ({fieldName}) => `Ein eigenes Segment oder ein eigener Datensatz mit diesem Wert für „${fieldName}“ existiert bereits`,
            },
        },
        customLists: {
            title: 'Eigene Listen',
            addText: 'Eigene Liste hinzufügen',
            recordTitle: 'Eigene Liste',
            emptyTitle: 'Keine eigenen Listen',
            emptySubtitle: 'Füge eine hinzu, und ihre Werte kommen mit der nächsten Synchronisierung in deinen Workspace.',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: 'Ausführliche Anleitung ansehen',
            helpText: ' zum Importieren eigener Listen.',
            removeTitle: 'Eigene Liste entfernen',
            removePrompt: 'Möchtest du diese eigene Liste wirklich entfernen? Ihre Werte werden dann nicht mehr importiert.',
            fields: {listName: 'Name', internalID: 'Interne ID', transactionFieldID: 'ID des Transaktionsfelds', mapping: 'Angezeigt als'},
            addForm: {
                listNameTitle: 'Wähle eine eigene Liste aus',
                noListsFound: 'Keine eigenen Listen gefunden',
                noListsFoundDescription: 'Füge die Liste in NetSuite hinzu und synchronisiere die Verbindung erneut.',
                transactionFieldIDTitle: 'Wie lautet die ID des Transaktionsfelds?',
                transactionFieldIDHelp: `Gib „Transaction Line Fields“ in die globale Suche von NetSuite ein und öffne das Feld, das die Liste verwendet.
Seine ID steht links und beginnt mit „custcol“.`,
                mappingTitle: 'Wie soll diese eigene Liste in Ledgerra angezeigt werden?',
            },
        },
    },
};
