import type {CONST} from '@/CONST';
import type {Errors, OfflineFeedback, PendingAction, ReceiptError} from './errors';
import type {Participant as ReportParticipant, ReportStatusNum} from './report';
import type {ReportAction} from './reportAction';
import type {Reservation} from './travel';
import type {ValueOf} from './utils';

export type IOURequestType = ValueOf<typeof CONST.IOU.REQUEST_TYPE>;
export type DistanceUnit = typeof CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES | typeof CONST.CUSTOM_UNITS.DISTANCE_UNIT_KILOMETERS;

export type Waypoint = {
    name?: string;
    address?: string;
    city?: string;
    state?: string;
    zipCode?: string;
    country?: string;
    street?: string;
    street2?: string;
    lat?: number;
    lng?: number;
    keyForList?: string;
    pendingAction?: PendingAction;
};

/** "waypoint0", "waypoint1" and so on. The number is the place on the route. */
export type WaypointCollection = Record<string, Waypoint | null>;

export type RecentWaypoint = Waypoint;

export type Geometry = {
    coordinates: [number, number][] | null;
    type?: string;
};

export type Route = {
    /** In metres. */
    distance: number | null;
    geometry: Geometry;
};

/** "route0" is the one in use. */
export type Routes = Record<string, Route>;

export type Attendee = {
    email?: string;
    login?: string;
    displayName?: string;
    accountID?: number;
    avatarUrl?: string;
    text?: string;
    searchText?: string;
    selected?: boolean;
    reportID?: string;
    iouType?: string;
};

/** One line of a per-diem expense. */
export type TransactionSubRate = {
    id: string;
    name: string;
    rate: number;
    quantity: number;
    key?: string;
};

export type TransactionCustomUnit = {
    customUnitID?: string;
    customUnitRateID?: string;
    name?: string;
    /** Distance in `distanceUnit`. */
    quantity?: number | null;
    distanceUnit?: DistanceUnit;
    /** The rate between people without a workspace, as it was when the expense was made. */
    defaultP2PRate?: number | null;
    /** The rate of the workspace, as it was when the sum was made. Its unit is `distanceUnit`, its currency that of the expense. */
    rate?: number | null;
    subRates?: TransactionSubRate[];
    attributes?: {dates?: {start: string; end: string}};
};

/** One of the parts into which an expense is split. */
export type SplitExpense = {
    transactionID: string;
    amount: number;
    description?: string;
    category?: string;
    tags?: string[];
    created: string;
    merchant?: string;
    statusNum?: ReportStatusNum;
    reportID?: string;
    reimbursable?: boolean;
    customUnit?: TransactionCustomUnit;
};

/** One person's share of a bill. */
export type Split = {
    email?: string;
    accountID?: number;
    amount?: number;
    taxAmount?: number;
    isCreator?: boolean;
    chatReportID?: string;
    iouReportID?: string;
    reportActionID?: string;
    transactionID?: string;
    policyID?: string;
    createdChatReportActionID?: string;
    createdIOUReportActionID?: string;
    reportPreviewReportActionID?: string;
    transactionThreadReportID?: string;
    createdReportActionIDForThread?: string;
};

export type SplitShare = {
    amount: number;
    /** Typed by hand, so it is not worked out anew. */
    isModified?: boolean;
};

export type TransactionComment = {
    comment?: string;
    attendees?: Attendee[];
    waypoints?: WaypointCollection;
    customUnit?: TransactionCustomUnit;
    type?: ValueOf<typeof CONST.TRANSACTION.TYPE>;
    /** ID of the action that put the expense on hold. */
    hold?: string;
    source?: string;
    originalTransactionID?: string | null;
    splits?: Split[];
    splitExpenses?: SplitExpense[];
    /** In drafts: the expenses behind the rows as they were when the rows last followed them. */
    splitSources?: SplitExpense[];
    splitExpensesTotal?: number;
    splitsStartDate?: string | null;
    splitsEndDate?: string | null;
    isLoading?: boolean;
    isDemoTransaction?: boolean;
    /** Who answers for the card that paid. */
    liabilityType?: ValueOf<typeof CONST.TRANSACTION.LIABILITY_TYPE>;
    /** Since when the server has been looking for a category. */
    pendingAutoCategorizationTime?: string;
    /** By the name of the violation, the logins that dismissed it and when. */
    dismissedViolations?: Partial<Record<string, Record<string, string | number>>>;
};

