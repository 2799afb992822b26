/*
 * Gathers the NetSuite texts for choosing a subsidiary, import, export, advanced settings and
 * token set-up. Options that a user picks from are objects keyed by values from CONST, so the
 * value of a setting leads straight to its label and, in some groups, to a description. The
 * destructured names and the aliases for approval levels keep those computed keys short. Import
 * wording comes from netsuiteImport and is attached unchanged. Apart from that part,
 * customFormIDOf is the only text built from an argument.
 */
import {CONST} from '@/CONST';
import {netsuiteImport} from './netsuiteImport';

/**
 * Keys of export.destinations, where each entry has a label and a description of what a report
 * becomes in NetSuite. A destination added to the constant gets no text by itself: without an
 * entry here the lookup gives undefined, and reading its label then throws.
 */
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
/**
 * Keys of export.invoiceItemPreferences. The description for SELECT speaks of an item chosen
 * 'below', so that choice has to follow it on the page. CREATE needs no such choice, since the
 * item is made with the first exported invoice.
 */
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
/**
 * Keys of export.journalPostingPreferences, whose entries have a label but no description. By
 * these labels, a report with three expenses gives three expense lines under the first preference
 * and one line with their total under the second.
 */
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
/**
 * Keys of expenseReportApprovalLevels, the one approval group with four levels, since supervisor
 * and accounting can approve separately or together. The label for REPORTS_APPROVED_NONE speaks of
 * the NetSuite default preference, not of a missing approval, so don't reword it from the
 * constant's name.
 */
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
/**
 * Keys of vendorBillApprovalLevels. Bills and journal entries show the same three labels but have
 * separate groups, each with its own constants, so a change of wording meant for both has to be
 * made twice.
 */
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
/**
 * Keys of journalEntryApprovalLevels. Use these even where the label equals that of a bill,
 * because nothing here ties the values of the two constants together.
 */
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;

/**
 * The formSteps under tokenInput build on one another: the access token needs the role given in
 * the step before it, and the last step asks for the ID and secret that NetSuite shows only once.
 * Their descriptions are template literals with real line breaks, so later lines start at the
 * margin; indenting them would put the spaces into the text. The asterisks around menu paths are
 * part of the strings too.
 */
