import type {CONST} from '@/CONST';
import type {IOUAction, ReportPreviewAction} from '@/libs/model/ReportUtils';
import type {UpdateLists} from '@/libs/records/updateLists';
import type {
    FileObject,
    Maybe,
    OriginalMessageIOU,
    Policy,
    PolicyCategories,
    PolicyTagLists,
    QuickAction,
    Receipt,
    Report,
    ReportAction,
    Transaction,
    TransactionComment,
    ValueOf,
} from '@/types';

/** A picked file that also says what kind of receipt it is. */
export type ReceiptFile = FileObject & Omit<Receipt, 'source'>;

/** What the screen has of the workspace. What it leaves out is looked up. */
export type PolicyParams = {
    policy?: Maybe<Policy>;
    policyTagList?: Maybe<PolicyTagLists>;
    policyCategories?: Maybe<PolicyCategories>;
    policyRecentlyUsedCategories?: Maybe<string[]>;
};

/** Amounts are what was spent, below zero for a refund. The builder gives them the sign of their report. */
export type ExpenseFields = Pick<
    Transaction,
    'amount' | 'billable' | 'category' | 'created' | 'currency' | 'pendingFields' | 'reimbursable' | 'routes' | 'tag' | 'taxAmount' | 'taxCode'
> & {
    merchant?: string;
    receipt?: ReceiptFile;
    /** The description as HTML, the attendees, the waypoints, the link to a split, and so on. */
    comment?: TransactionComment;
};

/** Where an expense goes. */
export type Destination = {
    chat: Report;
    isNewChat: boolean;
    /** The report that takes it, with the totals that it has by then. Without one a report is begun, except in the chat with oneself. */
    report?: Report;
    /** The other side of a debt or an invoice. */
    person?: {accountID: number; login: string};
    policy?: Policy;
};

export type NewExpenseOptions = {
    destination: Destination;
    expense: ExpenseFields;
    policyParams?: PolicyParams;
    transactionID?: string;
    /** Used when a report is begun and they are still free. */
    optimisticIOUReportID?: string;
    optimisticReportPreviewActionID?: string;
    optimisticCreatedReportActionID?: string;
    shouldGenerateTransactionThreadReport?: boolean;
    /** The user doesn't ask for the money but gives it, in this way. */
    paymentType?: OriginalMessageIOU['paymentType'];
    /** A tracked expense that comes here. It keeps its ID, receipt and thread, and a refusal takes it back. */
    moved?: {transaction: Transaction; action: ReportAction};
    /** What the create button offers next. */
    quickAction?: QuickAction['action'];
    /** How to try again when the receipt didn't get through. */
    retry?: {action: ValueOf<typeof CONST.IOU.ACTION_PARAMS>; params: object};
};

/** Named as the commands name them. Those of a report are empty for an expense without one. */
export type NewExpenseIDs = {
    transactionID: string;
    reportActionID: string;
    chatReportID: string;
    iouReportID: string;
    reportPreviewReportActionID: string;
    createdChatReportActionID?: string;
    createdIOUReportActionID?: string;
    transactionThreadReportID?: string;
    createdReportActionIDForThread?: string;
};

export type NewExpense = {
    chatReport: Report;
    /** With the expense in its totals. */
    iouReport: Report | undefined;
    transaction: Transaction;
    iouAction: IOUAction;
    reportPreviewAction: ReportPreviewAction | undefined;
    /** Only of a report that is begun. */
    iouCreatedAction: ReportAction | undefined;
    ids: NewExpenseIDs;
    korundData: UpdateLists;
};
