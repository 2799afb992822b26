/*
 * Supplies the English texts for the export and advanced settings of Sage Intacct. Three settings,
 * the export date, reimbursable expenses and non-reimbursable expenses, pair a description with a
 * values map whose keys come from CONST, so the chosen option's value leads straight to its text.
 * The date options hold a label and a description each, while the expense options are bare labels,
 * so the two shapes need different handling. Vendor bills occur under both kinds of expense, but
 * in separate maps, so their keys cannot collide.
 */
import {CONST} from '@/CONST';
import {accountingMethods} from './accountingMethods';

/** Export and advanced settings of Sage Intacct */
export const sageIntacct = {
    preferredExporter: 'Preferred exporter',
    taxSolution: 'Tax solution',
    notConfigured: 'Not configured',
    exportDate: {
        label: 'Export date',
        description: 'Use this date when exporting reports to Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Date of last expense',
                description: 'Date of the most recent expense on the report.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: 'Export date',
                description: 'Date the report was exported to Sage Intacct.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: 'Submitted date',
                description: 'Date the report was submitted for approval.',
            },
        },
    },
    reimbursableExpenses: {
        description: 'Set how out-of-pocket expenses export to Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: 'Expense reports',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Vendor bills',
        },
    },
    nonReimbursableExpenses: {
        description: 'Set how company card purchases export to Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: 'Credit cards',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Vendor bills',
        },
    },
    creditCardAccount: 'Credit card account',
    defaultVendor: 'Default vendor',
    // One sentence serves both kinds of expense, with the flag deciding only whether the prefix
    // 'non-' is put in. With true it reads "will apply to reimbursable expenses that don't have a
    // matching vendor"; with false, "will apply to non-reimbursable expenses". The empty string in
    // the true case matters, as the template has no space between the prefix and the word; a space
    // added there would split 'non- reimbursable'.
    defaultVendorDescription: (isReimbursable: boolean) =>
        `Set a default vendor that will apply to ${isReimbursable ? '' : 'non-'}reimbursable expenses that don't have a matching vendor in Sage Intacct.`,
    exportDescription: 'Configure how Ledgerra data exports to Sage Intacct.',
    exportPreferredExporterNote:
        'The preferred exporter can be any workspace admin, but must also be a Domain Admin if you set different export accounts for individual company cards in Domain Settings.',
    exportPreferredExporterSubNote: 'Once set, the preferred exporter will see reports for export in their account.',
    noAccountsFound: 'No accounts found',
    noAccountsFoundDescription: 'Please add the account in Sage Intacct and sync the connection again',
    autoSync: 'Auto-sync',
    autoSyncDescription: 'Ledgerra will automatically sync with Sage Intacct every day.',
    inviteEmployees: 'Invite employees',
    inviteEmployeesDescription:
        'Import Sage Intacct employee records and invite employees to this workspace. Your approval workflow will default to manager approval and can be furthered configured on the Members page.',
    syncReimbursedReports: 'Sync reimbursed reports',
    syncReimbursedReportsDescription:
        'Any time a report is paid using Ledgerra ACH, the corresponding bill payment will be created in the Sage Intacct account below.',
    paymentAccount: 'Sage Intacct payment account',
    accountingMethods,
};
