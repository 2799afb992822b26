import type {CONST} from '@/CONST';
import type {Connections} from './connections';
import type {Errors, OfflineFeedback, PendingAction} from './errors';
import type {DistanceUnit} from './transaction';
import type {ValueOf} from './utils';

export type PolicyType = ValueOf<typeof CONST.POLICY.TYPE>;
export type PolicyRole = ValueOf<typeof CONST.POLICY.ROLE>;
export type ApprovalMode = ValueOf<typeof CONST.POLICY.APPROVAL_MODE>;
export type AutoReportingFrequency = ValueOf<typeof CONST.POLICY.AUTO_REPORTING_FREQUENCIES>;
export type ReimbursementChoice = ValueOf<typeof CONST.POLICY.REIMBURSEMENT_CHOICES>;

/** A member of a workspace. */
export type PolicyEmployee = OfflineFeedback & {
    email?: string;
    role?: PolicyRole;
    /** Login of the member's first approver. */
    submitsTo?: string;
    /** Login to which this member, as an approver, passes reports on. */
    forwardsTo?: string;
    /** Above this amount, in hundredths, reports go to `overLimitForwardsTo` instead. */
    approvalLimit?: number | null;
    overLimitForwardsTo?: string;
    /** The workspace's own fields about a member. */
    employeeUserID?: string;
    employeePayrollID?: string;
    /** The other address of theirs by which they were invited. */
    invitedSecondaryLogin?: string;
};

/** By login. */
export type PolicyEmployeeList = Record<string, PolicyEmployee>;

/** One destination's amount for a part of the day. */
export type SubRate = {
    id: string;
    name: string;
    /** In hundredths of `POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET`, like the rate's own. */
    rate: number;
};

export type CustomUnitRate = OfflineFeedback & {
    customUnitRateID: string;
    name?: string;
    /** Amount for one unit, times `POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET`. */
    rate?: number;
    currency?: string;
    enabled?: boolean;
    index?: number;
    attributes?: {
        taxRateExternalID?: string;
        taxClaimablePercentage?: number;
    };
    subRates?: SubRate[];
};

/** A way to count expenses by something else than money: distances, or days in a place. */
export type CustomUnit = OfflineFeedback & {
    customUnitID: string;
    name: string;
    enabled?: boolean;
    defaultCategory?: string;
    attributes?: {
        unit?: DistanceUnit;
        taxEnabled?: boolean;
    };
    /** By rate ID. */
    rates: Record<string, CustomUnitRate>;
};

export type TaxRate = OfflineFeedback<'code' | 'isDisabled' | 'name' | 'value'> & {
    name: string;
    /** With the percent sign. */
    value: string;
    code?: string;
    modifiedName?: string;
    isDisabled?: boolean;
    previousTaxCode?: string;
};

export type TaxRates = Record<string, TaxRate>;

export type PolicyTaxRates = OfflineFeedback & {
    name: string;
    defaultExternalID: string;
    defaultValue?: string;
    foreignTaxDefault: string;
    /** By tax code. */
    taxes: TaxRates;
};

export type PolicyReportField = OfflineFeedback & {
    fieldID: string;
    name: string;
    type: ValueOf<typeof CONST.REPORT_FIELD_TYPES>;
    target?: string;
    defaultValue?: string;
    /** On a report. */
    value?: string | null;
    values?: string[];
    /** One for each of `values`. */
    disabledOptions?: boolean[];
    orderWeight?: number;
    deletable?: boolean;
    keys?: string[];
    externalIDs?: string[];
    externalID?: string | null;
    isTax?: boolean;
    origin?: string | null;
    defaultExternalID?: string | null;
};

export type RuleCondition = {
    condition: ValueOf<typeof CONST.POLICY.RULE_CONDITIONS>;
    field: string;
    value: string;
};

export type ApprovalRule = {
    id?: string;
    approver: string;
    applyWhen: RuleCondition[];
};

export type ExpenseRule = {
    id?: string;
    applyWhen: RuleCondition[];
    tax?: {field_id_TAX: {externalID: string}};
};

export type MccGroup = OfflineFeedback & {
    category: string;
    groupID: string;
};

export type CompanyAddress = {
    addressStreet: string;
    city: string;
    state: string;
    zipCode: string;
    country: string;
};

