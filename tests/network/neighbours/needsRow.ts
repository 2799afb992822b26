import type {CommandParameters, WriteCommand} from '@/COMMANDS';

/** By these first words a command makes, sends or answers something. There is nothing beside it that others could have changed. */
type Making =
    | ('Accept' | 'Add' | 'Answer' | 'Approve' | 'Ask' | 'Assign' | 'Cancel' | 'Categorize' | 'ChangeTransactions' | 'Complete' | 'Connect' | 'Convert')
    | ('Decline' | 'Dismiss' | 'Duplicate' | 'Export' | 'Finish' | 'Flag' | 'Get' | 'Hold' | 'Import' | 'Invite' | 'Mark' | 'Merge' | 'Open' | 'Pay')
    | ('Queue' | 'Reconnect' | 'Refer' | 'Reject' | 'ReportExport' | 'Request' | 'Resolve' | 'Save' | 'Send' | 'Share' | 'Sign' | 'SplitBill' | 'Start')
    | ('Track' | 'Verify');

/** Parameters that say which record is meant, or who asks. */
type Address =
    | `${string}${'ID' | 'IDForThread'}`
    | ('bankName' | 'categoryName' | 'domainName' | 'idempotencyKey' | 'tagListIndex' | 'tagListName' | 'tagName' | 'validateCode');

type IsUnion<Name, All = Name> = [Name] extends [never] ? false : Name extends unknown ? ([All] extends [Name] ? false : true) : never;

/** A list or a record, which travels as JSON. */
type HasJSON<Parameters> = true extends {[Name in keyof Parameters]-?: 'json' extends keyof NonNullable<Parameters[Name]> ? true : false}[keyof Parameters]
    ? true
    : false;

type SaysSeveral<Parameters> = string extends keyof Parameters
    ? false
    : true extends HasJSON<Parameters> | IsUnion<Exclude<keyof Parameters, Address>>
      ? true
      : false;

/** Commands that may say more than somebody has changed. */
type Suspect = {
    [Name in WriteCommand]: Name extends `${Making}${string}` ? never : SaysSeveral<CommandParameters[Name]> extends true ? Name : never;
}[WriteCommand];

/** Commands that need no row, by the reason. */
const EXCEPTIONS = {
    'makes or removes something of its own': [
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
        'BankAccountCreateCorpay',
        'SetPersonalDetailsAndShipLedgerraCards',
        'UpdateBeneficialOwnersForBankAccount',
        'UpdateCompanyInformationForBankAccount',
        'UpdatePersonalDetailsForWallet',
        'UpdatePersonalInformationForBankAccount',
    ],
} as const satisfies Record<string, readonly Suspect[]>;

type Exception = (typeof EXCEPTIONS)[keyof typeof EXCEPTIONS][number];

/** The commands that are left when some have rows. */
export type WithoutRow<WithRow> = Exclude<Suspect, Exception | WithRow>;
