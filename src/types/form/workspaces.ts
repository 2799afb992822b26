/*
 * Names the inputs of the forms about workspaces, their members, categories, tags, taxes, rates,
 * report fields, rules and accounting connections, and derives the types of their values from
 * those names. The constants exist at run time, while the types only guide the compiler. Forms
 * that ask for the same things share a type through an alias, and those that ask for a part take
 * it with Pick, so a change to one constant can reach several forms. Amounts, rates and
 * percentages are strings here and have to be parsed before anything is calculated with them.
 */
import type {FileObject} from '../files';
import type {PolicyReportField, PolicyRole} from '../policy';
import type {FormValues} from './values';

/**
 * `as const` keeps the texts as literal types. Without it they would widen to `string`, and the
 * derived form type would accept a field of any name.
 */
export const WorkspaceConfirmationFormInputIDs = {NAME: 'name', CURRENCY: 'currency'} as const;
export type WorkspaceConfirmationForm = FormValues<typeof WorkspaceConfirmationFormInputIDs>;
export type OnboardingWorkspaceDetailsForm = WorkspaceConfirmationForm;

export const WorkspaceDuplicateFormInputIDs = {NAME: 'name', AVATAR_FILE: 'avatarFile'} as const;
/**
 * `avatarFile` is optional and holds a file, not a text. The name has to be in both places: in the
 * constant as the input's ID, and in the second argument to replace the string type.
 */
export type WorkspaceDuplicateForm = FormValues<typeof WorkspaceDuplicateFormInputIDs, {avatarFile?: FileObject}>;

export const WorkspaceSettingsFormInputIDs = {NAME: 'name'} as const;
export type WorkspaceSettingsForm = FormValues<typeof WorkspaceSettingsFormInputIDs>;

export const WorkspaceDescriptionFormInputIDs = {DESCRIPTION: 'description'} as const;
export type WorkspaceDescriptionForm = FormValues<typeof WorkspaceDescriptionFormInputIDs>;

export const WorkspaceInviteMessageFormInputIDs = {WELCOME_MESSAGE: 'welcomeMessage', ROLE: 'role'} as const;
/**
 * Narrower than a string: only a role that the policy types know can be set, so a role taken from
 * free text has to be checked first.
 */
export type WorkspaceInviteMessageForm = FormValues<typeof WorkspaceInviteMessageFormInputIDs, {role: PolicyRole}>;

export const WorkspaceMemberCustomFieldFormInputIDs = {CUSTOM_FIELD: 'customField'} as const;
export type WorkspaceMemberCustomFieldForm = FormValues<typeof WorkspaceMemberCustomFieldFormInputIDs>;

export const WorkspaceInvoicesCompanyNameFormInputIDs = {COMPANY_NAME: 'companyName'} as const;
export type WorkspaceInvoicesCompanyNameForm = FormValues<typeof WorkspaceInvoicesCompanyNameFormInputIDs>;

export const WorkspaceInvoicesCompanyWebsiteFormInputIDs = {COMPANY_WEBSITE: 'companyWebsite'} as const;
export type WorkspaceInvoicesCompanyWebsiteForm = FormValues<typeof WorkspaceInvoicesCompanyWebsiteFormInputIDs>;

// Categories and tags

export const WorkspaceCategoryFormInputIDs = {CATEGORY_NAME: 'categoryName', PAYROLL_CODE: 'payrollCode', GL_CODE: 'glCode'} as const;
export type WorkspaceCategoryForm = FormValues<typeof WorkspaceCategoryFormInputIDs>;

export const WorkspaceCategoryDescriptionHintFormInputIDs = {COMMENT_HINT: 'commentHint'} as const;
export type WorkspaceCategoryDescriptionHintForm = FormValues<typeof WorkspaceCategoryDescriptionHintFormInputIDs>;

export const WorkspaceCategoryFlagAmountsOverFormInputIDs = {MAX_EXPENSE_AMOUNT: 'maxExpenseAmount', EXPENSE_LIMIT_TYPE: 'expenseLimitType'} as const;
/**
 * `expenseLimitType` is a plain string here. The compiler will not notice a value that is no known
 * limit type.
 */
export type WorkspaceCategoryFlagAmountsOverForm = FormValues<typeof WorkspaceCategoryFlagAmountsOverFormInputIDs>;

/**
 * The key TAG_GL_CODE differs from the category form's GL_CODE, but both texts are `glCode`, so
 * the field has the same name in both forms.
 */
