/*
 * Holds the Dutch texts for choosing what to import from NetSuite, from standard fields to custom
 * segments, records and lists. Small functions put field names or import types into sentences,
 * while the add forms are sets of questions with matching help. Segments and records share one
 * group and its general texts, but have their own questions, since the user finds their IDs in
 * different places in NetSuite. A record's script ID question, for instance, asks for the
 * transaction column ID. In both custom groups `helpText` starts with a space because it continues
 * the sentence begun by `helpLinkText`.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/** What comes from NetSuite into a workspace */
export const netsuiteImport: TranslationTable['workspace']['netsuite']['import'] = {
    departments: 'Afdelingen',
    classes: 'Klassen',
    locations: 'Locaties',
    // Accepts a capitalised label and lowers it for use inside the sentence, so 'Afdelingen' gives
    // "Kies wat Ledgerra doet met afdelingen uit NetSuite." Customers and projects have a fixed
    // description of their own, as two nouns are named there.
    mappingDescription: ({field}) => `Kies wat Ledgerra doet met ${field.toLowerCase()} uit NetSuite.`,
    customersAndProjects: 'Klanten en projecten',
    customersAndProjectsDescription: 'Kies wat Ledgerra doet met klanten en projecten uit NetSuite.',
    importCustomers: 'Klanten importeren',
    importJobs: 'Projecten importeren',
    crossSubsidiaryCustomers: 'Klanten van alle dochterondernemingen',
    crossSubsidiaryCustomersDescription: 'Importeer ook klanten van andere dochterondernemingen.',
    taxesDescription: 'Importeer belastinggroepen uit NetSuite.',
    customersOrJobs: {
        customers: 'klanten',
        jobs: 'projecten',
        // Joins the chosen fields in the order given and appends the import type after a comma:
        // ['klanten', 'projecten'] with 'tags' gives "klanten en projecten, tags". A single field
        // gets no "en". An empty array would leave the text starting with the comma, so at least
        // one field is expected. Nothing changes case here, which is why `customers` and `jobs`
        // above are already in lower case.
        label: ({importFields, importType}) => `${importFields.join(' en ')}, ${importType}`,
    },
    importTypes: {
        TAG: {label: 'Tags', description: 'Regelniveau'},
        REPORT_FIELD: {label: 'Rapportvelden', description: 'Rapportniveau'},
        NETSUITE_DEFAULT: {label: 'Standaard van NetSuite-medewerker', description: 'Niet in Ledgerra geïmporteerd, toegepast bij exporteren'},
    },
    importCustomFields: {
        // Lists the import types in the order received, without removing duplicates: ['Tags',
        // 'Rapportvelden'] gives "Geïmporteerd als Tags en Rapportvelden". An empty array would
        // end the sentence after "als", so callers need at least one type.
        label: ({importedTypes}) => `Geïmporteerd als ${importedTypes.join(' en ')}`,
        chooseOptionBelow: 'Kies hieronder een optie:',
        confirmTitle: 'Even controleren',
        // The name is quoted and keeps its capitals, so the message shows the field label
        // unchanged: 'Script-ID' gives: Vul "Script-ID" in.
        requiredFieldError: ({fieldName}) => `Vul "${fieldName}" in`,
        customSegments: {
            title: 'Aangepaste segmenten/records',
            addText: 'Aangepast segment/record toevoegen',
            recordTitle: 'Aangepast segment/record',
            emptyTitle: 'Geen aangepaste segmenten of records',
            emptySubtitle: 'Voeg er een toe, dan komen de waarden bij de volgende synchronisatie in je werkruimte.',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: 'Bekijk uitgebreide instructies',
            helpText: ' over het importeren van aangepaste segmenten en records.',
            removeTitle: 'Aangepast segment/record verwijderen',
            removePrompt: 'Weet je zeker dat je dit aangepaste segment/record wilt verwijderen? De waarden worden dan niet meer geïmporteerd.',
            fields: {segmentName: 'Naam', internalID: 'Interne ID', scriptID: 'Script-ID', mapping: 'Weergegeven als'},
            addForm: {
                segmentRecordType: 'Wil je een aangepast segment of een aangepast record toevoegen?',
                segmentType: 'Type',
                segmentTitle: 'Aangepast segment',
                recordTitle: 'Aangepast record',
                customSegmentNameTitle: 'Wat is de naam van het aangepaste segment?',
                customRecordNameTitle: 'Wat is de naam van het aangepaste record?',
                customSegmentNameHelp: 'Je vindt die in NetSuite onder *Customizations > Links, Records & Fields > Custom Segments*.',
                customRecordNameHelp: 'Je vindt die door *Transaction Column Field* in te voeren in de algemene zoekfunctie van NetSuite.',
                customSegmentInternalIDTitle: 'Wat is de interne ID?',
                customRecordInternalIDTitle: 'Wat is de interne ID?',
                customSegmentInternalIDHelp:
                    "Schakel interne ID's in NetSuite in onder *Home > Set Preferences > Show Internal ID*. De ID staat dan in de lijst met aangepaste segmenten.",
                customRecordInternalIDHelp:
                    'Voer "Transaction Line Fields" in bij de algemene zoekfunctie van NetSuite en open het aangepaste record. De interne ID staat links.',
                customSegmentScriptIDTitle: 'Wat is de script-ID?',
                customRecordScriptIDTitle: 'Wat is de ID van de transactiekolom?',
                customSegmentScriptIDHelp: `Open het aangepaste segment in NetSuite.

Neem voor *tags* de *Field ID* onder *Application and Sourcing > Transaction Columns*. Neem voor *rapportvelden* die onder *Transactions*.`,
                customRecordScriptIDHelp: 'Open het aangepaste record in NetSuite onder *Transaction Line Fields*. De ID begint met "custcol".',
                customSegmentMappingTitle: 'Hoe moet dit aangepaste segment in Ledgerra worden weergegeven?',
                customRecordMappingTitle: 'Hoe moet dit aangepaste record in Ledgerra worden weergegeven?',
            },
            errors: {
                // Names the field whose value clashes, not the value itself. The sentence covers
                // both segments and records because they share this group, so it must stay correct
                // whichever of the two is being added. With 'Interne ID' it says that a segment or
                // record with the same value for "Interne ID" already exists.
                uniqueFieldError: ({fieldName}) => `Er bestaat al een aangepast segment of record met dezelfde waarde voor "${fieldName}"`,
            },
        },
        customLists: {
            title: 'Aangepaste lijsten',
            addText: 'Aangepaste lijst toevoegen',
            recordTitle: 'Aangepaste lijst',
            emptyTitle: 'Geen aangepaste lijsten',
            emptySubtitle: 'Voeg er een toe, dan komen de waarden bij de volgende synchronisatie in je werkruimte.',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: 'Bekijk uitgebreide instructies',
            helpText: ' over het importeren van aangepaste lijsten.',
            removeTitle: 'Aangepaste lijst verwijderen',
            removePrompt: 'Weet je zeker dat je deze aangepaste lijst wilt verwijderen? De waarden worden dan niet meer geïmporteerd.',
            fields: {listName: 'Naam', internalID: 'Interne ID', transactionFieldID: 'ID van transactieveld', mapping: 'Weergegeven als'},
            addForm: {
                listNameTitle: 'Kies een aangepaste lijst',
                noListsFound: 'Geen aangepaste lijsten gevonden',
                noListsFoundDescription: 'Voeg de lijst toe in NetSuite en synchroniseer de verbinding opnieuw.',
                transactionFieldIDTitle: 'Wat is de ID van het transactieveld?',
                transactionFieldIDHelp: `Voer "Transaction Line Fields" in bij de algemene zoekfunctie van NetSuite en open het veld dat de lijst gebruikt.

De ID staat links en begint met "custcol".`,
                mappingTitle: 'Hoe moet deze aangepaste lijst in Ledgerra worden weergegeven?',
            },
        },
    },
};
