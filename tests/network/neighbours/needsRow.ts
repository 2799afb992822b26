/*
 * Works out, in types alone, which write commands still need a row in the neighbour tests. A
 * command is suspect when its parameters could carry more than the one thing somebody changed: a
 * JSON value, or at least two names that aren't mere addresses. From these go the commands excused
 * below and those the caller reports as having rows. When nothing is left the result is never,
 * which a caller can demand at compile time.
 */
import type {CommandParameters, WriteCommand} from '@/COMMANDS';

/** Parameters that say which record is meant, or who asks. */
type Address =
    | `${string}${'ID' | 'IDForThread'}`
    | ('bankName' | 'categoryName' | 'domainName' | 'idempotencyKey' | 'tagListIndex' | 'tagListName' | 'tagName' | 'validateCode');

/**
 * Name is spread over its members while All keeps the whole. For 'a' | 'b', the member 'a' is held
 * against both, [All] doesn't fit into ['a'], and the answer is true; a single name fits itself
 * and gives false. The tuple around Name catches never first, since spreading never would give
 * never instead of false.
 */
type IsUnion<Name, All = Name> = [Name] extends [never] ? false : Name extends unknown ? ([All] extends [Name] ? false : true) : never;

/** A list or a record, which travels as JSON. */
type HasJSON<Parameters> = true extends {[Name in keyof Parameters]-?: 'json' extends keyof NonNullable<Parameters[Name]> ? true : false}[keyof Parameters]
    ? true
    : false;

/**
 * Parameters with a string index signature are let off, as their names say nothing. Otherwise
 * either sign is enough: of policyID, name and currency two names remain after the address, so the
 * answer is true; of policyID and enabled one remains, which is false unless a value is JSON. A
 * new parameter that merely says which record is meant has to match Address, or it counts as a
 * change.
 */
type SaysSeveral<Parameters> = string extends keyof Parameters
    ? false
    : true extends HasJSON<Parameters> | IsUnion<Exclude<keyof Parameters, Address>>
      ? true
      : false;

/** Commands that may say more than somebody has changed. */
type Suspect = {
    /**
     * A command that isn't suspect maps to never, and indexing with WriteCommand turns the rest
     * into a union of names, from which never vanishes.
     */
    [Name in WriteCommand]: SaysSeveral<CommandParameters[Name]> extends true ? Name : never;
}[WriteCommand];