export const WorkspaceTagFormInputIDs = {TAG_NAME: 'tagName', TAG_GL_CODE: 'glCode'} as const;
export type WorkspaceTagForm = FormValues<typeof WorkspaceTagFormInputIDs>;

export const PolicyTagNameFormInputIDs = {POLICY_TAGS_NAME: 'policyTagsName'} as const;
export type PolicyTagNameForm = FormValues<typeof PolicyTagNameFormInputIDs>;

// Taxes and rates

export const WorkspaceTaxFormInputIDs = {NAME: 'name', VALUE: 'value'} as const;
export type WorkspaceNewTaxForm = FormValues<typeof WorkspaceTaxFormInputIDs>;
/**
 * The forms that edit a tax take one half each of what the form for a new tax asks for. Pick
 * accepts only existing fields, so changing the text of NAME or VALUE in the constant stops these
 * lines from compiling until they follow.
 */
export type WorkspaceTaxNameForm = Pick<WorkspaceNewTaxForm, 'name'>;
export type WorkspaceTaxValueForm = Pick<WorkspaceNewTaxForm, 'value'>;
export type WorkspaceTaxCustomNameForm = WorkspaceTaxNameForm;

export const WorkspaceTaxCodeFormInputIDs = {TAX_CODE: 'taxCode'} as const;
export type WorkspaceTaxCodeForm = FormValues<typeof WorkspaceTaxCodeFormInputIDs>;

export const PolicyDistanceRateFormInputIDs = {RATE: 'rate'} as const;
export type PolicyCreateDistanceRateForm = FormValues<typeof PolicyDistanceRateFormInputIDs>;
/**
 * Creating a rate and editing it share one shape. The rate's name is no part of it and has a form
 * of its own below.
 */
export type PolicyDistanceRateEditForm = PolicyCreateDistanceRateForm;

export const PolicyDistanceRateNameEditFormInputIDs = {RATE_NAME: 'rateName'} as const;
export type PolicyDistanceRateNameEditForm = FormValues<typeof PolicyDistanceRateNameEditFormInputIDs>;

export const PolicyDistanceRateTaxReclaimableOnEditFormInputIDs = {TAX_CLAIMABLE_VALUE: 'taxClaimableValue'} as const;
export type PolicyDistanceRateTaxReclaimableOnEditForm = FormValues<typeof PolicyDistanceRateTaxReclaimableOnEditFormInputIDs>;

export const WorkspacePerDiemFormInputIDs = {DESTINATION: 'destination', SUBRATE: 'subrate', AMOUNT: 'amount'} as const;
export type WorkspacePerDiemForm = FormValues<typeof WorkspacePerDiemFormInputIDs>;

// Report fields and rules

export const ReportFieldFormInputIDs = {
    NAME: 'name',
    TYPE: 'type',
    INITIAL_VALUE: 'initialValue',
    LIST_VALUES: 'listValues',
    DISABLED_LIST_VALUES: 'disabledListValues',
} as const;
/**
 * The two lists go together by index: with `listValues` ['Red', 'Blue'] and `disabledListValues`
 * [false, true], Blue is the disabled one. Sorting, adding or removing in one list has to be done
 * in the other as well, or the flags move to the wrong values. `name` and `initialValue` stay
 * strings.
 */
export type WorkspaceReportFieldsForm = FormValues<
    typeof ReportFieldFormInputIDs,
    {type: PolicyReportField['type']; listValues: string[] /** One for each of `listValues`. */; disabledListValues: boolean[]}
>;

export const RulesCustomFormInputIDs = {CUSTOM_RULES: 'customRules'} as const;
export type RulesCustomForm = FormValues<typeof RulesCustomFormInputIDs>;

export const RulesCustomNameFormInputIDs = {DEFAULT_TITLE: 'defaultTitle'} as const;
export type RulesCustomNameForm = FormValues<typeof RulesCustomNameFormInputIDs>;

export const RulesAutoApproveReportsUnderFormInputIDs = {MAX_EXPENSE_AUTO_APPROVAL_AMOUNT: 'maxExpenseAutoApprovalAmount'} as const;
export type RulesAutoApproveReportsUnderForm = FormValues<typeof RulesAutoApproveReportsUnderFormInputIDs>;

export const RulesAutoPayReportsUnderFormInputIDs = {MAX_EXPENSE_AUTO_PAY_AMOUNT: 'maxExpenseAutoPayAmount'} as const;
export type RulesAutoPayReportsUnderForm = FormValues<typeof RulesAutoPayReportsUnderFormInputIDs>;

