/*
 * Supplies the English wording for expenses and reports: labels, button texts, errors, and the
 * messages that tell who paid, moved, approved or changed something. Entries are plain strings,
 * functions that build a string, or functions that return a one/other pair without choosing
 * between the two. Optional words are handed to joinWords, and messages with links or mentions go
 * through the html tag. Amounts, dates and names arrive as display text; nothing is calculated or
 * formatted here. The helpers withComment and endingIn keep repeated phrases the same across
 * entries.
 */
import {html} from '../../html';
import {joinWords} from '../../words';

/**
 * The amount is required but the comment is not, so users of this type have to read well without
 * one.
 */
type Comment = {formattedAmount: string; comment?: string};
/**
 * The name of the changed field as shown to the user, shared by the entries that describe an edit.
 */
type Field = {valueName: string};

/**
 * "$5.00" with the comment "lunch" gives "$5.00 for lunch". A missing or empty comment leaves the
 * amount alone, without a trailing "for".
 */
const withComment = ({formattedAmount, comment}: Comment) => (comment ? `${formattedAmount} for ${comment}` : formattedAmount);
/**
 * The result brings its own leading space, so it is appended directly: "1234" gives " ending in
 * 1234". Missing and empty digits both give an empty string, which lets callers append it without
 * checking first.
 */
const endingIn = (lastFour = '') => (lastFour ? ` ending in ${lastFour}` : '');

/**
 * Many of the history messages start in lower case with a verb, because they continue a line that
 * begins with a person's name. Keep that form when changing them.
 */
