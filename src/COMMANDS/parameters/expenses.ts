import type {Attendee, DistanceUnit, FileObject} from '@/types';
import type {READ_COMMANDS} from '../read';
import type {SIDE_EFFECT_REQUEST_COMMANDS} from '../sideEffect';
import type {WRITE_COMMANDS} from '../write';
import type {CommaList, JsonText, Read, Write} from './shared';

/** What everybody enters about an expense. Amounts are in hundredths. */
type Expense = {
    amount: number;
    currency: string;
    comment?: string;
    created: string;
    merchant?: string;
    category?: string;
    tag?: string;
    taxCode?: string;
    taxAmount?: number;
    /** The percentage by which the tax was worked out. The workspace may have changed it by the time that this arrives. */
    taxValue?: string;
    billable?: boolean;
    reimbursable?: boolean;
    /** Attendee[] */
    attendees?: JsonText;
};

/** IDs of what the device has made for an expense before the server knows of it. */
type ExpenseIDs = {
    transactionID: string;
    reportActionID: string;
    chatReportID?: string;
    iouReportID?: string;
    createdChatReportActionID?: string;
    createdIOUReportActionID?: string;
    reportPreviewReportActionID?: string;
    transactionThreadReportID?: string;
    createdReportActionIDForThread?: string;
};

/** A workspace that comes into being with its first expense or payment. */
type NewWorkspace = {
    policyID?: string;
    policyName?: string;
    ownerEmail?: string;
    adminsChatReportID?: string;
    adminsCreatedReportActionID?: string;
    expenseChatReportID?: string;
    expenseCreatedReportActionID?: string;
    customUnitID?: string;
    customUnitRateID?: string;
};

/** A tracked expense that goes to a workspace, with what was confirmed on the way. */
type MoveToWorkspace = Expense &
    NewWorkspace & {
        transactionID: string;
        distance?: number;
        actionableWhisperReportActionID?: string;
        moneyRequestReportID: string;
        moneyRequestCreatedReportActionID?: string;
        moneyRequestPreviewReportActionID: string;
        modifiedExpenseReportActionID: string;
        reportPreviewReportActionID: string;
        transactionThreadReportID?: string;
        createdReportActionIDForThread?: string;
    };

/** A move into a workspace that may be made for it. */
type MoveToNewWorkspace = MoveToWorkspace & {
    policyCurrency?: string;
    description?: string;
    policyExpenseChatReportID?: string;
    policyExpenseCreatedReportActionID?: string;
    engagementChoice?: string;
    guidedSetupData?: JsonText;
};