export const netsuite = {
    import: netsuiteImport,
    subsidiaryDescription: 'Choose the subsidiary in NetSuite that you want to import data from.',
    noSubsidiariesFound: 'No subsidiaries found',
    noSubsidiariesFoundDescription: 'Add a subsidiary in NetSuite and sync the connection again.',
    export: {
        reimbursable: 'Out-of-pocket expenses',
        nonReimbursable: 'Company card expenses',
        destinations: {
            [EXPENSE_REPORT]: {label: 'Expense reports', description: 'Each report becomes an expense report of its submitter in NetSuite.'},
            [VENDOR_BILL]: {label: 'Vendor bills', description: 'Each report becomes a bill, payable to the vendor in NetSuite.'},
            [JOURNAL_ENTRY]: {label: 'Journal entries', description: 'Each report becomes a journal entry, posted to the account that you choose.'},
        },
        expenseReportsTitle: 'Export company cards as expense reports?',
        expenseReportsPrompt:
            'Expense reports in NetSuite use the corporate card account of each employee. Accounts that you have set for single company cards will no longer count.',
        journalPostingAccount: 'Journal entries payable account',
        journalPostingAccountDescription: 'Journal entries are posted to this account.',
        journalPostingPreference: 'Journal entries posting preference',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: 'Individual line for each expense'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: 'Single line with the total of the report'},
        },
        receivableAccount: 'Invoice receivable account',
        receivableAccountDescription: 'Exported invoices are posted to this account.',
        invoiceItem: 'Invoice item',
        invoiceItemMissing: 'Choose an item',
        invoiceItemPreferences: {
            [CREATE]: {label: 'Create one for me', description: 'Ledgerra makes an item for invoice lines when it exports the first invoice.'},
            [SELECT]: {label: 'Select existing', description: 'Invoice lines use the item that you choose below.'},
        },
        noItemsFound: 'No invoice items found',
        noItemsFoundDescription: 'Add the item in NetSuite and sync the connection again.',
        taxPostingAccount: 'Tax posting account',
        taxPostingAccountDescription: 'Taxes of exported expenses are posted to this account.',
        provincialTaxPostingAccount: 'Provincial tax posting account',
        provincialTaxPostingAccountDescription: 'Provincial taxes of exported expenses are posted to this account.',
        foreignCurrencyAmount: 'Export foreign currency amount',
        foreignCurrencyAmountDescription: 'Expense reports keep the currency in which each expense was made.',
        nextOpenPeriod: 'Export to next open period',
        nextOpenPeriodDescription: 'Reports of a closed period go to the next open one.',
    },
    advancedConfig: {
        defaultApprovalAccount: 'NetSuite default',
        reimbursementAccount: 'Reimbursements account',
        reimbursementAccountDescription: "Choose the bank account you use for reimbursements, and we'll create the payment in NetSuite.",
        collectionAccount: 'Collections account',
        collectionAccountDescription: "Once an invoice is paid, we'll create the payment in NetSuite with this account.",
        approvalAccount: 'A/P approval account',
        approvalAccountDescription:
            'Choose the account against which transactions are approved in NetSuite. If you sync reimbursed reports, bill payments are created against it too.',
        expenseReportApproval: 'Expense report approval level',
        expenseReportApprovalDescription: 'How far an expense report is approved when it reaches NetSuite.',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'NetSuite default preference'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: 'Only supervisor approved'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: 'Only accounting approved'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: 'Supervisor and accounting approved'},
        },
        vendorBillApproval: 'Vendor bill approval level',
        vendorBillApprovalDescription: 'How far a vendor bill is approved when it reaches NetSuite.',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'NetSuite default preference'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: 'Pending approval'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: 'Approved for posting'},
        },
        journalEntryApproval: 'Journal entry approval level',
        journalEntryApprovalDescription: 'How far a journal entry is approved when it reaches NetSuite.',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'NetSuite default preference'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: 'Pending approval'},
            [JOURNALS.JOURNALS_APPROVED]: {label: 'Approved for posting'},
        },
        customFormID: 'Custom form IDs',
        customFormIDDescription: 'Ledgerra uses the preferred form in NetSuite, unless you set a form for what it exports.',
        // Lowers the whole label so that it reads on within the sentence: 'Vendor bills' gives
        // 'Form ID for vendor bills'. That suits the labels in export.destinations, which contain
        // no abbreviation or proper name; in a label that does, those capitals would be lost as
        // well.
        customFormIDOf: ({destination}: {destination: string}) => `Form ID for ${destination.toLowerCase()}`,
    },
    tokenInput: {
        title: 'NetSuite setup',
        formSteps: {
            enableTokenAuthentication: {
                title: 'Enable token-based authentication',
                description: `In NetSuite, go to *Setup > Company > Enable Features > SuiteCloud*.

Turn on *Token-based authentication* and *SOAP web services*, and save.`,
            },
            installBundle: {
                title: 'Install the Ledgerra package',
                description: `In NetSuite, go to *Customization > SuiteBundler > Search & Install Bundles*.

Search for "Ledgerra", and install the package that is found.`,
            },
            assignRole: {
                title: 'Give a user the role',
                description: `In NetSuite, go to *Lists > Employees*, and open the user who will connect Ledgerra.

Under *Access*, add the role *Ledgerra Integration*. It may use web services and access tokens.`,
            },
            createAccessToken: {
                title: 'Create an access token',
                description: `In NetSuite, go to *Setup > Users/Roles > Access Tokens > New*.

Choose the application *Ledgerra*, the user and the role of the step before, and save.

NetSuite shows the *Token ID* and the *Token secret* only once. Keep the page open until you have entered both.`,
            },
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
};