export const RulesRandomReportAuditFormInputIDs = {AUDIT_RATE_PERCENTAGE: 'auditRatePercentage'} as const;
export type RulesRandomReportAuditForm = FormValues<typeof RulesRandomReportAuditFormInputIDs>;

export const RulesRequiredReceiptAmountFormInputIDs = {MAX_EXPENSE_AMOUNT_NO_RECEIPT: 'maxExpenseAmountNoReceipt'} as const;
export type RulesRequiredReceiptAmountForm = FormValues<typeof RulesRequiredReceiptAmountFormInputIDs>;

export const RulesMaxExpenseAmountFormInputIDs = {MAX_EXPENSE_AMOUNT: 'maxExpenseAmount'} as const;
/**
 * Has the same field name as the form that flags amounts over a category's limit. A value of that
 * form also fits this type, so the compiler does not tell the two apart.
 */
export type RulesMaxExpenseAmountForm = FormValues<typeof RulesMaxExpenseAmountFormInputIDs>;

export const RulesMaxExpenseAgeFormInputIDs = {MAX_EXPENSE_AGE: 'maxExpenseAge'} as const;
export type RulesMaxExpenseAgeForm = FormValues<typeof RulesMaxExpenseAgeFormInputIDs>;

export const CreateDomainFormInputIDs = {DOMAIN_NAME: 'domainName'} as const;
/**
 * `hasCreationSucceeded` is no input. It is added outside FormValues, so it has no ID in the
 * constant and may be missing.
 */
export type CreateDomainForm = FormValues<typeof CreateDomainFormInputIDs> & {hasCreationSucceeded?: boolean};

// Accounting connections

/** The values go to the server as they are, under the same names. */
export const NetSuiteTokenInputFormInputIDs = {
    NETSUITE_ACCOUNT_ID: 'netSuiteAccountID',
    NETSUITE_TOKEN_ID: 'netSuiteTokenID',
    NETSUITE_TOKEN_SECRET: 'netSuiteTokenSecret',
} as const;
export type NetsuiteTokenInputForm = FormValues<typeof NetSuiteTokenInputFormInputIDs>;

/** For custom lists, custom segments and custom records. */
export const NetSuiteCustomFieldInputIDs = {
    LIST_NAME: 'listName',
    INTERNAL_ID: 'internalID',
    TRANSACTION_FIELD_ID: 'transactionFieldID',
    MAPPING: 'mapping',
    SEGMENT_TYPE: 'segmentType',
    SEGMENT_NAME: 'segmentName',
    SCRIPT_ID: 'scriptID',
} as const;
/**
 * All seven fields, each required. It is not exported and serves as the source from which the form
 * types below take their parts.
 */
type NetSuiteCustomField = FormValues<typeof NetSuiteCustomFieldInputIDs>;
/**
 * Only `internalID` and `mapping` are common to lists and segments. `transactionFieldID` belongs
 * to lists, `scriptID` to segments.
 */
export type NetsuiteCustomListAddForm = Pick<NetSuiteCustomField, 'internalID' | 'listName' | 'mapping' | 'transactionFieldID'>;
export type NetsuiteCustomSegmentAddForm = Pick<NetSuiteCustomField, 'internalID' | 'mapping' | 'scriptID' | 'segmentName' | 'segmentType'>;
/** Answers that outlive their page. */
type OfWorkspace = {policyID?: string};

/**
 * With every field optional, one record can hold the answers for a list or a segment while they
 * are still incomplete. Readers have to expect any of them to be undefined. `policyID` is not
 * among the input IDs.
 */
export type NetsuiteCustomFieldForm = Partial<NetSuiteCustomField> & OfWorkspace;

/** One input, named by the kind of expense. */
export type NetsuiteCustomFormIDForm = Partial<Record<'nonReimbursable' | 'reimbursable', string>>;

export const SageIntacctCredentialsFormInputIDs = {COMPANY_ID: 'companyID', USER_ID: 'userID', PASSWORD: 'password'} as const;
export type SageIntacctCredentialsForm = FormValues<typeof SageIntacctCredentialsFormInputIDs>;

export const SageIntacctUserDimensionFormInputIDs = {INTEGRATION_NAME: 'integrationName', DIMENSION_TYPE: 'dimensionType'} as const;
/**
 * `dimensionType` is an unrestricted string, so the type does not limit it to the kinds of
 * dimension that exist.
 */
export type SageIntacctDimensionForm = FormValues<typeof SageIntacctUserDimensionFormInputIDs>;