type CreationParameters = {
    [WRITE_COMMANDS.REQUEST_MONEY]: Expense &
        ExpenseIDs & {
            debtorEmail?: string;
            debtorAccountID?: number;
            receipt?: FileObject;
            receiptState?: string;
            /** {lat, long} */
            receiptGpsPoints?: JsonText;
            isTestDrive?: boolean;
            testDriveCommentReportActionID?: string;
            /** HTML */
            testDriveComment?: string;
        };
    [WRITE_COMMANDS.TRACK_EXPENSE]: Expense &
        ExpenseIDs & {
            policyID?: string;
            receipt?: FileObject;
            receiptState?: string;
            receiptGpsPoints?: JsonText;
            actionableWhisperReportActionID?: string;
            /** WaypointCollection */
            waypoints?: JsonText;
            customUnitRateID?: string;
            distance?: number;
            distanceUnit?: DistanceUnit;
        };
    [WRITE_COMMANDS.CREATE_DISTANCE_REQUEST]: Expense &
        ExpenseIDs & {
            /** WaypointCollection */
            waypoints?: JsonText;
            customUnitRateID?: string;
            distance?: number;
            distanceUnit?: DistanceUnit;
            payerEmail?: string;
            /** Split[], when the way was shared */
            splits?: JsonText;
            chatType?: string;
            receipt?: FileObject;
        };
    [WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST]: Omit<Expense, 'amount' | 'comment' | 'merchant' | 'taxAmount' | 'taxCode'> &
        ExpenseIDs & {
            policyID: string;
            customUnitID: string;
            customUnitRateID: string;
            /** {id, name} */
            customUnitRate: JsonText;
            /** TransactionSubRate[] */
            subRates: JsonText;
            startDateTime: string;
            endDateTime: string;
            description: string;
        };
    [WRITE_COMMANDS.COMPLETE_SPLIT_BILL]: Omit<Expense, 'attendees'> & {transactionID: string /** Split[] */; splits: JsonText};
    [WRITE_COMMANDS.START_SPLIT_BILL]: {
        chatReportID: string;
        reportActionID: string;
        transactionID: string;
        /** Split[] */
        splits: JsonText;
        receipt: FileObject;
        created: string;
        comment: string;
        category?: string;
        tag?: string;
        currency: string;
        createdReportActionID?: string;
        billable?: boolean;
        reimbursable?: boolean;
        chatType?: string;
        taxCode?: string;
        taxAmount?: number;
    };
    [WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST]: {
        attendees?: Attendee[];
        amount: number;
        distance?: number;
        currency: string;
        comment: string;
        created: string;
        merchant?: string;
        payerAccountID: number;
        payerEmail: string;
        chatReportID: string;
        transactionID: string;
        actionableWhisperReportActionID?: string;
        createdChatReportActionID?: string;
        moneyRequestReportID: string;
        moneyRequestCreatedReportActionID?: string;
        moneyRequestPreviewReportActionID: string;
        transactionThreadReportID?: string;
        createdReportActionIDForThread?: string;
        modifiedExpenseReportActionID: string;
        reportPreviewReportActionID: string;
    };
    [WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY]: MoveToWorkspace;
    [WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE]: MoveToNewWorkspace;
    [WRITE_COMMANDS.SHARE_TRACKED_EXPENSE]: MoveToNewWorkspace & {accountantEmail: string};
    [WRITE_COMMANDS.SEND_INVOICE]: Omit<Expense, 'created'> & {
        date: string;
        senderWorkspaceID?: string;
        accountID: number;
        invoiceRoomReportID?: string;
        createdChatReportActionID?: string;
        invoiceReportID: string;
        reportPreviewReportActionID: string;
        transactionID: string;
        transactionThreadReportID: string;
        createdIOUReportActionID?: string;
        createdReportActionIDForThread?: string;
        reportActionID: string;
        description?: string;
        companyName?: string;
        companyWebsite?: string;
        receipt?: FileObject;
        /** One of these two tells who gets the invoice. */
        receiverEmail?: string;
        receiverInvoiceRoomID?: string;
    };
} & Record<
    Write<'SPLIT_BILL' | 'SPLIT_BILL_AND_OPEN_REPORT'>,
    {
        reportID: string;
        amount: number;
        /** Split[] */
        splits: JsonText;
        currency: string;
        /** HTML */
        comment: string;
        description: string;
        category: string;
        merchant: string;
        created: string;
        tag: string;
        billable: boolean;
        reimbursable: boolean;
        transactionID: string;
        reportActionID: string;
        createdReportActionID?: string;
        policyID?: string;
        chatType?: string;
        taxCode: string;
        taxAmount: number;
    }
> &
    Record<
        Write<'SEND_MONEY_ELSEWHERE' | 'SEND_MONEY_WITH_WALLET'>,
        {
            chatReportID: string;
            iouReportID: string;
            reportActionID: string;
            paymentMethodType: string;
            transactionID: string;
            /** {total, currency, comment, created, merchant, recipientEmail} of the report that the device has made */
            newIOUReportDetails?: JsonText;
            receipt?: FileObject;
            /** Of a new chat. */
            createdReportActionID?: string;
            createdIOUReportActionID?: string;
            reportPreviewReportActionID: string;
            transactionThreadReportID?: string;
            createdReportActionIDForThread?: string;
        }
    >;

