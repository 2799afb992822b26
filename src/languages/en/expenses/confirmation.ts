/*
 * Supplies the English texts of the page that confirms a new expense, including its receipts,
 * shares, report and company details. Fixed labels are plain strings, and texts with a value in
 * them are functions. Button texts pass a possibly missing amount to joinWords, so one entry
 * serves with and without an amount.
 */
import {joinWords} from '../../words';

/**
 * Display text, already formatted with its currency. It is optional because a button can be shown
 * before an amount is known.
 */
type Amount = {amount?: string};

/** The last page of a new expense, and the steps that only it leads to. */
export const confirmation = {
    title: 'Confirm details',
    categorizeTitle: 'Categorize expense',
    shareTitle: 'Share expense',
    submitTitle: 'Submit expense',
    // Both numbers are printed as given, so place has to count from 1 for the first receipt to
    // read "1 of 3".
    position: ({place, total}: {place: number; total: number}) => `${place} of ${total}`,
    previousReceipt: 'Previous receipt',
    nextReceipt: 'Next receipt',
    chooseReceiver: 'Choose who it goes to',

    // The noun stays whether or not there is an amount, unlike in submit, where the amount takes
    // its place.
    create: ({amount}: Amount) => joinWords('Create', amount, 'expense'),
    // The noun is fixed in the plural, so this suits totals of two or more; create covers a single
    // expense.
    createSeveral: ({total}: {total: number}) => `Create ${total} expenses`,
    // The ?? falls back to "expense" for a missing amount only; an empty string is passed on as it
    // is.
    submit: ({amount}: Amount) => joinWords('Submit', amount ?? 'expense'),
    categorize: ({amount}: Amount) => joinWords('Categorize', amount ?? 'expense'),
    share: ({amount}: Amount) => joinWords('Share', amount ?? 'expense'),
    split: ({amount}: Amount) => joinWords('Split', amount ?? 'expense'),
    splitSeveral: ({total}: {total: number}) => `Split ${total} expenses`,
    sendInvoice: ({amount}: Amount) => joinWords('Send', amount, 'invoice'),
    removeExpenseTitle: 'Remove expense',
    removeExpensePrompt: 'Do you want to remove this receipt? The others stay.',

    shares: 'Shares',
    shareOf: ({name}: {name: string}) => `Share of ${name}`,
    // Takes the difference, not the sum of the shares, and without a sign, since "more" already
    // gives the direction.
    sharesOver: ({amount}: Amount) => `The shares add up to ${amount} more than the total.`,
    sharesUnder: ({amount}: Amount) => `The shares add up to ${amount} less than the total.`,
    workspaceShare: 'The workspace owes you half of the total.',

    addReceipt: 'Add receipt',
    lostReceipt: 'The receipt file is no longer on this device. Please add it again.',
    // Returns both plural forms without choosing one; only the second needs the count.
    lostReceipts: () => ({
        one: 'One receipt file is no longer on this device and was left out.',
        other: (count: number) => `${count} receipt files are no longer on this device and were left out.`,
    }),
    unreadablePDF: "This PDF can't be shown. It may be damaged or have a password.",
    flaggedWithout: 'The expense will be flagged until it has one.',
    taxAmount: 'Tax amount',
    destination: 'Destination',
    time: 'Time',
    perPerson: ({amount}: Amount) => `${amount} per person`,

    report: 'Report',
    createReport: 'Create report',
    removeFromReport: 'Remove from report',
    removeFromReportHint: 'Keep it in your personal space',
    noReports: 'There is no open report to choose.',

    companyInfo: 'Company info',
    companyInfoDescription: 'Your customers see these details on this invoice and on every later one.',

    attendeeRequired: 'Please choose at least one attendee.',

    workspaceTitle: 'Confirm workspace',
    workspaceDescription: 'A workspace keeps receipts, categories, rates and reports together.',
    workspaceName: 'Workspace name',
    workspaceCurrency: 'Default currency',
    upgrade: 'Upgrade',
    reportsUnlocked: "You've successfully upgraded to the Tavrin plan. Now you can put your expenses on reports!",
};