export type UberReceiptPartner = OfflineFeedback & {
    enabled?: boolean;
    organizationName?: string;
    centralBillingAccountEmail?: string;
    connectFormData?: {formSettings?: Record<string, unknown>; serverToken?: string};
    error?: string;
    autoInvite?: boolean;
    autoRemove?: boolean;
    /** By login. */
    employees?: Record<
        string,
        {
            status?: ValueOf<typeof CONST.POLICY.RECEIPT_PARTNERS.UBER_EMPLOYEE_STATUS>;
            pendingAction?: PendingAction | null;
            errors?: Errors | null;
        }
    >;
};

export type PolicyDetailsForNonMembers = {
    isLoading?: boolean;
    /** By workspace ID. */
    details?: Record<string, {name: string; ownerAccountID: number; ownerEmail: string; type: string; avatar?: string; requiresApproval?: boolean}>;
};

/** A workspace. */
export type Policy = OfflineFeedback & {
    id: string;
    name: string;
    type: PolicyType;
    /** Of the current user. */
    role: PolicyRole;
    owner: string;
    ownerAccountID?: number;
    outputCurrency: string;
    description?: string;
    avatarURL?: string | null;
    originalFileName?: string;
    address?: CompanyAddress;
    created?: string;
    lastModified?: string;
    workspaceAccountID?: number;
    employeeList?: PolicyEmployeeList;
    makeMeAdmin?: boolean;
    isJoinRequestPending?: boolean;
    isFromFullPolicy?: boolean;
    policyDetailsForNonMembers?: PolicyDetailsForNonMembers;

    // Rooms
    isPolicyExpenseChatEnabled?: boolean;
    chatReportIDAdmins?: string | null;
    /** The login of the member who looks after the connections. */
    technicalContact?: string;
    chatReportIDAnnounce?: string | null;
    announceRoomReportID?: string | null;

    // Features that can be switched on
    areCategoriesEnabled?: boolean;
    areCompanyCardsEnabled?: boolean;
    areConnectionsEnabled?: boolean;
    areDistanceRatesEnabled?: boolean;
    areInvoicesEnabled?: boolean;
    areLedgerraCardsEnabled?: boolean;
    arePerDiemRatesEnabled?: boolean;
    areReportFieldsEnabled?: boolean;
    areRulesEnabled?: boolean;
    areTagsEnabled?: boolean;
    areWorkflowsEnabled?: boolean;
    isTravelEnabled?: boolean;
    tax?: {trackingEnabled: boolean};
    receiptPartners?: OfflineFeedback & {enabled?: boolean; uber?: UberReceiptPartner};

    // How expenses are made
    customUnits?: Record<string, CustomUnit>;
    taxRates?: PolicyTaxRates;
    /** Report fields by field key. */
    fieldList?: Record<string, PolicyReportField>;
    requiresCategory?: boolean;
    requiresTag?: boolean;
    hasMultipleTagLists?: boolean;
    defaultBillable?: boolean;
    defaultReimbursable?: boolean;
    disabledFields?: {defaultBillable?: boolean; reimbursable?: boolean};
    isAttendeeTrackingEnabled?: boolean;
    eReceipts?: boolean;
    glCodes?: boolean;
    mccGroup?: Record<string, MccGroup>;

    // Rules. Amounts are in hundredths.
    rules?: {approvalRules?: ApprovalRule[]; expenseRules?: ExpenseRule[]};
    customRules?: string;
    maxExpenseAge?: number;
    maxExpenseAmount?: number;
    maxExpenseAmountNoReceipt?: number;
    prohibitedExpenses?: OfflineFeedback & {
        alcohol?: boolean;
        hotelIncidentals?: boolean;
        gambling?: boolean;
        tobacco?: boolean;
        adultEntertainment?: boolean;
    };
    requireCompanyCardsEnabled?: boolean;

    // Submission, approval and payment
    autoReporting?: boolean;
    autoReportingFrequency?: AutoReportingFrequency;
    autoReportingOffset?: number | string;
    harvesting?: {enabled?: boolean; jobID?: number};
    approvalMode?: ApprovalMode;
    approver?: string;
    preventSelfApproval?: boolean;
    shouldShowAutoApprovalOptions?: boolean;
    autoApproval?: OfflineFeedback<'auditRate' | 'limit'> & {limit?: number; auditRate?: number};
    shouldShowAutoReimbursementLimitOption?: boolean;
    autoReimbursement?: OfflineFeedback<'limit'> & {limit?: number};
    autoReimbursementLimit?: number;
    reimbursementChoice?: ReimbursementChoice;
    reimburser?: string;
    achAccount?: OfflineFeedback & {
        bankAccountID?: number;
        accountNumber?: string;
        routingNumber?: string;
        addressName?: string;
        bankName?: string;
        reimburser?: string;
        state?: string;
    };

    // Invoicing
    invoice?: OfflineFeedback & {
        companyName?: string;
        companyWebsite?: string;
        markUp?: number;
        bankAccount?: OfflineFeedback & {stripeConnectAccountID?: string; stripeConnectAccountBalance?: number; transferBankAccountID?: number};
    };

    connections?: Connections;
    /** Login of the administrator in whose name reports are exported. */
    exporter?: string;
    travelSettings?: {
        spotnanaCompanyID?: string;
        associatedTravelDomainAccountID?: number;
        hasAcceptedTerms?: boolean;
    };
    exportLayouts?: Record<string, {name: string; type?: string}>;

    // What is under way
    isLoading?: boolean;
    isLoadingReceiptPartners?: boolean;
    isLoadingWorkspaceReimbursement?: boolean;
    isPendingUpgrade?: boolean;
    isPendingDowngrade?: boolean;
    isChangeOwnerFailed?: boolean;
    isChangeOwnerSuccessful?: boolean;
    canDowngrade?: boolean;
};