/** One field of an expense that was made before. */
type Edit<Changes> = Changes & {
    transactionID: string;
    reportID?: string;
    transactionThreadReportID?: string;
    createdReportActionIDForThread?: string;
    reportActionID?: string;
};

/** For an expense whose thread nobody has opened yet. */
type NewThread = {transactionThreadReportID?: string; createdReportActionIDForThread?: string};

type EditedTax = Pick<Expense, 'taxAmount' | 'taxCode' | 'taxValue'>;

type EditParameters = {
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY]: Edit<{amount?: number; currency?: string} & EditedTax>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_ATTENDEES]: Edit<{/** Attendee[] */ attendees: JsonText}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_BILLABLE]: Edit<{billable: boolean}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_CATEGORY]: Edit<{category: string; taxAmount?: number; taxCode?: string}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DATE]: Edit<{created: string}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DESCRIPTION]: Edit<{comment: string /** The same HTML */; description: string}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE]: Edit<{/** WaypointCollection */ waypoints?: JsonText /** Routes */; routes?: JsonText; distance?: number}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE]: Edit<{customUnitRateID: string}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_MERCHANT]: Edit<{merchant: string}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_REIMBURSABLE]: Edit<{reimbursable: boolean}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAG]: Edit<{tag: string}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_AMOUNT]: Edit<{taxAmount: number}>;
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_RATE]: Edit<{taxCode: string} & EditedTax>;

    [WRITE_COMMANDS.REPLACE_RECEIPT]: {transactionID: string; receipt: FileObject};
    [WRITE_COMMANDS.DETACH_RECEIPT]: {transactionID: string; reportActionID: string};
    [WRITE_COMMANDS.DELETE_MONEY_REQUEST]: {
        transactionID: string;
        reportActionID?: string;
        /** The device has let the report go with its last expense. */
        shouldDeleteReport?: boolean;
    };
    [WRITE_COMMANDS.RECHECK_RECORDS]: {placeList: string[]};
    [WRITE_COMMANDS.DISMISS_DUPLICATES]: {transactionIDList: string[]; reportActionIDList: string[]};
    [WRITE_COMMANDS.SPLIT_TRANSACTION]: {
        /** The expense that is parted. */
        transactionID: string;
        /** What it came to when the parts were made. The server splits no other. */
        amount?: number;
        currency?: string;
        /** SplitExpense[], each with the IDs made for it */
        splits: JsonText;
        /** Takes the new parts. */
        reportID?: string;
        removedTransactionIDList: string[];
    };
    [WRITE_COMMANDS.MERGE_TRANSACTION]: Partial<Expense> & {
        transactionID: string;
        /** Expenses that go. */
        transactionIDList: string[];
        /** The one of them whose receipt is kept, and the one whose way is. */
        receiptTransactionID?: string;
        routeTransactionID?: string;
        reportID?: string;
        /** Of the expense on that report, when it is another. */
        reportActionID?: string;
    };
    [WRITE_COMMANDS.MARK_AS_CASH]: {transactionID: string; reportActionID: string};
    [WRITE_COMMANDS.MARK_TRANSACTION_VIOLATION_AS_RESOLVED]: {transactionID: string; markedAsResolvedReportActionID: string};
    [WRITE_COMMANDS.HOLD_MONEY_REQUEST]: NewThread & {transactionID: string; comment: string; reportActionID: string; commentReportActionID: string};
    [WRITE_COMMANDS.UNHOLD_MONEY_REQUEST]: {transactionID: string; reportActionID: string};
    [WRITE_COMMANDS.REJECT_MONEY_REQUEST]: NewThread & {
        transactionID: string;
        reportID: string;
        comment: string;
        /** The open report that takes it. Without one its own report goes back. */
        rejectedToReportID?: string;
        createdIOUReportActionID?: string;
        movedReportActionID?: string;
        reportPreviewReportActionID?: string;
        rejectedActionReportActionID: string;
        rejectedCommentReportActionID: string;
    };
    [WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT]: {
        transactionList: CommaList;
        reportID: string;
        /** {transactionID: {reportActionID, ...}} */
        transactionIDToReportActionAndThreadData: JsonText;
    };
    [READ_COMMANDS.OPEN_UNREPORTED_EXPENSES_PAGE]: {offset: number};
    [READ_COMMANDS.GET_TRANSACTIONS_FOR_MERGING]: {transactionID: string};
} & Record<
    Write<'MERGE_DUPLICATES' | 'RESOLVE_DUPLICATES'>,
    Partial<Expense> & {transactionID: string; transactionIDList: string[]; reportActionID?: string; reportActionIDList?: string[]; receiptID?: number | string}