export const iou = {
    addExpense: 'Add expense',
    addUnreportedExpense: 'Add unreported expense',
    // An empty workspace name selects a different sentence, since the payment then has no
    // workspace to be named after.
    adminCanceledPaymentElsewhere: ({workspaceName}: {workspaceName: string}) =>
        workspaceName ? `canceled the payment made in ${workspaceName}` : 'canceled the payment made before this report was moved here',
    adminCanceledRequest: 'canceled the payment',
    amount: 'Amount',
    // The = {} default lets this be called with no argument at all, for a button that shows no
    // amount.
    approve: ({formattedAmount}: {formattedAmount?: string} = {}) => joinWords('Approve', formattedAmount),
    approved: 'Approved',
    approvedAmount: (amount: string) => joinWords(amount, 'approved'),
    attendees: 'Attendees',
    // The digits are added outside joinWords because endingIn carries its own space. With "1234"
    // the text runs "ending in 1234 via workspace rules"; without digits, "via" follows the
    // account directly.
    automaticallyPaidWithBusinessBankAccount: (amount: string, lastFour: string) =>
        `${joinWords('paid', amount, 'with business bank account')}${endingIn(lastFour)} via workspace rules`,
    paidWithLedgerra: (amount: string) => joinWords('paid', amount, 'with Ledgerra'),
    // Differs from paidWithLedgerra only in naming the workspace rules as the cause, so a payment
    // nobody started by hand can be told apart.
    automaticallyPaidWithLedgerra: (amount: string) => joinWords('paid', amount, 'with Ledgerra via workspace rules'),
    business: 'Business',
    // The form for a payment without workspace rules; otherwise it is built just like the
    // automatic one.
    businessBankAccount: (amount: string, lastFour: string) => `${joinWords('paid', amount, 'with business bank account')}${endingIn(lastFour)}`,
    canceled: 'Payment canceled',
    // The || also replaces an empty name, not just a missing one, so the sentence keeps a subject.
    // The amount is joined with its noun first, because it can be empty as well.
    canceledRequest: (amount: string, submitterDisplayName: string) =>
        `canceled the ${joinWords(amount, 'payment')}, because ${submitterDisplayName || 'the submitter'} couldn't receive it in time`,
    card: 'Card',
    cash: 'Cash',
    changeApprover: {
        title: 'Change approver',
        subtitle: 'How would you like to change the approver of this report?',
        // The link is put into an href attribute, so the caller passes a bare URL and not a
        // finished anchor.
        description: ({workflowSettingLink}: {workflowSettingLink: string}) =>
            html`You can also change the approver permanently for all reports in your <a href="${workflowSettingLink}">workflow settings</a>.`,
        // Only the account ID goes into the tag. The name to show is not part of this text, so
        // whatever renders the message has to resolve the mention.
        changedApproverMessage: (managerID: number) => html`changed the approver to <mention-user accountID="${managerID}"/>`,
        actions: {
            addApprover: 'Add approver',
            addApproverSubtitle: 'Ask one more person to approve this report.',
            bypassApprovers: 'Bypass approvers',
            bypassApproversSubtitle: "Make yourself the final approver and skip everyone who hasn't approved yet.",
        },
        addApprover: {
            subtitle: 'Choose the additional approver for this report.',
        },
    },
    changePolicyEducational: {
        reCategorize: 'Check the categories of your expenses: the new workspace may have others.',
        workflows: 'The report follows the approval workflow of the new workspace from now on.',
    },
    changedTheExpense: 'changed the expense',
    chooseWorkspace: 'Choose a workspace',
    createExpense: 'Create expense',
    date: 'Date',
    defaultRate: 'Default rate',
    // Neither form prints a number, so both are fixed strings and the count serves only to choose
    // between them.
    deleteConfirmation: () => ({one: 'Are you sure you want to delete this expense?', other: 'Are you sure you want to delete these expenses?'}),
    deleteExpense: () => ({one: 'Delete expense', other: 'Delete expenses'}),
    deleteReport: 'Delete report',
    deleteReportConfirmation: 'Are you sure you want to delete this report?',
    // The brackets appear only if there is something to put in them. "$5.00" and "Cafe" give
    // "deleted an expense ($5.00 for Cafe)", "$5.00 " alone gives the amount in brackets, and two
    // empty strings give just "deleted an expense".
    deletedTransaction: ({amount, merchant}: {amount: string; merchant: string}) =>
        `deleted an expense${amount || merchant ? ` (${merchant ? withComment({formattedAmount: amount, comment: merchant}) : amount})` : ''}`,
    // Takes the whole Comment object, so an amount with a comment reads the same here as in
    // expenseAmount and trackedAmount.
    didSplitAmount: (details: Comment) => `split ${withComment(details)}`,
    done: 'Done',
    // The two texts differ in what the duplicates hold up: approval once the report is submitted,
    // submission before that.
    duplicateTransaction: (isSubmitted: boolean) =>
        isSubmitted
            ? 'We found expenses that may be duplicates. Review them to allow approval.'
            : 'We found expenses that may be duplicates. Review them to allow submission.',
    error: {
        endDateBeforeStartDate: "The end date can't be before the start date.",
        endDateSameAsStartDate: "The end date can't be the same as the start date.",
        genericCreateFailureMessage: 'Unexpected error submitting this expense. Please try again later.',
        genericDeleteFailureMessage: 'Unexpected error deleting this expense. Please try again later.',
        genericEditFailureMessage: 'Unexpected error editing this expense. Please try again later.',
        genericHoldExpenseFailureMessage: 'Unexpected error holding this expense. Please try again later.',
        genericLumireadFailureMessage: 'Receipt scanning failed. Please enter the details yourself.',
        genericMergeFailureMessage: 'Unexpected error merging these expenses. Please try again later.',
        genericMoveFailureMessage: 'Unexpected error moving this expense. Please try again later.',
        genericRejectExpenseFailureMessage: 'Unexpected error rejecting this expense. Please try again later.',
        genericUnholdExpenseFailureMessage: 'Unexpected error taking this expense off hold. Please try again later.',
        invalidAmount: 'Please enter a valid amount before continuing.',
        invalidCategoryLength: 'The category name is too long. Please shorten it or choose a different category.',
        invalidIntegerAmount: 'Please enter a whole amount before continuing.',
        invalidMerchant: 'Please enter a valid merchant.',
        invalidQuantity: 'Please enter a valid quantity.',
        invalidSubrateLength: 'There must be at least one subrate.',
        invalidTagLength: 'The tag name is too long. Please shorten it or choose a different tag.',
        // Amount is the upper limit, not the value the user typed.
        invalidTaxAmount: ({amount}: {amount: string}) => `The maximum tax amount is ${amount}.`,
        noParticipantSelected: 'Please select a participant.',
        other: 'Unexpected error. Please try again later.',
        quantityGreaterThanZero: 'The quantity must be greater than zero.',
        receiptDeleteFailureError: 'Unexpected error deleting this receipt. Please try again later.',
        receiptFailureMessageShort: 'There was an error uploading your receipt.',
    },
    expense: 'Expense',
    // Exposes withComment as an entry of its own, with no verb in front.
    expenseAmount: (details: Comment) => withComment(details),
    // Both counts default to 0, so a caller can leave out the one it doesn't have. The total
    // number of expenses is not among these arguments; it comes later, through the returned forms.
    expenseCountWithStatus: ({scanningReceipts = 0, pendingReceipts = 0}: {scanningReceipts?: number; pendingReceipts?: number}) => {
        // A count of 0 yields false, which filter(Boolean) drops, so no "0 pending" appears. The
        // order is fixed: scanning comes before pending.
        const statuses = [scanningReceipts > 0 && `${scanningReceipts} scanning`, pendingReceipts > 0 && `${pendingReceipts} pending`].filter(Boolean);
        // 2 scanning and 1 pending give " (2 scanning, 1 pending)". With no status left the string
        // is empty, so the brackets and the space before them vanish together.
        const status = statuses.length ? ` (${statuses.join(', ')})` : '';
        // The status is shared by both forms: with the values above, a count of 4 reads "4
        // expenses (2 scanning, 1 pending)".
        return {one: `1 expense${status}`, other: (count: number) => `${count} expenses${status}`};
    },
    fieldPending: 'Pending...',
    // The count is a number of hours, while in tripLengthText it is a number of days.
    firstDayText: () => ({one: 'First day: 1 hour', other: (count: number) => `First day: ${count} hours`}),
    headsUp: 'Heads up!',
    heldExpense: 'held this expense',
    holdEducationalTitle: 'What does a hold do?',
    holdIsLeftBehind: 'Expenses on hold stay behind when the rest of the report is approved or paid.',
    individual: 'Individual',
    invalidDomainError: 'You have entered an invalid domain. To continue, please enter a valid domain.',
    // Without digits this is just "Business account", so the label still works when they are
    // unknown.
    invoiceBusinessBank: (lastFour: string) => `Business account${endingIn(lastFour)}`,
    invoicePersonalBank: (lastFour: string) => `Personal account${endingIn(lastFour)}`,
    // The && keeps the "#" tied to the ID: "42" gives "#42", while a missing or empty ID is passed
    // on as it is and leaves no lone "#".
    invoiceReportName: ({linkedReportID}: {linkedReportID?: string}) => joinWords('Invoice report', linkedReportID && `#${linkedReportID}`),
    lastDayText: () => ({one: 'Last day: 1 hour', other: (count: number) => `Last day: ${count} hours`}),
    leftReport: {
        // These entries describe one expense, whose description is passed in as expense and placed
        // after the verb.
        held: ({expense}: {expense: string}) => html`left out ${expense}, which is on hold`,
        moved: ({expense}: {expense: string}) => html`moved ${expense} out of this report`,
        // Starts with a space and stands in brackets because it is a suffix, to be added to
        // another message rather than shown alone.
        nowIn: ({reportUrl, reportName}: {reportUrl: string; reportName: string}) => html` (now in <a href="${reportUrl}">${reportName}</a>)`,
        rejected: ({expense}: {expense: string}) => html`rejected ${expense}`,
    },
    managerApproved: ({manager}: {manager: string}) => joinWords(manager, 'approved'),
    // Here the approver comes first in the text; approvedAmount is the form that names nobody.
    managerApprovedAmount: ({manager, amount}: {manager: string; amount: string}) => joinWords(manager, 'approved', amount),
    moveExpenses: () => ({one: 'Move expense', other: 'Move expenses'}),
    moveExpensesError: "These expenses can't be moved to that report. Please choose another one.",
    // The flag only decides whether the word "report" is a link. The workspace name links to the
    // new parent report in both cases.
    movedAction: ({
        shouldHideMovedReportUrl,
        movedReportUrl,
        newParentReportUrl,
        toPolicyName,
    }: {
        shouldHideMovedReportUrl: boolean;
        /**
         * Read only when the link is not hidden.
         */
        movedReportUrl: string;
        newParentReportUrl: string;
        toPolicyName: string;
    }) =>
        shouldHideMovedReportUrl
            ? html`moved this report to the <a href="${newParentReportUrl}">${toPolicyName}</a> workspace`
            : html`moved this <a href="${movedReportUrl}">report</a> to the <a href="${newParentReportUrl}">${toPolicyName}</a> workspace`,
    // The workspace name wins when both are given, and the text then speaks of a chat. The report
    // name is used only if the workspace name is missing or empty, and is put in quotes.
    movedFromPersonalSpace: ({workspaceName, reportName}: {workspaceName?: string; reportName?: string}) =>
        joinWords('moved the expense from your personal space to', workspaceName ? `a chat with ${workspaceName}` : `"${reportName}"`),
    // The quotes and "from" are built only for a non-empty name, so an unnamed report leaves no
    // empty quotes behind.
    movedFromReport: ({reportName}: {reportName: string}) => joinWords('moved an expense', reportName && `from "${reportName}"`),
    movedOutOfTheirSpace: 'moved this expense from their personal space',
    movedToPersonalSpace: 'moved this expense to your personal space',
    // Without a name there would be no text to click, so the link is dropped along with it and the
    // URL goes unused.
    movedTransactionFrom: ({reportUrl, reportName}: {reportUrl: string; reportName?: string}) =>
        reportName ? html`moved this expense from <a href="${reportUrl}">${reportName}</a>` : 'moved this expense',
    movedTransactionTo: ({reportUrl, reportName}: {reportUrl: string; reportName?: string}) =>
        reportName ? html`moved this expense to <a href="${reportUrl}">${reportName}</a>` : 'moved this expense',
    // The URL leads to the personal space the expense came from; unreportedTransaction is the
    // opposite direction.
    movedUnreportedTransaction: ({reportUrl}: {reportUrl: string}) => html`moved this expense from your <a href="${reportUrl}">personal space</a>`,
    name: 'Name',
    newReport: 'New report',
    // Past tense for the history; payElsewhere is the matching button text in the imperative.
    paidElsewhere: (amount: string) => joinWords('marked', amount, 'as paid'),
    payElsewhere: ({formattedAmount}: {formattedAmount?: string} = {}) => joinWords('Mark', formattedAmount, 'as paid'),
    // The policy name is required and the amount optional, so "via" has something after it even
    // when no amount is shown.
    payWithPolicy: ({policyName, formattedAmount}: {policyName: string; formattedAmount?: string}) => joinWords('Pay', formattedAmount, 'via', policyName),
    payerOwes: ({payer}: {payer: string}) => joinWords('To be paid by', payer),
    // The amount is the first argument although the payer comes first in the text. Both are
    // strings, so swapping them still compiles and gives a wrong sentence. The other entries here
    // that take an amount and a payer use the same order.
    payerOwesAmount: (amount: string, payer: string) => joinWords(payer, 'owes', amount),
    payerPaid: ({payer}: {payer: string}) => joinWords(payer, 'paid'),
    payerPaidAmount: (amount: string, payer: string) => joinWords(payer, 'paid', amount),
    // Names no payer; use payerPaidAmount where the person matters.
    payerSettled: (amount: string) => joinWords(amount, 'paid'),
    // The full stop is attached outside joinWords, so it follows the last word without a space.
    payerSettledWithMissingBankAccount: (amount: string) => `${joinWords('paid', amount)}. Add a bank account to receive your payment.`,
    payerSpent: ({payer}: {payer: string}) => joinWords(payer, 'spent'),
    payerSpentAmount: (amount: string, payer: string) => joinWords(payer, 'spent', amount),
    pending: 'Pending',
    pendingMatch: 'Pending match',
    percent: 'Percent',
    publicDomainError: 'You have entered a public domain. To continue, please enter a private domain.',
    qty: 'Qty',
    rates: 'Rates',
    receiptMissingDetails: 'Receipt missing details',
    // The count picks a form but is not printed, so several receipts read the same whatever their
    // number.
    receiptScanning: () => ({one: 'Receipt scanning...', other: 'Receipts scanning...'}),
    receiptScanningFailed: 'Receipt scanning failed. Please enter the details yourself.',
    receiptStatusTitle: 'Scanning...',
    reject: {
        reportActions: {
            markedAsResolved: 'marked the rejection reason as resolved',
            rejectedExpense: 'rejected this expense',
        },
    },
    removeThisExpense: 'Remove this expense',
    // A fragment, not a sentence: the verb is left to the caller. A field "merchant" with the old
    // value "Cafe" gives "the merchant (previously Cafe)".
    removedTheRequest: ({valueName, oldValueToDisplay}: Field & {oldValueToDisplay: string}) => `the ${valueName} (previously ${oldValueToDisplay})`,
    // An empty connection name falls back to a general phrase, so the question still reads as a
    // full sentence. The unapprove warning does the same.
    reopenExportedReportConfirmation: ({connectionName}: {connectionName: string}) =>
        `This report was already exported to ${connectionName || 'your accounting system'}. Changes made now won't show there. Do you want to reopen it anyway?`,
    reopenReport: 'Reopen report',
    routedDueToDEW: ({to}: {to: string}) => `report routed to ${to} due to custom approval workflow`,
    selectUnreportedExpense: 'Select at least one expense to add to the report.',
    // For a distance expense, where setting the distance or rate also sets the amount, so one
    // message reports both. It is the form for a first value; updatedTheDistanceMerchant adds the
    // old ones.
    setTheDistanceMerchant: ({
        translatedChangedField,
        newMerchant,
        newAmountToDisplay,
    }: {
        /**
         * Already in the user's language, since it is inserted unchanged.
         */
        translatedChangedField: string;
        newMerchant: string;
        newAmountToDisplay: string;
    }) => `set the ${translatedChangedField} to ${newMerchant}, which set the amount to ${newAmountToDisplay}`,
    // Also a fragment without a verb, for a field that had no earlier value to mention.
    setTheRequest: ({valueName, newValueToDisplay}: Field & {newValueToDisplay: string}) => `the ${valueName} to ${newValueToDisplay}`,
    // The wording changes with the amount, "as a business" against "with business account", so a
    // ternary picks a whole sentence instead of joinWords dropping a word.
    settleBusiness: ({formattedAmount}: {formattedAmount?: string} = {}) =>
        formattedAmount ? `Pay ${formattedAmount} as a business` : 'Pay with business account',
    // The account is called a "business account" here and a "business bank account" in
    // businessBankAccount; the digits are added in the same way.
    settleInvoiceBusiness: (amount: string, lastFour: string) => `${joinWords('paid', amount, 'with business account')}${endingIn(lastFour)}`,
    settleInvoicePersonal: (amount: string, lastFour: string) => `${joinWords('paid', amount, 'with personal account')}${endingIn(lastFour)}`,
    settlePersonal: ({formattedAmount}: {formattedAmount?: string} = {}) =>
        formattedAmount ? `Pay ${formattedAmount} as an individual` : 'Pay with personal account',
    // The wording stays the same with or without an amount, so joinWords is enough here, unlike in
    // settlePersonal.
    settleWallet: ({formattedAmount}: {formattedAmount?: string} = {}) => joinWords('Pay', formattedAmount, 'with wallet'),
    settledLedgerra: 'Paid',
    split: 'Split',
    splitDone: 'Split',
    splitByDate: 'Split by date',
    // The number of days is not worked out from the two dates. The caller has to pass a count that
    // agrees with them, and the noun is always plural.
    splitDateRange: ({startDate, endDate, count}: {startDate: string; endDate: string; count: number}) => `${startDate} to ${endDate} (${count} days)`,
    splitDates: 'Split dates',
    splitExpenseOfCard: 'No split can be more than what the card has paid.',
    splitExpenseOneMoreSplit: 'Please add at least one more split.',
    splitExpenseZeroAmount: 'Each split needs an amount other than zero.',
    submitsTo: ({name}: {name: string}) => `Submits to ${name}`,
    taxRate: 'Tax rate',
    // Reads like withComment, but hands the two parts to joinWords separately. The && keeps "for"
    // from appearing without a comment.
    threadExpenseReportName: ({formattedAmount, comment}: Comment) => joinWords(formattedAmount, comment && `for ${comment}`),
    // Expects the difference from the original expense, not the new total: splits of $12.00
    // against $10.00 need "$2.00" here.
    totalAmountGreaterThanOriginal: ({amount}: {amount: string}) => `Total amount is ${amount} greater than the original expense.`,
    totalAmountLessThanOriginal: ({amount}: {amount: string}) => `Total amount is ${amount} less than the original expense.`,
    trackDistance: 'Track distance',
    trackedAmount: (details: Comment) => `tracked ${withComment(details)}`,
    // Counts full days only; the first and last day have entries of their own, measured in hours.
    tripLengthText: () => ({one: 'Trip: 1 full day', other: (count: number) => `Trip: ${count} full days`}),
    unapproveWithIntegrationWarning: ({accountingIntegration}: {accountingIntegration: string}) =>
        `This report was already exported to ${accountingIntegration || 'your accounting system'}. Changes made now won't show there. Do you want to unapprove it anyway?`,
    unheldExpense: 'took this expense off hold',
    unholdWhenReady: 'Take them off hold once everything is clear.',
    unreportedTransaction: ({reportUrl}: {reportUrl: string}) => html`moved this expense to your <a href="${reportUrl}">personal space</a>`,
    // Four values in two pairs, new before old. A distance going from 10 to 12 miles at $0.70 a
    // mile reads "changed the distance to 12 miles (previously 10 miles), which updated the amount
    // to $8.40 (previously $7.00)". All of them are strings, so the names are what keeps old and
    // new apart.
    updatedTheDistanceMerchant: ({
        translatedChangedField,
        newMerchant,
        oldMerchant,
        newAmountToDisplay,
        oldAmountToDisplay,
    }: {
        translatedChangedField: string;
        newMerchant: string;
        oldMerchant: string;
        newAmountToDisplay: string;
        oldAmountToDisplay: string;
    }) =>
        `changed the ${translatedChangedField} to ${newMerchant} (previously ${oldMerchant}), which updated the amount to ${newAmountToDisplay} (previously ${oldAmountToDisplay})`,
    // Combines setTheRequest and removedTheRequest: the new value, then the old one in brackets,
    // again with the verb left to the caller.
    updatedTheRequest: ({valueName, newValueToDisplay, oldValueToDisplay}: Field & {newValueToDisplay: string; oldValueToDisplay: string}) =>
        `the ${valueName} to ${newValueToDisplay} (previously ${oldValueToDisplay})`,
    // The payment has begun but cannot finish, so the text names the submitter, or "the submitter"
    // when the name is empty.
    waitingOnBankAccount: ({submitterDisplayName}: {submitterDisplayName: string}) =>
        `started payment, but is waiting for ${submitterDisplayName || 'the submitter'} to add a bank account`,
    waitingOnEnabledWallet: ({submitterDisplayName}: {submitterDisplayName: string}) =>
        `started payment, but is waiting for ${submitterDisplayName || 'the submitter'} to enable their Ledgerra Wallet`,
    whatIsHoldExplain: "Put an expense on hold to ask for more details before it's approved or paid.",
    hold: 'Hold',
    unhold: 'Remove hold',
    // Both forms are short button labels, chosen by the number of selected expenses.
    holdExpense: () => ({one: 'Hold expense', other: 'Hold expenses'}),
    markAsCash: 'Mark as cash',
    markAsResolved: 'Mark as resolved',
    reviewDuplicates: 'Review duplicates',
    viewDetails: 'View details',
    editSplits: 'Edit splits',
    changeWorkspace: 'Change workspace',
    expenseOnHold: 'This expense was put on hold. Please review the comments for next steps.',
    expensesOnHold: 'All expenses were put on hold. Please review the comments for next steps.',
    receiptScanInProgressDescription: 'The receipt is being scanned. Check back later or enter the details now.',
    transactionPendingDescription: 'This card charge is pending. It may take a few days to post.',
    transactionsPendingDescription: 'These card charges are pending. They may take a few days to post.',
    pendingMatchWithCreditCardDescription: 'This receipt is waiting for its card charge. Mark it as cash if there is none.',
};