export type PolicyCategory = OfflineFeedback & {
    name: string;
    enabled: boolean;
    unencodedName?: string;
    externalID?: string;
    origin?: string;
    'GL Code'?: string;
    'Payroll Code'?: string;
    areCommentsRequired?: boolean;
    commentHint?: string;
    maxExpenseAmount?: number | null;
    expenseLimitType?: string;
    /** 0 asks for a receipt always, `DISABLED_MAX_EXPENSE_VALUE` never. */
    maxAmountNoReceipt?: number | null;
    previousCategoryName?: string;
};

/** By name. */
export type PolicyCategories = Record<string, PolicyCategory>;

export type PolicyTag = OfflineFeedback & {
    name: string;
    enabled: boolean;
    'GL Code'?: string;
    previousTagName?: string;
    externalID?: string;
    /** A pattern of the tags of the levels above with which this one goes. */
    parentTagsFilter?: string;
    rules?: {parentTagsFilter?: string};
};

export type PolicyTags = Record<string, PolicyTag>;

export type PolicyTagList = OfflineFeedback<'name' | 'required'> & {
    name: string;
    /** The level. 0 comes first. */
    orderWeight: number;
    required: boolean;
    tags: PolicyTags;
    /** What the accounting system calls it, when somebody has renamed it here. */
    importedAs?: string;
};

/** By name. */
export type PolicyTagLists = Record<string, PolicyTagList>;

/** By tag list, the names used last. */
export type RecentlyUsedTags = Record<string, string[]>;

/** What has changed in a workspace's rules. Its expenses are judged anew: those that name a category or a tag of these, or all of them. */
export type RulesChange = {
    policyID: string;
    categories?: string[];
    tags?: {level: number; names: string[]};
    /** Of distances, by their IDs. */
    rates?: readonly string[];
    /** Settings as the server will have them once it has heard of the change. */
    expected?: Partial<Policy>;
};

export type PolicyJoinMember = {
    policyID?: string;
    inviterEmail?: string;
    errors?: Errors | null;
};

/** The checks of a change of owner that have been accepted, by workspace ID. */
export type PolicyOwnershipChangeChecks = Record<
    string,
    {
        shouldClearOutstandingBalance?: boolean;
        shouldTransferAmountOwed?: boolean;
        shouldTransferSubscription?: boolean;
        shouldTransferSingleSubscription?: boolean;
    }
>;

/** Restrictions that a company puts on the accounts of its e-mail domain. */
export type SecurityGroup = {
    hasRestrictedPrimaryLogin?: boolean;
    enableRestrictedPrimaryPolicy?: boolean;
    restrictedPrimaryPolicyID?: string;
    enableRestrictedPolicyCreation?: boolean;
    enableStrictPolicyRules?: boolean;
    name?: string;
};