export type Receipt = {
    receiptID?: number | string;
    reportID?: string;
    source?: string | null;
    localSource?: string | null;
    filename?: string;
    type?: string;
    path?: string;
    state?: ValueOf<typeof CONST.IOU.RECEIPT_STATE>;
    isTestReceipt?: boolean;
    isTestDriveReceipt?: boolean;
    /** What was booked, on the receipt of a trip. */
    reservationList?: Reservation[];
};

/** Who takes part in an expense that is being made. */
export type TransactionParticipant = Partial<Omit<ReportParticipant, 'role' | 'pendingAction'>> & {
    accountID?: number;
    login?: string;
    displayName?: string;
    text?: string;
    searchText?: string;
    alternateText?: string;
    firstName?: string;
    lastName?: string;
    phoneNumber?: string;
    avatar?: string;
    reportID?: string;
    policyID?: string;
    ownerAccountID?: number;
    iouType?: string;
    selected?: boolean;
    isSelected?: boolean;
    isPolicyExpenseChat?: boolean;
    isOwnPolicyExpenseChat?: boolean;
    isSelfDM?: boolean;
    isSender?: boolean;
    isInvoiceRoom?: boolean;
    isThread?: boolean;
    keyForList?: string;
};

export type TransactionStatus = ValueOf<typeof CONST.TRANSACTION.STATUS>;

/** One expense. */
export type Transaction = Omit<OfflineFeedback, 'errors'> & {
    transactionID: string;
    reportID?: string;
    /** In hundredths. The other way round on expense reports and on expenses without a report. */
    amount: number;
    currency: string;
    merchant: string;
    /** The amount in its report's currency, where that is another one. The server tells it. */
    convertedAmount?: number | null;
    /** "yyyy-MM-dd" */
    created: string;
    comment?: TransactionComment;
    category?: string;
    /** The names of all levels, parted by colons. */
    tag?: string;
    taxAmount?: number;
    taxCode?: string;
    /** The rate of `taxCode` and its name, as they were when the tax was worked out. */
    taxValue?: string;
    taxName?: string;
    /** Texts of the rate, for drafts. */
    taxRate?: {text: string; keyForList: string; searchText: string; tooltipText: string; isDisabled?: boolean; data?: {code: string}};
    billable?: boolean;
    reimbursable?: boolean;
    receipt?: Receipt;
    filename?: string;
    routes?: Routes | null;
    status?: TransactionStatus;
    /** When the card's bank booked the expense: "yyyyMMdd". */
    posted?: string;
    inserted?: string;
    mccGroup?: ValueOf<typeof CONST.MCC_GROUPS>;
    errors?: Errors<string | ReceiptError> | null;

    // What people changed. Each wins over the field without "modified".
    modifiedAmount?: number | string;
    modifiedCreated?: string;
    modifiedCurrency?: string;
    modifiedMerchant?: string;
    modifiedMCCGroup?: ValueOf<typeof CONST.MCC_GROUPS>;
    modifiedAttendees?: Attendee[];
    modifiedWaypoints?: WaypointCollection | null;

    // The card that paid
    bank?: string;
    cardID?: number;
    cardName?: string;
    cardNumber?: string;
    managedCard?: boolean;
    /** The workspace whose card it was, where the company answers for what is paid with it. It is in the books of that workspace or of none. */
    payingPolicyID?: string;
    /** The number under which the card's bank knows the payment. The parts of an expense share it. */
    chargeID?: string;
    /** When the shop has announced the payment. A card's limit goes by that, whatever day the expense is for. */
    announced?: string;
    hasEReceipt?: boolean;
    feedCountry?: string;
    originalAmount?: number;
    originalCurrency?: string;
    shouldShowOriginalAmount?: boolean;

    // An expense that is being made
    /** The same in a copy of the window. */
    draftID?: string;
    iouRequestType?: IOURequestType;
    isFromGlobalCreate?: boolean;
    isFromFloatingActionButton?: boolean;
    participants?: TransactionParticipant[];
    participantsAutoAssigned?: boolean;
    selectedTransactionIDs?: string[];
    /** By account ID. */
    splitShares?: Record<string, SplitShare | null>;
    splitPayerAccountIDs?: number[];
    /** With whom a tracked expense is being shared. */
    accountant?: {accountID?: number; login?: string};
    isLoading?: boolean;
    actionableWhisperReportActionID?: string;
    linkedTrackedExpenseReportAction?: ReportAction;
    linkedTrackedExpenseReportID?: string;
    parentTransactionID?: string;
    isOptimisticReceipt?: boolean;
    reportName?: string;
    /** Kind of expense, told by the server in search results only. */
    transactionType?: ValueOf<typeof CONST.SEARCH.TRANSACTION_TYPE>;
};