> &
    /** WaypointCollection */
    Record<Read<'GET_ROUTE' | 'GET_ROUTE_FOR_BACKUP' | 'GET_ROUTE_FOR_DRAFT'>, {transactionID: string; waypoints: JsonText}>;

type ReportParameters = {
    [WRITE_COMMANDS.CREATE_APP_REPORT]: {
        reportName: string;
        type: string;
        policyID?: string;
        reportID: string;
        reportActionID: string;
        reportPreviewReportActionID: string;
        shouldDismissEmptyReportsConfirmation?: boolean;
    };
    [WRITE_COMMANDS.DELETE_APP_REPORT]: {reportID: string};
    [WRITE_COMMANDS.SET_REPORT_NAME]: {reportID: string /** JSON of the name or the name itself */; reportName: string};
    [WRITE_COMMANDS.SET_REPORT_FIELD]: {reportID: string; fieldID: string; value: string; reportActionID: string};
    [WRITE_COMMANDS.DELETE_REPORT_FIELD]: {reportID: string; fieldID: string};
    [WRITE_COMMANDS.SUBMIT_REPORT]: {reportID: string; managerAccountID?: number; reportActionID: string};
    [WRITE_COMMANDS.APPROVE_MONEY_REQUEST]: {
        reportID: string;
        approvedReportActionID: string;
        // What the approver has seen: the total, and what of it is paid back
        amount?: number;
        amountDue?: number;
        full?: boolean;
        // Where the expenses on hold go when only the others are approved
        optimisticHoldReportID?: string;
        optimisticHoldActionID?: string;
        optimisticHoldCreatedActionID?: string;
        optimisticHoldReportExpenseActionIDs?: JsonText;
    };
    [WRITE_COMMANDS.ADD_REPORT_APPROVER]: {reportID: string; reportActionID: string; newApproverEmail: string};
    [WRITE_COMMANDS.PAY_INVOICE]: NewWorkspace & {
        reportID: string;
        reportActionID: string;
        paymentMethodType: string;
        payAsBusiness: boolean;
        amount?: number;
        bankAccountID?: number;
        fundID?: number;
    };
    [WRITE_COMMANDS.CANCEL_PAYMENT]: {iouReportID: string; chatReportID: string; managerAccountID: number; reportActionID: string};
    [WRITE_COMMANDS.CHANGE_REPORT_POLICY]: ChangeReportPolicy;
    [WRITE_COMMANDS.CHANGE_REPORT_POLICY_AND_INVITE_SUBMITTER]: ChangeReportPolicy & {
        policyExpenseChatReportID: string;
        policyExpenseCreatedReportActionID: string;
    };
    [WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY]: {
        iouReportID: string;
        policyID: string;
        changePolicyReportActionID: string;
        dmMovedReportActionID: string;
        reportPreviewReportActionID?: string;
        /** What the mover has seen as owed. */
        amountDue?: number;
        optimisticReportID?: string;
    };
    [WRITE_COMMANDS.MOVE_IOU_REPORT_TO_POLICY_AND_INVITE_SUBMITTER]: {
        iouReportID: string;
        policyID: string;
        policyExpenseChatReportID: string;
        policyExpenseCreatedReportActionID: string;
        changePolicyReportActionID: string;
        dmMovedReportActionID: string;
        reportPreviewReportActionID?: string;
        /** What the mover has seen as owed. */
        amountDue?: number;
    };
    [WRITE_COMMANDS.EXPORT_REPORT_TO_PDF]: {reportID: string};
    [WRITE_COMMANDS.EXPORT_REPORT_TO_CSV]: {reportID: string; transactionIDList: CommaList};
    [WRITE_COMMANDS.REPORT_EXPORT]: {
        reportIDList: string;
        connectionName: string;
        type: 'MANUAL';
        /** {reportID: reportActionID} */
        optimisticReportActions: JsonText;
        /** The person knows that it is in the books already. Without this, a report that somebody else has just exported is refused. */
        isAgain?: boolean;
    };
    /** [{reportID, label, optimisticReportActionID}] */
    [WRITE_COMMANDS.MARK_AS_EXPORTED]: {markedManually: boolean; data: JsonText};
} & Record<
    Write<'PAY_MONEY_REQUEST' | 'PAY_MONEY_REQUEST_WITH_WALLET'>,
    {
        iouReportID: string;
        chatReportID: string;
        reportActionID: string;
        paymentMethodType: string;
        full: boolean;
        amount?: number;
        bankAccountID?: number;
        policyID?: string;
        optimisticHoldReportID?: string;
        optimisticHoldActionID?: string;
        optimisticHoldCreatedActionID?: string;
        optimisticHoldReportExpenseActionIDs?: JsonText;
    }
