/*
 * Supplies the texts for importing departments, classes, locations, customers, projects, taxes and
 * custom segments, records and lists. Most are fixed strings; the functions fit labels into
 * sentences by lowering them or by joining several. Labels in the fields objects begin with a
 * capital, which inSentence lowers when an error message names the field. Link texts and the words
 * after them are separate, so each helpText starts with a space. Help that runs over several lines
 * is a template literal, where any indentation would become part of the text.
 */
import {CONST} from '@/CONST';

/**
 * Parameter of the messages that name a form field. fieldName is the label as shown, such as
 * 'Script ID', not the key scriptID, because it goes into the sentence with only its first letter
 * changed.
 */
type Field = {fieldName: string};

/** Labels begin with a capital letter. */
const inSentence = (label: string) => `${label.charAt(0).toLowerCase()}${label.slice(1)}`;

/** What comes from NetSuite into a workspace */
export const netsuiteImport = {
    departments: 'Departments',
    classes: 'Classes',
    locations: 'Locations',
    // Lowers the whole label, which suits the single words above: 'Classes' gives 'Choose how to
    // handle the NetSuite classes in Ledgerra.' A label with an abbreviation needs inSentence
    // instead, or it loses its capitals.
    mappingDescription: ({field}: {field: string}) => `Choose how to handle the NetSuite ${field.toLowerCase()} in Ledgerra.`,
    customersAndProjects: 'Customers and projects',
    customersAndProjectsDescription: 'Choose how to handle NetSuite customers and projects in Ledgerra.',
    importCustomers: 'Import customers',
    importJobs: 'Import projects',
    crossSubsidiaryCustomers: 'Customers of all subsidiaries',
    crossSubsidiaryCustomersDescription: 'Import customers of other subsidiaries too.',
    taxesDescription: 'Import tax groups from NetSuite.',
    customersOrJobs: {
        customers: 'customers',
        jobs: 'projects',
        // Joins what is imported and adds how it is displayed: ['customers', 'projects'] with
        // 'tags' gives 'customers and projects, tags', and a single field has no 'and'. The list
        // needs at least one entry, or the text begins with the comma. Nothing is lowered here, so
        // pass the words as they should be read.
        label: ({importFields, importType}: {importFields: readonly string[]; importType: string}) => `${importFields.join(' and ')}, ${importType}`,
    },
    importTypes: {
        TAG: {label: 'Tags', description: 'Line-item level'},
        REPORT_FIELD: {label: 'Report fields', description: 'Report level'},
        NETSUITE_DEFAULT: {label: 'NetSuite employee default', description: 'Not imported into Ledgerra, applied on export'},
    },
    importCustomFields: {
        // Puts 'and' into every gap: two types give 'Imported as Tags and Report fields', one
        // gives no 'and', and three would have it twice. At least one type is needed, since an
        // empty list ends the text after 'as'.
        label: ({importedTypes}: {importedTypes: readonly string[]}) => `Imported as ${importedTypes.join(' and ')}`,
        chooseOptionBelow: 'Choose an option below:',
        confirmTitle: "Let's double check",
        // Goes through inSentence because lowering the whole label would spoil abbreviations:
        // 'Internal ID' gives 'Please enter the internal ID', not 'internal id'. An empty
        // fieldName raises no error but leaves the sentence without its noun.
        requiredFieldError: ({fieldName}: Field) => `Please enter the ${inSentence(fieldName)}`,
        customSegments: {
            title: 'Custom segments/records',
            addText: 'Add custom segment/record',
            recordTitle: 'Custom segment/record',
            emptyTitle: 'No custom segments or records',
            emptySubtitle: 'Add one, and its values come into your workspace with the next sync.',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: 'View detailed instructions',
            helpText: ' on importing custom segments and records.',
            removeTitle: 'Remove custom segment/record',
            removePrompt: 'Are you sure you want to remove this custom segment/record? Its values will no longer be imported.',
            fields: {segmentName: 'Name', internalID: 'Internal ID', scriptID: 'Script ID', mapping: 'Displayed as'},
            addForm: {
                segmentRecordType: 'Do you want to add a custom segment or a custom record?',
                segmentType: 'Type',
                segmentTitle: 'Custom segment',
                recordTitle: 'Custom record',
                customSegmentNameTitle: "What's the custom segment name?",
                customRecordNameTitle: "What's the custom record name?",
                customSegmentNameHelp: 'You find it in NetSuite under *Customizations > Links, Records & Fields > Custom Segments*.',
                customRecordNameHelp: 'You find it by entering the *Transaction Column Field* in the global search of NetSuite.',
                customSegmentInternalIDTitle: "What's the internal ID?",
                customRecordInternalIDTitle: "What's the internal ID?",
                customSegmentInternalIDHelp:
                    'Turn on internal IDs in NetSuite under *Home > Set Preferences > Show Internal ID*. The ID stands in the list of custom segments then.',
                customRecordInternalIDHelp:
                    'Enter "Transaction Line Fields" in the global search of NetSuite and open the custom record. Its internal ID stands on the left.',
                customSegmentScriptIDTitle: "What's the script ID?",
                customRecordScriptIDTitle: "What's the transaction column ID?",
                customSegmentScriptIDHelp: `Open the custom segment in NetSuite.

For *tags*, take the *Field ID* under *Application and Sourcing > Transaction Columns*. For *report fields*, take the one under *Transactions*.`,
                customRecordScriptIDHelp: 'Open the custom record in NetSuite under *Transaction Line Fields*. Its ID begins with "custcol".',
                customSegmentMappingTitle: 'How should this custom segment be displayed in Ledgerra?',
                customRecordMappingTitle: 'How should this custom record be displayed in Ledgerra?',
            },
            errors: {
                // One message serves segments and records alike, as both use the labels in this
                // group's fields. 'Script ID' gives 'A custom segment or record with this script
                // ID already exists'. The label stands mid-sentence, so it needs the same lowering
                // of its first letter as in requiredFieldError.
                uniqueFieldError: ({fieldName}: Field) => `A custom segment or record with this ${inSentence(fieldName)} already exists`,
            },
        },
        customLists: {
            title: 'Custom lists',
            addText: 'Add custom list',
            recordTitle: 'Custom list',
            emptyTitle: 'No custom lists',
            emptySubtitle: 'Add one, and its values come into your workspace with the next sync.',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: 'View detailed instructions',
            helpText: ' on importing custom lists.',
            removeTitle: 'Remove custom list',
            removePrompt: 'Are you sure you want to remove this custom list? Its values will no longer be imported.',
            fields: {listName: 'Name', internalID: 'Internal ID', transactionFieldID: 'Transaction field ID', mapping: 'Displayed as'},
            addForm: {
                listNameTitle: 'Choose a custom list',
                noListsFound: 'No custom lists found',
                noListsFoundDescription: 'Add the list in NetSuite and sync the connection again.',
                transactionFieldIDTitle: "What's the transaction field ID?",
                transactionFieldIDHelp: `Enter "Transaction Line Fields" in the global search of NetSuite, and open the field that uses the list.

Its ID stands on the left, and begins with "custcol".`,
                mappingTitle: 'How should this custom list be displayed in Ledgerra?',
            },
        },
    },
};
