import {amount, anyText, currency, day, file, flag, html, id, listOf, number, optional, type ParametersOf, percentage, record} from '../parameters';

const attendee = record({
    email: optional(anyText),
    login: optional(anyText),
    displayName: optional(anyText),
    avatarUrl: optional(anyText),
    accountID: optional(number),
});

export const attendeeList = listOf(attendee);

/** What everybody enters about an expense. */
export const enteredFields = {
    amount,
    currency,
    created: day,
    merchant: optional(anyText),
    comment: optional(html),
    category: optional(anyText),
    tag: optional(anyText),
    taxCode: optional(anyText),
    taxAmount: optional(amount),
    taxValue: optional(percentage),
    billable: optional(flag),
    reimbursable: optional(flag),
    attendees: optional(attendeeList),
    receipt: optional(file),
};

/** IDs that the app has given an expense which it has shown already. */
export const expenseIDs = {
    transactionID: id,
    reportActionID: id,
    chatReportID: optional(id),
    iouReportID: optional(id),
    createdChatReportActionID: optional(id),
    createdIOUReportActionID: optional(id),
    reportPreviewReportActionID: optional(id),
    transactionThreadReportID: optional(id),
    createdReportActionIDForThread: optional(id),
};

type EnteredFields = ParametersOf<typeof enteredFields>;
export type EnteredExpense = Partial<EnteredFields> & Pick<EnteredFields, 'amount' | 'created' | 'currency'> & {transactionID: string; receiptState?: string};
export type SentIDs = Partial<ParametersOf<typeof expenseIDs>>;