> &
    Record<Write<'ASSIGN_REPORT_TO_ME' | 'REOPEN_REPORT' | 'RETRACT_REPORT' | 'UNAPPROVE_EXPENSE_REPORT'>, {reportID: string; reportActionID: string}>;

type ChangeReportPolicy = {
    reportID: string;
    policyID: string;
    reportPreviewReportActionID: string;
    changePolicyReportActionID: string;
};

type SearchParameters = {
    /** The query as a record, with `offset`, `searchKey` and `shouldCalculateTotals`. */
    [READ_COMMANDS.SEARCH]: {hash: number; jsonQuery: JsonText};
    [WRITE_COMMANDS.SAVE_SEARCH]: {/** SearchQueryJSON */ jsonQuery: JsonText; newName: string};
    [WRITE_COMMANDS.DELETE_SAVED_SEARCH]: {hash: number};
    [WRITE_COMMANDS.APPROVE_MONEY_REQUEST_ON_SEARCH]: {
        hash: number;
        reportIDList: string[];
        /** By report, what the results show: nobody approves what they have not seen. */
        amounts: JsonText;
        /** What of that is paid back */
        amountsDue: JsonText;
    };
    [SIDE_EFFECT_REQUEST_COMMANDS.PAY_MONEY_REQUEST_ON_SEARCH]: {hash: number; paymentData: JsonText};
    [WRITE_COMMANDS.HOLD_MONEY_REQUEST_ON_SEARCH]: {hash: number; transactionIDList: string[]; comment: string};
    [WRITE_COMMANDS.DELETE_MONEY_REQUEST_ON_SEARCH]: {hash: number; transactionIDList: string[]};
    [WRITE_COMMANDS.REJECT_MONEY_REQUEST_IN_BULK]: {
        reportID: string;
        comment: string;
        /** {transactionID: {rejectedActionReportActionID, rejectedCommentReportActionID}} */
        transactionIDToRejectReportAction: JsonText;
    };
    [WRITE_COMMANDS.EXPORT_SEARCH_ITEMS_TO_CSV]: {query: string; jsonQuery: JsonText; reportIDList: CommaList; transactionIDList: CommaList};
    [WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_WITH_TEMPLATE]: {
        templateName: string;
        templateType: string;
        jsonQuery: JsonText;
        reportIDList: string[];
        transactionIDList: string[];
        policyID?: string;
    };
};

export type ExpenseParameters = CreationParameters & EditParameters & ReportParameters & SearchParameters;