/** Commands that need no row, by the reason. */
const EXCEPTIONS = {
    'makes or removes something of its own': [
        'AddComment',
        'AddDelegate',
        'AddEmojiReaction',
        'AddMembersToWorkspace',
        'AddPaymentCard',
        'AddPaymentCardSCA',
        'AddPersonalBankAccount',
        'AddSchoolPrincipal',
        'AddTrackedExpenseToPolicy',
        'AddWorkspaceRoom',
        'AssignCompanyCard',
        'CreateAdminIssuedVirtualCard',
        'CreateAppReport',
        'CreateDistanceRequest',
        'CreateLedgerraCard',
        'CreatePerDiemRequest',
        'CreatePolicyDistanceRate',
        'CreatePolicyTag',
        'CreatePolicyTax',
        'CreateTask',
        'CreateWorkspace',
        'CreateWorkspaceCategories',
        'DeleteMoneyRequestOnSearch',
        'DeletePolicyTags',
        'DeletePolicyTaxes',
        'DeleteWorkspace',
        'DeleteWorkspaceCategories',
        'DuplicateWorkspace',
        'ImportPlaidAccounts',
        'InviteToGroupChat',
        'InviteToRoom',
        'ReferClassmendVolunteer',
        'RequestFeedSetup',
        'RequestMoney',
        'SaveSearch',
        'SendInvoice',
        'SplitBill',
        'SplitBillAndOpenReport',
        'StartSplitBill',
        'TrackExpense',
    ],
    'makes no sense in halves': [
        'EnablePolicyTaxes',
        'RenamePolicyTag',
        'RenamePolicyTagList',
        'RenamePolicyTax',
        'SetFeedStatementPeriodEndDay',
        'SetNameValuePair',
        'SetWorkspaceAutoReportingMonthlyOffset',
        'ToggleCardContinuousReconciliation',
        'UpdateAutomaticTimezone',
        'UpdateBillingCardCurrency',
        'UpdateChatPriorityMode',
        'UpdateDelegateRole',
        'UpdateHomeAddress',
        'UpdateLedgerraCardLimit',
        'UpdateManyPolicyConnectionConfigs',
        'UpdateMoneyRequestAmountAndCurrency',
        'UpdateMoneyRequestCategory',
        'UpdateMoneyRequestDescription',
        'UpdateMoneyRequestDistance',
        'UpdateMoneyRequestTaxRate',
        'UpdatePolicyAddress',
        'UpdatePolicyTaxCode',
        'UpdateQuickbooksDesktopNonReimbursableExpensesExportDestination',
        'UpdateQuickbooksDesktopReimbursableExpensesExportDestination',
        'UpdateSelectedTimezone',
        'UpdateStatus',
        'UpdateSubscriptionAutoRenew',
    ],
    'names only what changes': [
        'CreateWorkspaceApproval',
        'RemoveWorkspaceApproval',
        'SetCardExportAccount',
        'UpdateGroupChatMemberRoles',
        'UpdateWorkspaceApproval',
    ],
    'answers of a set-up': [
        'AcceptACHContractForBankAccount',
        'AnswerQuestionsForWallet',
        'BankAccountCreateCorpay',
        'CompleteGuidedSetup',
        'ConnectBankAccountManually',
        'ConnectBankAccountWithPlaid',
        'SetPersonalDetailsAndShipLedgerraCards',
        'UpdateBeneficialOwnersForBankAccount',
        'UpdateCompanyInformationForBankAccount',
        'UpdatePersonalDetailsForWallet',
        'UpdatePersonalInformationForBankAccount',
        'VerifyIdentity',
        'VerifyIdentityForBankAccount',
    ],
    'takes a step, whole or not at all': [
        'AcceptJoinRequest',
        'AddBillingCardAndRequestWorkspaceOwnerChange',
        'ApproveMoneyRequest',
        'ApproveMoneyRequestOnSearch',
        'CancelBillingSubscription',
        'CategorizeTrackedExpense',
        'ChangeTransactionsReport',
        'CompleteSplitBill',
        'ConvertTrackedExpenseToRequest',
        'DeclineJoinRequest',
        'DismissDuplicates',
        'DismissProductTraining',
        'FlagComment',
        'HoldMoneyRequestOnSearch',
        'MarkAsExported',
        'MergeDuplicates',
        'MergeTransaction',
        'PayInvoice',
        'PayMoneyRequest',
        'PayMoneyRequestWithWallet',
        'RejectMoneyRequestInBulk',
        'RequestWorkspaceOwnerChange',
        'ResolveDuplicates',
        'SendMoneyElsewhere',
        'SendMoneyWithWallet',
        'ShareTrackedExpense',
    ],
    'only asks, or signs in': [
        'ExportSearchItemsToCSV',
        'GetCorpayBankAccountFields',
        'OpenApp',
        'OpenReport',
        'QueueExportSearchWithTemplate',
        'ReconnectApp',
        'ReportExport',
        'RequestContactMethodValidateCode',
        'SignInUser',
        'SignInUserWithLink',
        'SignInWithApple',
        'SignInWithGoogle',
        'SignUpUser',
    ],
    'takes a file as it is': ['ImportCategoriesSpreadsheet', 'ImportMembersSpreadsheet', 'ImportMultiLevelTags', 'ImportTagsSpreadsheet'],
} as const satisfies Record<string, readonly Suspect[]>;

/**
 * Joins the names from all the lists; the reasons used as keys have no effect on the type. Since
 * the lists must consist of Suspect, a name that is no write command, or whose parameters no
 * longer say several things, doesn't compile, so an excuse can't outlive its need.
 */
type Exception = (typeof EXCEPTIONS)[keyof typeof EXCEPTIONS][number];

/** The commands that are left when some have rows. */
export type WithoutRow<WithRow> = Exclude<Suspect, Exception | WithRow>;
