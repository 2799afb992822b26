/*
 * Supplies the English texts for a report's history, its settings and the errors around it. Fixed
 * events are plain strings, while events with details are functions that put the caller's values
 * into a sentence. Two helpers serve them: one builds the messages for both custom fields, the
 * other chooses the name of an automatic export. Messages that contain a link go through the html
 * template tag, which receives the fixed text and the inserted values separately.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import {exportTexts} from '../expenses/export';

/**
 * Combined with further fields where a message about an integration needs more than its label.
 */
type Label = {label: string};
/**
 * An empty new value means that the field was cleared, and an empty previous value that it was not
 * set before.
 */
type FieldUpdate = {email: string; previousValue: string; newValue: string};

/**
 * Takes the field's name once and returns the function that words each update, so both custom
 * fields share the same three sentences. An update from "A" to "B" reads as changed, from empty to
 * "B" as added, and from "A" to empty as removed.
 */
const updateCustomField = (fieldName: string) => {
    return ({email, previousValue, newValue}: FieldUpdate) => {
        // The new value is tested first, so an update with both values empty is worded as a
        // removal.
        if (newValue) {
            return previousValue
                ? `changed ${email}’s ${fieldName} to "${newValue}" (previously "${previousValue}")`
                : `added "${newValue}" to ${email}’s ${fieldName}`;
        }
        return `removed ${email}'s ${fieldName} (previously "${previousValue}")`;
    };
};

/** Exports into files are named by what they hold, all others by the system. */
const nameExport = ({label}: Label) => {
    // The two file exports get their translated names from exportTexts. Other labels come back
    // unchanged, so an integration's label is shown exactly as it was passed.
    switch (label) {
        case CONST.REPORT.EXPORT_OPTION_LABELS.EXPENSE_LEVEL_EXPORT:
            return exportTexts.expenseLevelExport;
        case CONST.REPORT.EXPORT_OPTION_LABELS.REPORT_LEVEL_EXPORT:
            return exportTexts.reportLevelExport;
        default:
            return label;
    }
};

export const report = {
    actions: {
        error: {
            invalidCredentials: 'Invalid credentials, please check the configuration of your connection.',
        },
        type: {
            // The article follows the first letter of the role, in either case: "admin" gives "an
            // admin" and "member" gives "a member".
            addEmployee: (email: string, role: string) => `added ${email} as ${/^[aeiou]/i.test(role) ? 'an' : 'a'} ${role}`,
            addedConnection: ({connectionName}: {connectionName: string}) => `connected to ${connectionName}`,
            // Both values are always quoted, even when empty. For a field without an old value,
            // changeFieldEmpty gives a sentence that doesn't mention one.
            changeField: ({oldValue, newValue, fieldName}: {oldValue: string; newValue: string; fieldName: string}) =>
                `changed ${fieldName} to "${newValue}" (previously "${oldValue}")`,
            changeFieldEmpty: ({newValue, fieldName}: {newValue: string; fieldName: string}) => `set ${fieldName} to "${newValue}"`,
            // The old workspace is mentioned only when its name is given and not empty.
            changeReportPolicy: (toPolicyName: string, fromPolicyName?: string) =>
                `changed the workspace to ${toPolicyName}${fromPolicyName ? ` (previously ${fromPolicyName})` : ''}`,
            exportedToCSV: 'exported to CSV',
            exportedToIntegration: {
                // Takes the whole label object and hands it to nameExport, unlike its neighbours,
                // which print the label directly.
                automatic: (label: Label) => `exported to ${nameExport(label)}`,
                // The sentence stops at "via" and needs a further piece of text after it.
                automaticActionOne: ({label}: Label) => `exported to ${label} via`,
                automaticActionTwo: 'accounting settings',
                automaticActionThree: 'and successfully created a record for',
                manual: ({label}: Label) => `marked this report as manually exported to ${label}.`,
                nonReimbursableLink: 'company card expenses.',
                pending: ({label}: Label) => `started exporting this report to ${label}...`,
                reimburseableLink: 'out-of-pocket expenses',
            },
            // An empty error message drops the brackets and quotes as well, so the sentence
            // continues straight after the label.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}: Label & {errorMessage: string; workspaceAccountingLink: string}) =>
                html`there was a problem syncing with ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Please fix the issue in <a href="${workspaceAccountingLink}">workspace settings</a>.`,
            /** The link text is empty when there is nothing to open. */
            integrationsMessage: ({errorMessage, label, linkText, linkURL}: Label & {errorMessage: string; linkText: string; linkURL: string}) =>
                linkText && linkURL
                    ? html`failed to export this report to ${label} ("${errorMessage}" <a href="${linkURL}">${linkText}</a>)`
                    : html`failed to export this report to ${label} ("${errorMessage}")`,
            leftWorkspace: ({nameOrEmail}: {nameOrEmail: string}) => `${nameOrEmail} left the workspace`,
            managerAttachReceipt: 'added a receipt',
            managerDetachReceipt: 'removed a receipt',
            // No space is put between currency and amount: "$" and "12.00" give "paid $12.00 via
            // integration". A currency code would need its own trailing space.
            markedReimbursedFromIntegration: ({amount, currency}: {amount: string; currency: string}) => `paid ${currency}${amount} via integration`,
            outdatedBankAccount: "couldn't process the payment because of a problem with the payer's bank account",
            reimbursementACHBounce: "couldn't process the payment because of a problem with the bank account",
            reimbursementACHCancelled: 'canceled the payment',
            reimbursementAccountChanged: "couldn't process the payment, because the payer changed bank accounts",
            reimbursementDelayed: 'processed the payment, but it takes 1-2 more business days',
            // Takes the email first but prints the role first. Both are strings, so the compiler
            // won't notice swapped arguments.
            removeMember: (email: string, role: string) => `removed ${role} ${email}`,
            removedConnection: ({connectionName}: {connectionName: string}) => `disconnected from ${connectionName}`,
            selectedForRandomAudit: 'randomly selected for review',
            selectedForRandomAuditMarkdown: `[randomly selected](${CONST.NEWHELP_URL}) for review`,
            share: ({to}: {to: string}) => `invited member ${to}`,
            takeControl: 'took control',
            unshare: ({to}: {to: string}) => `removed member ${to}`,
            updateRole: ({email, currentRole, newRole}: {email: string; currentRole: string; newRole: string}) =>
                `updated the role of ${email} to ${newRole} (previously ${currentRole})`,
            updatedCustomField1: updateCustomField('custom field 1'),
            updatedCustomField2: updateCustomField('custom field 2'),
        },
    },
    connectionSettings: 'Connection settings',
    genericAddCommentFailureMessage: 'Unexpected error posting the comment. Please try again later.',
    genericCreateReportFailureMessage: 'Unexpected error creating this chat. Please try again later.',
    genericUpdateReportFieldFailureMessage: 'Unexpected error updating the field. Please try again later.',
    genericUpdateReportNameEditFailureMessage: 'Unexpected error renaming the report. Please try again later.',
    newReport: {
        chooseWorkspace: 'Choose a workspace for this report.',
        createExpense: 'Create expense',
        createReport: 'Create report',
    },
    noActivityYet: 'No activity yet',
};