/** An edit of an expense. Amounts are as they are shown, and a field counts as changed when its key is there. */
export type TransactionChanges = Partial<
    Pick<
        Transaction,
        'amount' | 'billable' | 'category' | 'created' | 'currency' | 'merchant' | 'receipt' | 'reimbursable' | 'routes' | 'tag' | 'taxAmount' | 'taxCode'
    >
> & {
    /** The description. */
    comment?: string;
    attendees?: Attendee[];
    waypoints?: WaypointCollection;
    customUnitRateID?: string;
    /** In the expense's own unit. */
    distance?: number;
};

export type ViolationName = ValueOf<typeof CONST.VIOLATIONS>;

export type TransactionViolationData = {
    rejectedBy?: string;
    rejectReason?: string;
    formattedLimit?: string;
    surcharge?: number;
    invoiceMarkup?: number;
    maxAge?: number;
    tagName?: string;
    category?: string;
    brokenBankConnection?: boolean;
    isAdmin?: boolean;
    email?: string;
    isTransactionOlderThan7Days?: boolean;
    member?: string;
    taxName?: string;
    tagListIndex?: number;
    tagListName?: string;
    errorIndexes?: number[];
    pendingPattern?: boolean | string;
    type?: ValueOf<typeof CONST.MODIFIED_AMOUNT_VIOLATION_DATA>;
    displayPercentVariance?: number;
    duplicates?: string[];
    rterType?: ValueOf<typeof CONST.RTER_VIOLATION_TYPES>;
    tooltip?: string;
    message?: string;
    field?: string;
    prohibitedExpenseRule?: string | string[];
    comment?: string;
    cardID?: number;
};

export type TransactionViolation = {
    name: ViolationName;
    type: ValueOf<typeof CONST.VIOLATION_TYPES>;
    data?: TransactionViolationData;
    showInReview?: boolean;
};

export type TransactionViolations = TransactionViolation[];

/** The fields that two expenses can give to the one that stays. */
export type MergeTransaction = Partial<
    Pick<
        Transaction,
        | 'amount'
        | 'billable'
        | 'category'
        | 'created'
        | 'currency'
        | 'iouRequestType'
        | 'merchant'
        | 'receipt'
        | 'reimbursable'
        | 'reportID'
        | 'reportName'
        | 'routes'
        | 'tag'
    >
> & {
    targetTransactionID: string;
    sourceTransactionID?: string;
    eligibleTransactions?: Transaction[];
    /** By field, the ID of the expense whose value was chosen. */
    selectedTransactionByField?: Record<string, string>;
    description?: string;
    attendees?: Attendee[];
    customUnit?: TransactionCustomUnit;
    waypoints?: WaypointCollection | null;
    originalTransactionID?: string;
};

/** What is kept of expenses that look like one and the same. */
export type ReviewDuplicates = {
    transactionID?: string;
    /** On what the expenses agreed when the review began, so that nobody was asked about it. */
    agreed?: Omit<ReviewDuplicates, 'agreed'>;
    reportID?: string;
    duplicates?: string[];
    merchant?: string;
    category?: string;
    tag?: string;
    description?: string;
    comment?: TransactionComment;
    taxCode?: string;
    billable?: boolean;
    reimbursable?: boolean;
};
