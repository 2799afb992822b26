/*
 * Supplies the Sage Intacct texts for set-up, import and user-defined dimensions. The mapping
 * constants lead to two sets of names: mappingNames holds capitalised labels, while mappingTitle
 * returns lower-case wording that fits inside a sentence such as the one toggleImportTitle builds.
 * A new mapping needs an entry in both. Link texts and the words after them are separate strings,
 * which is why detailedInstructionsRestOfSentence starts with a space.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';

/** Set-up, import and user-defined dimensions of Sage Intacct */
export const intacct = {
    sageIntacctSetup: 'Sage Intacct setup',
    prerequisitesTitle: 'Before you connect...',
    downloadLedgerraPackage: 'Download the Ledgerra package for Sage Intacct',
    followSteps: 'Follow the steps in our How-to: Connect to Sage Intacct instructions',
    enterCredentials: 'Enter your Sage Intacct credentials',
    entity: 'Entity',
    entityDescription: 'Choose the entity whose books your workspace works with.',
    mappingNames: {
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS]: 'Departments',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES]: 'Classes',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS]: 'Locations',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS]: 'Customers',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS]: 'Projects (jobs)',
    },
    noTaxSolutions: 'No tax solutions found',
    noTaxSolutionsDescription: 'Add a tax solution in Sage Intacct and sync the connection again.',
    noDimensionsDescription: 'Dimensions that your company has defined in Sage Intacct can be selected on expenses and reports.',
    employeeDefault: 'Sage Intacct employee default',
    employeeDefaultDescription: "The employee's default department will be applied to their expenses in Sage Intacct if one exists.",
    displayedAsTagDescription: "Department will be selectable for each individual expense on an employee's report.",
    displayedAsReportFieldDescription: "Department selection will apply to all expenses on an employee's report.",
    // The title lands in the middle of the sentence, so it should come in lower case: 'classes'
    // gives 'Choose how to handle Sage Intacct classes in Ledgerra.', with the title in bold.
    toggleImportTitle: ({mappingTitle}: {mappingTitle: string}) => html`Choose how to handle Sage Intacct <strong>${mappingTitle}</strong> in Ledgerra.`,
    expenseTypes: 'Expense types',
    expenseTypesDescription: 'Your Sage Intacct expense types will import into Ledgerra as categories.',
    accountTypesDescription: 'Your Sage Intacct chart of accounts will import into Ledgerra as categories.',
    importTaxDescription: 'Import purchase tax rate from Sage Intacct.',
    userDefinedDimensions: 'User-defined dimensions',
    addUserDefinedDimension: 'Add user-defined dimension',
    integrationName: 'Integration name',
    dimensionExists: 'A dimension with this name already exists.',
    removeDimension: 'Remove user-defined dimension',
    removeDimensionPrompt: 'Are you sure you want to remove this user-defined dimension?',
    userDefinedDimension: 'User-defined dimension',
    addAUserDefinedDimension: 'Add a user-defined dimension',
    detailedInstructionsLink: 'View detailed instructions',
    detailedInstructionsRestOfSentence: ' on adding user-defined dimensions.',
    // Returns plural forms, not a finished text: one is a fixed string, other is a function that
    // still needs the count. A count of 3 gives '3 UDDs added'. English plural rules put 0 under
    // other too, which gives '0 UDDs added'.
    userDimensionsAdded: () => ({one: '1 UDD added', other: (count: number) => `${count} UDDs added`}),
    // Expects a value of SAGE_INTACCT_CONFIG.MAPPINGS, not a label. The comparison is strict, so a
    // name that differs in case or spelling goes to the default.
    mappingTitle: ({mappingName}: {mappingName: string}) => {
        switch (mappingName) {
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS:
                return 'departments';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES:
                return 'classes';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS:
                return 'locations';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS:
                return 'customers';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS:
                return 'projects (jobs)';
            // Keeps the surrounding sentence readable for a mapping without a case, where a lookup
            // in mappingNames would give undefined.
            default:
                return 'mappings';
        }
    },
};
