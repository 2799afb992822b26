import {CONST} from '@/CONST';

type Field = {fieldName: string};

export const netsuite = {
    advancedConfig: {
        defaultApprovalAccount: 'NetSuite default',
    },
    tokenInput: {
        title: 'NetSuite setup',
        formSteps: {
            enterCredentials: {
                title: 'Enter your token',
                formInputs: {
                    netSuiteAccountID: 'NetSuite account ID',
                    netSuiteTokenID: 'Token ID',
                    netSuiteTokenSecret: 'Token secret',
                },
                netSuiteAccountIDDescription: 'In NetSuite, you find it under *Setup > Company > Company Information*.',
            },
        },
    },
    import: {
        customersOrJobs: {
            customers: 'customers',
            jobs: 'projects',
            label: ({importFields, importType}: {importFields: readonly string[]; importType: string}) => `${importFields.join(' and ')}, ${importType}`,
        },
        importTypes: {
            TAG: {label: 'Tags', description: 'Line-item level'},
            REPORT_FIELD: {label: 'Report fields', description: 'Report level'},
            NETSUITE_DEFAULT: {label: 'NetSuite employee default', description: 'Not imported into Ledgerra, applied on export'},
        },
        importCustomFields: {
            label: ({importedTypes}: {importedTypes: readonly string[]}) => `Imported as ${importedTypes.join(' and ')}`,
            chooseOptionBelow: 'Choose an option below:',
            requiredFieldError: ({fieldName}: Field) => `Please enter the ${fieldName}`,
            customSegments: {
                recordTitle: 'Custom segment/record',
                helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
                helpLinkText: 'View detailed instructions',
                helpText: ' on importing custom segments and records.',
                fields: {segmentName: 'Name', internalID: 'Internal ID', scriptID: 'Script ID', mapping: 'Displayed as'},
                addForm: {
                    segmentRecordType: 'Do you want to add a custom segment or a custom record?',
                    segmentTitle: 'Custom segment',
                    recordTitle: 'Custom record',
                    customSegmentMappingTitle: 'How should this custom segment be displayed in Ledgerra?',
                    customRecordMappingTitle: 'How should this custom record be displayed in Ledgerra?',
                },
                errors: {
                    uniqueFieldError: ({fieldName}: Field) => `A custom segment or record with this ${fieldName} already exists`,
                },
            },
            customLists: {
                recordTitle: 'Custom list',
                helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
                helpLinkText: 'View detailed instructions',
                helpText: ' on importing custom lists.',
                fields: {listName: 'Name', internalID: 'Internal ID', transactionFieldID: 'Transaction field ID', mapping: 'Displayed as'},
                addForm: {mappingTitle: 'How should this custom list be displayed in Ledgerra?'},
            },
        },
    },
};
