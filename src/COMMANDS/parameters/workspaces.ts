/*
 * Describes what requests about workspaces carry, keyed by command: the workspace itself, its
 * members, approval, rules, categories, tags, taxes, rates, report fields, downloads, domains and
 * travel. Small generic types add the workspace's ID, and where needed a category, tag level or
 * custom unit, to what is special to a command. Lists and records mostly go as JSON texts, so the
 * compiler can't check their insides and the comment beside a field is the one place that tells
 * their shape. The groups are joined at the end for index.ts, which looks up the parameters of a
 * command in them.
 */
import type {FileObject, PolicyOwnershipChangeChecks} from '@/types';
import type {READ_COMMANDS} from '../read';
import type {SIDE_EFFECT_REQUEST_COMMANDS} from '../sideEffect';
import type {WRITE_COMMANDS} from '../write';
import type {CommaList, JsonText, NoParameters, Read, Write} from './shared';

/**
 * Base of most shapes here. Intersecting with unknown changes nothing, so a bare OfPolicy is just
 * {policyID: string}, while OfPolicy<{limit: number}> needs both fields.
 */
type OfPolicy<More = unknown> = {policyID: string} & More;
/**
 * For features that are switched by a field called enabled. Commands whose boolean has another
 * name, such as requiresCategory or enforced, do not fit and have their own entries.
 */
type Switch = OfPolicy<{enabled: boolean}>;

type WorkspaceRecordParameters = {
    /**
     * The request that creates the workspace already carries its ID, so the caller needs one
     * before the workspace exists. The same goes for the two chats, each paired with the ID of its
     * created action, and for the custom unit and its rate. None of these may be left out.
     */
    [WRITE_COMMANDS.CREATE_WORKSPACE]: OfPolicy<{
        policyName: string;
        type: string;
        ownerEmail?: string;
        makeMeAdmin: boolean;
        currency: string;
        file?: FileObject;
        adminsChatReportID: string;
        adminsCreatedReportActionID: string;
        expenseChatReportID: string;
        expenseCreatedReportActionID: string;
        customUnitID: string;
        customUnitRateID: string;
        engagementChoice?: string;
        guidedSetupData?: JsonText;
        companySize?: string;
        userReportedIntegration?: string;
        /** The features that were chosen on the way in. */
        featuresMap?: JsonText;
        memberData?: JsonText;
    }>;
    /**
     * For a chat 12 whose closing action is 345 the text is {"12":"345"}. It may be left out
     * altogether.
     */
    [WRITE_COMMANDS.DELETE_WORKSPACE]: OfPolicy<{/** By the ID of a chat, that of the action which says that it is closed */ closedActionIDs?: JsonText}>;
    /**
     * Takes two workspace IDs of the same type, so mixing up policyID and targetPolicyID compiles.
     * The pairs for the admins and expense chats are required as in creation; the announce pair is
     * optional and its two IDs belong together.
     */
    [WRITE_COMMANDS.DUPLICATE_WORKSPACE]: OfPolicy<{
        targetPolicyID: string;
        policyName: string;
        file?: FileObject;
        /** DuplicationPart[] */
        parts: JsonText;
        /** HTML. Those who come along find it in their chats. */
        welcomeNote?: string;
        adminsChatReportID: string;
        adminsCreatedReportActionID: string;
        expenseChatReportID: string;
        expenseCreatedReportActionID: string;
        announceChatReportID?: string;
        announceCreatedReportActionID?: string;
        customUnitID: string;
        customUnitRateID: string;
    }>;
    [WRITE_COMMANDS.LEAVE_POLICY]: OfPolicy<{email: string}>;
    [WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS]: OfPolicy<{workspaceName: string; currency: string}>;
    [WRITE_COMMANDS.UPDATE_WORKSPACE_DESCRIPTION]: OfPolicy<{/** HTML */ description: string}>;
    [WRITE_COMMANDS.UPDATE_WORKSPACE_AVATAR]: OfPolicy<{file: FileObject}>;
    /**
     * The brackets are part of flat key names, not nesting: requests are forms, and an object like
     * {data: {city: ...}} does not compile. Callers have to quote the keys exactly as they stand.
     */
    [WRITE_COMMANDS.UPDATE_POLICY_ADDRESS]: OfPolicy<{
        'data[addressStreet]': string;
        'data[city]': string;
        'data[country]': string;
        'data[state]': string;
        'data[zipCode]': string;
    }>;
    /**
     * Upgrading may name a feature, while going back down sends the workspace alone, through the
     * Record below.
     */
    [WRITE_COMMANDS.UPGRADE_TO_CORPORATE]: OfPolicy<{featureName?: string}>;
    /**
     * The same card fields as PaymentCard in payments.ts, apart from isP2PDebitCard, and with the
     * workspace added. They are written out twice, so keep the two in step.
     */
    [WRITE_COMMANDS.ADD_BILLING_CARD_AND_REQUEST_WORKSPACE_OWNER_CHANGE]: OfPolicy<{
        cardNumber: string;
        cardYear: string;
        cardMonth: string;
        cardCVV: string;
        addressName: string;
        addressZip: string;
        currency: string;
    }>;
    [WRITE_COMMANDS.VERIFY_SETUP_INTENT_AND_REQUEST_POLICY_OWNER_CHANGE]: OfPolicy<{accountID: number}>;
    /** What the person has accepted already. */
    [WRITE_COMMANDS.REQUEST_WORKSPACE_OWNER_CHANGE]: OfPolicy<PolicyOwnershipChangeChecks[string]>;
    /**
     * The members known to the client, by account: 12 and 34 go as the text "[12,34]". The invite
     * and members pages below send emails under another key instead.
     */
    [READ_COMMANDS.OPEN_WORKSPACE]: OfPolicy<{/** number[] */ clientMemberAccountIDs: JsonText}>;
    [READ_COMMANDS.OPEN_POLICY_MEMBER_PROFILE_PAGE]: OfPolicy<{accountID?: number}>;
    [READ_COMMANDS.OPEN_POLICY_EDIT_CARD_LIMIT_TYPE_PAGE]: OfPolicy<{cardID?: number}>;
    /**
     * Stands apart from the plain switches because it may carry rates. As taxFields is optional, a
     * value of type Switch still fits, so WriteCommandsWith in index.ts can pick this command for
     * such parameters if its name begins as asked.
     */
    [WRITE_COMMANDS.ENABLE_POLICY_TAXES]: Switch & {/** The rates that a workspace begins with: {name, value, code}[] */ taxFields?: JsonText};
    /**
     * Here the extra field is required, so a plain Switch is not enough and WriteCommandsWith
     * leaves this command out when asked for that shape.
     */
    [WRITE_COMMANDS.TOGGLE_POLICY_PER_DIEM]: Switch & {customUnitID: string};
} & Record<Write<'DELETE_WORKSPACE_AVATAR' | 'DOWNGRADE_TO_TEAM'>, OfPolicy> &
    Record<Read<'OPEN_WORKSPACE_INVITE_PAGE' | 'OPEN_WORKSPACE_MEMBERS_PAGE'>, OfPolicy<{/** string[] */ clientMemberEmails: JsonText}>> &
    Record<
        Read<
            | 'GET_POLICY_CATEGORIES'
            | 'OPEN_DRAFT_DISTANCE_EXPENSE'
            | 'OPEN_DRAFT_PER_DIEM_EXPENSE'
            | 'OPEN_DRAFT_WORKSPACE_REQUEST'
            | 'OPEN_DUPLICATE_POLICY_PAGE'
            | 'OPEN_POLICY_ACCOUNTING_PAGE'
            | 'OPEN_POLICY_CATEGORIES_PAGE'
            | 'OPEN_POLICY_COMPANY_CARDS_PAGE'
            | 'OPEN_POLICY_DISTANCE_RATES_PAGE'
            | 'OPEN_POLICY_INITIAL_PAGE'
            | 'OPEN_POLICY_LEDGERRA_CARDS_PAGE'
            | 'OPEN_POLICY_MORE_FEATURES_PAGE'
            | 'OPEN_POLICY_PER_DIEM_RATES_PAGE'
            | 'OPEN_POLICY_PROFILE_PAGE'
            | 'OPEN_POLICY_RECEIPT_PARTNERS_PAGE'
            | 'OPEN_POLICY_REPORT_FIELDS_PAGE'
            | 'OPEN_POLICY_RULES_PAGE'
            | 'OPEN_POLICY_TAGS_PAGE'
            | 'OPEN_POLICY_TAXES_PAGE'
            | 'OPEN_POLICY_WORKFLOWS_PAGE'
            | 'OPEN_WORKSPACE_PLAN_PAGE'
            | 'OPEN_WORKSPACE_VIEW'
        >,
        OfPolicy
    > &
    Record<
        Write<
            | 'ENABLE_POLICY_AUTO_APPROVAL_OPTIONS'
            | 'ENABLE_POLICY_AUTO_REIMBURSEMENT_LIMIT'
            | 'ENABLE_POLICY_CATEGORIES'
            | 'ENABLE_POLICY_COMPANY_CARDS'
            | 'ENABLE_POLICY_CONNECTIONS'
            | 'ENABLE_POLICY_DISTANCE_RATES'
            | 'ENABLE_POLICY_INVOICING'
            | 'ENABLE_POLICY_LEDGERRA_CARDS'
            | 'ENABLE_POLICY_REPORT_FIELDS'
            | 'ENABLE_POLICY_TAGS'
            | 'ENABLE_POLICY_TRAVEL'
            | 'ENABLE_POLICY_WORKFLOWS'
            | 'SET_POLICY_ATTENDEE_TRACKING_ENABLED'
            | 'SET_POLICY_REQUIRE_COMPANY_CARDS_ENABLED'
            | 'SET_POLICY_RULES_ENABLED'
            | 'SET_WORKSPACE_AUTO_HARVESTING'
            | 'TOGGLE_RECEIPT_PARTNERS'
            | 'TOGGLE_WORKSPACE_UBER_AUTO_INVITE'
            | 'TOGGLE_WORKSPACE_UBER_AUTO_REMOVE'
        >,
        Switch
    >;

/**
 * People are named in three ways: JSON records where roles or fields go along, a comma list where
 * the address is enough, and a single email.
 */
type MemberParameters = {
    [WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE]: OfPolicy<{
        /** {email, role}[] */
        employees: JsonText;
        /**
         * Optional like the action's ID below it; the two describe one chat and belong together.
         */
        announceChatReportID?: string;
        announceCreatedReportActionID?: string;
        /** HTML */
        welcomeNote: string;
        /** What the device has made for the chats of new members. */
        reportCreationData?: JsonText;
    }>;
    /**
     * Addresses parted by commas, not JSON as in the command above. Both types are strings, so
     * passing a JSON text here compiles and goes unnoticed.
     */
    [WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE]: OfPolicy<{emailList: CommaList}>;
    [WRITE_COMMANDS.INVITE_WORKSPACE_EMPLOYEES_TO_UBER]: OfPolicy<{emailList: CommaList}>;
    [WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK]: OfPolicy<{inviterEmail: string}>;
    [WRITE_COMMANDS.SET_WORKSPACE_UBER_CENTRAL_BILL]: OfPolicy<{email: string}>;
    [WRITE_COMMANDS.DISCONNECT_WORKSPACE_RECEIPT_PARTNER]: OfPolicy<{partnerName: string}>;
    /**
     * Names no workspace, since it asks which ones the person can get into. The command without a
     * code, below, sends nothing at all.
     */
    [WRITE_COMMANDS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES]: {validateCode: string};
} & Record<Write<'GET_ACCESSIBLE_POLICIES'>, NoParameters> &
    Record<Write<'ASK_TO_JOIN_POLICY' | 'JOIN_ACCESSIBLE_POLICY'>, OfPolicy> &
    /** {policyID: {requests: {accountID, adminsRoomMessageReportActionID}[]}} */
    Record<Write<'ACCEPT_JOIN_REQUEST' | 'DECLINE_JOIN_REQUEST'>, {requests: JsonText}> &
    Record<
        Write<'IMPORT_MEMBERS_SPREADSHEET' | 'UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS' | 'UPDATE_WORKSPACE_MEMBERS_ROLE'>,
        OfPolicy<{/** PolicyEmployee[], each with what changes */ employees: JsonText}>
    >;

/**
 * Two commands pack their settings into a JSON text called value, the others send plain fields.
 */
type WorkflowParameters = {
    [WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_FREQUENCY]: OfPolicy<{frequency: string}>;
    /**
     * An offset of 15 goes as {"autoReportingOffset":15}, not as a bare 15.
     */
    [WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_MONTHLY_OFFSET]: OfPolicy<{/** {autoReportingOffset} */ value: JsonText}>;
    /**
     * Uses the same key as the offset above for a different record. The compiler sees two texts,
     * so it can't catch one sent in place of the other.
     */
    [WRITE_COMMANDS.SET_WORKSPACE_APPROVAL_MODE]: OfPolicy<{/** {approver, approvalMode, isAutoApprovalEnabled} */ value: JsonText}>;
    [WRITE_COMMANDS.SET_WORKSPACE_PAYER]: OfPolicy<{reimburserEmail: string}>;
    /**
     * The account is optional whatever the choice, so a caller whose choice needs one has to see
     * to it.
     */
    [WRITE_COMMANDS.SET_WORKSPACE_REIMBURSEMENT]: OfPolicy<{reimbursementChoice: string; bankAccountID?: number}>;
    /**
     * Like creating and removing an approval workflow below, but it can change the default
     * approver too. When that stays the same, the field can be left out.
     */
    [WRITE_COMMANDS.UPDATE_WORKSPACE_APPROVAL]: OfPolicy<{employees: JsonText; defaultApprover?: string}>;
    [WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_LIMIT]: OfPolicy<{limit: number}>;
    /**
     * A share, not a percentage: a quarter of reports is 0.25. The type is a plain number and
     * would accept 25.
     */
    [WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_RATE]: OfPolicy<{/** From 0 to 1 */ auditRate: number}>;
    [WRITE_COMMANDS.SET_POLICY_AUTO_REIMBURSEMENT_LIMIT]: OfPolicy<{limit: number}>;
    [WRITE_COMMANDS.SET_POLICY_PREVENT_SELF_APPROVAL]: OfPolicy<{preventSelfApproval: boolean}>;
} & Record<Write<'CREATE_WORKSPACE_APPROVAL' | 'REMOVE_WORKSPACE_APPROVAL'>, OfPolicy<{/** PolicyEmployee[] */ employees: JsonText}>>;

/**
 * The limits here hold for the whole workspace. Those for a single category are in
 * CategoryParameters and name the category as well.
 */
type RuleParameters = {
    /**
     * The record described beside the boolean is what disabledFields contains:
     * {"defaultBillable":true}, for example. The setting itself goes as a plain boolean.
     */
    [WRITE_COMMANDS.SET_POLICY_BILLABLE_MODE]: OfPolicy<{defaultBillable: boolean /** {defaultBillable} */; disabledFields: JsonText}>;
    [WRITE_COMMANDS.DISABLE_POLICY_BILLABLE_MODE]: OfPolicy;
    /**
     * Mirrors the billable mode, with one difference to watch: the parameter is
     * defaultReimbursable, but the key inside disabledFields is reimbursable. Don't build one name
     * from the other.
     */
    [WRITE_COMMANDS.SET_POLICY_REIMBURSABLE_MODE]: OfPolicy<{defaultReimbursable: boolean /** {reimbursable} */; disabledFields: JsonText}>;
    [WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AGE]: OfPolicy<{/** Days */ maxExpenseAge: number}>;
    /**
     * Does not accept null, whereas the limit of a category does.
     */
    [WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT]: OfPolicy<{maxExpenseAmount: number}>;
    [WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT_NO_RECEIPT]: OfPolicy<{maxExpenseAmountNoReceipt: number}>;
    /**
     * One boolean for each kind, as in {"a":true,"b":false}, sent as a single text.
     */
    [WRITE_COMMANDS.SET_POLICY_PROHIBITED_EXPENSES]: OfPolicy<{/** {kind: boolean} */ prohibitedExpenses: JsonText}>;
    [WRITE_COMMANDS.UPDATE_CUSTOM_RULES]: OfPolicy<{/** HTML */ description: string}>;
    /**
     * A plain text, though the workflow commands use the same key for JSON. Stringifying it would
     * put quotes around the title.
     */
    [WRITE_COMMANDS.SET_POLICY_DEFAULT_REPORT_TITLE]: OfPolicy<{value: string}>;
    [WRITE_COMMANDS.SET_POLICY_PREVENT_MEMBER_CREATED_TITLE]: OfPolicy<{enforced: boolean}>;
} & Record<Write<'UPDATE_INVOICE_COMPANY_NAME'>, OfPolicy<{companyName: string}>> &
    Record<Write<'UPDATE_INVOICE_COMPANY_WEBSITE'>, OfPolicy<{companyWebsite: string}>>;

/**
 * Adds the category to the workspace, so OfCategory<{taxID: string}> comes to {policyID,
 * categoryName, taxID}. Categories are identified by name, not by an ID, so the name has to be the
 * current one.
 */
type OfCategory<More = unknown> = OfPolicy<{categoryName: string} & More>;

type CategoryParameters = {
    [WRITE_COMMANDS.SET_WORKSPACE_REQUIRES_CATEGORY]: OfPolicy<{requiresCategory: boolean}>;
    /**
     * The category is called category here, not categoryName, which is why this builds on
     * OfPolicy.
     */
    [WRITE_COMMANDS.SET_WORKSPACE_DEFAULT_SPEND_CATEGORY]: OfPolicy<{groupID: string; category: string}>;
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_APPROVER]: OfCategory<{approver: string}>;
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_DESCRIPTION_REQUIRED]: OfCategory<{areCommentsRequired: boolean}>;
    /**
     * Null is allowed but has to be written out, and expenseLimitType is required even then.
     */
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_MAX_AMOUNT]: OfCategory<{maxExpenseAmount: number | null; expenseLimitType: string}>;
    /**
     * Takes no null. Dropping the category's own rule is a separate command, the next one, which
     * sends the category alone.
     */
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_RECEIPTS_REQUIRED]: OfCategory<{maxExpenseAmountNoReceipt: number}>;
    [WRITE_COMMANDS.REMOVE_POLICY_CATEGORY_RECEIPTS_REQUIRED]: OfCategory;
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_TAX]: OfCategory<{taxID: string}>;
    [WRITE_COMMANDS.SET_WORKSPACE_CATEGORY_DESCRIPTION_HINT]: OfCategory<{commentHint: string}>;
    [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE]: OfCategory<{glCode: string}>;
    [WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_PAYROLL_CODE]: OfCategory<{payrollCode: string}>;
} & Record<
    Write<
        | 'CREATE_WORKSPACE_CATEGORIES'
        | 'DELETE_WORKSPACE_CATEGORIES'
        | 'IMPORT_CATEGORIES_SPREADSHEET'
        | 'RENAME_WORKSPACE_CATEGORY'
        | 'SET_WORKSPACE_CATEGORIES_ENABLED'
    >,
    OfPolicy<{categories: JsonText}>
>;

/**
 * Tags can have several levels, counted from 0, so the third list has index 2. Used where a
 * command has to say which list it means; some tag commands go without and name just the
 * workspace.
 */
type OfTagList<More = unknown> = OfPolicy<{/** The level, from 0 */ tagListIndex: number} & More>;

/**
 * The key tags holds a different shape from one command to the next, all typed as the same JSON
 * text. Check the comment on the entry before reusing a text that was built for another command.
 */
type TagParameters = {
    [WRITE_COMMANDS.CREATE_POLICY_TAG]: OfPolicy<{/** {name}[] */ tags: JsonText}>;
    /**
     * Bare names, so deleting A sends ["A"], where creating it sends [{"name":"A"}].
     */
    [WRITE_COMMANDS.DELETE_POLICY_TAGS]: OfPolicy<{/** string[] */ tags: JsonText}>;
    [WRITE_COMMANDS.SET_POLICY_TAGS_ENABLED]: OfTagList<{/** {name, enabled}[] */ tags: JsonText}>;
    [WRITE_COMMANDS.RENAME_POLICY_TAG]: OfTagList<{oldName: string; newName: string}>;
    /**
     * Same fields as renaming a tag, but the names are those of the list at that index. Just the
     * command tells the two apart.
     */
    [WRITE_COMMANDS.RENAME_POLICY_TAG_LIST]: OfTagList<{oldName: string; newName: string}>;
    /**
     * Wants the list by name as well as by index, next to the name of the tag.
     */
    [WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE]: OfTagList<{tagName: string; tagListName: string; glCode: string}>;
    /**
     * Null is a valid approver and has to be given explicitly. The level is not sent.
     */
    [WRITE_COMMANDS.SET_POLICY_TAG_APPROVER]: OfPolicy<{tagName: string; approver: string | null}>;
    [WRITE_COMMANDS.SET_POLICY_TAGS_REQUIRED]: OfTagList<{requireTagList: boolean}>;
    /**
     * Several levels at once, as a real array rather than JSON: [0, 2] means the first and the
     * third list. The single form above takes one index and calls its boolean requireTagList.
     */
    [WRITE_COMMANDS.SET_POLICY_TAG_LISTS_REQUIRED]: OfPolicy<{tagListIndexes: number[]; isRequired: boolean}>;
    [WRITE_COMMANDS.SET_POLICY_REQUIRES_TAG]: OfPolicy<{requiresTag: boolean}>;
    [WRITE_COMMANDS.CLEAN_POLICY_TAGS]: OfPolicy;
    /**
     * The key 'GL Code' contains a space inside the JSON, unlike glCode in the command that
     * updates a single tag.
     */
    [WRITE_COMMANDS.IMPORT_TAGS_SPREADSHEET]: OfPolicy<{/** {name, enabled, 'GL Code'}[] */ tags: JsonText}>;
    /**
     * Sends the file itself with three booleans about its layout, where the plain import sends
     * tags that have been read already.
     */
    [WRITE_COMMANDS.IMPORT_MULTI_LEVEL_TAGS]: OfPolicy<{isFirstLineHeader: boolean; isIndependent: boolean; isGLAdjacent: boolean; file: FileObject}>;
};

type TaxParameters = {
    /**
     * One record, although ENABLE_POLICY_TAXES uses the same key for an array of them. Both are
     * JSON texts, so a mix-up compiles.
     */
    [WRITE_COMMANDS.CREATE_POLICY_TAX]: OfPolicy<{/** {name, value, enabled, taxCode} */ taxFields: JsonText}>;
    [WRITE_COMMANDS.DELETE_POLICY_TAXES]: OfPolicy<{/** string[] */ taxNames: JsonText}>;
    [WRITE_COMMANDS.SET_POLICY_TAXES_ENABLED]: OfPolicy<{/** {taxCode, enabled}[] */ taxFieldsArray: JsonText}>;
    [WRITE_COMMANDS.RENAME_POLICY_TAX]: OfPolicy<{taxCode: string; newName: string}>;
    /**
     * The rate may be a number or a text, so code that calculates with it has to convert first.
     */
    [WRITE_COMMANDS.UPDATE_POLICY_TAX_VALUE]: OfPolicy<{taxCode: string; taxRate: number | string}>;
    /**
     * Needs both codes, since the old one identifies the tax that gets the new one, and taxID
     * besides.
     */
    [WRITE_COMMANDS.UPDATE_POLICY_TAX_CODE]: OfPolicy<{oldTaxCode: string; newTaxCode: string; taxID: string}>;
    [WRITE_COMMANDS.SET_POLICY_CUSTOM_TAX_NAME]: OfPolicy<{customTaxName: string}>;
} & Record<Write<'SET_POLICY_TAXES_CURRENCY_DEFAULT' | 'SET_POLICY_TAXES_FOREIGN_CURRENCY_DEFAULT'>, OfPolicy<{taxCode: string}>>;

/**
 * Rates belong to a custom unit of the workspace, so both IDs are needed to find them.
 */
type OfCustomUnit<More = unknown> = OfPolicy<{customUnitID: string} & More>;

/**
 * Commands that change existing distance rates send CustomUnitRate[] under customUnitRateArray,
 * even for a single rate. Those that change the unit itself send it whole under customUnit, with
 * no separate customUnitID.
 */
type RateParameters = {
    [WRITE_COMMANDS.CREATE_POLICY_DISTANCE_RATE]: OfCustomUnit<{/** CustomUnitRate */ customUnitRate: JsonText}>;
    /**
     * Holds a list in spite of its singular name, and as a real array, not JSON.
     */
    [WRITE_COMMANDS.DELETE_POLICY_DISTANCE_RATES]: OfCustomUnit<{customUnitRateID: string[]}>;
    [WRITE_COMMANDS.SET_CUSTOM_UNIT_DEFAULT_CATEGORY]: OfCustomUnit<{category: string}>;
    /**
     * The key is plural and holds an array, whereas creating a distance rate sends one record
     * under customUnitRate.
     */
    [WRITE_COMMANDS.IMPORT_PER_DIEM_RATES]: OfCustomUnit<{/** CustomUnitRate[] */ customUnitRates: JsonText}>;
} & Record<
    Write<
        | 'SET_POLICY_DISTANCE_RATES_ENABLED'
        | 'UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE'
        | 'UPDATE_POLICY_DISTANCE_RATE_NAME'
        | 'UPDATE_POLICY_DISTANCE_RATE_VALUE'
        | 'UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE'
    >,
    OfCustomUnit<{/** CustomUnitRate[] */ customUnitRateArray: JsonText}>
> &
    Record<
        Write<'ENABLE_DISTANCE_REQUEST_TAX' | 'SET_POLICY_DISTANCE_RATES_UNIT' | 'UPDATE_WORKSPACE_CUSTOM_UNIT'>,
        OfPolicy<{/** CustomUnit */ customUnit: JsonText}>
    >;

/** Report fields travel whole, as PolicyReportField[]. */
type ReportFieldParameters = Record<
    Write<
        | 'CREATE_WORKSPACE_REPORT_FIELD'
        | 'CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE'
        | 'DELETE_POLICY_REPORT_FIELD'
        | 'ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE'
        | 'REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE'
        | 'UPDATE_WORKSPACE_REPORT_FIELD_INITIAL_VALUE'
    >,
    OfPolicy<{reportFields: JsonText}>
>;

/**
 * Exports send the workspace and nothing else, so there is no way here to ask for a part of the
 * data. The commands stand in the write table although they fetch a file.
 */
type DownloadParameters = Record<
    Write<
        | 'EXPORT_CATEGORIES_CSV'
        | 'EXPORT_MEMBERS_CSV'
        | 'EXPORT_MULTI_LEVEL_DEPENDENT_TAGS_CSV'
        | 'EXPORT_MULTI_LEVEL_INDEPENDENT_TAGS_CSV'
        | 'EXPORT_PER_DIEM_CSV'
        | 'EXPORT_TAGS_CSV'
    >,
    OfPolicy
>;

/**
 * None of these takes a policyID. A domain is named by its text or by domainAccountID, depending
 * on the command, so check which one applies before sharing code between them.
 */
type DomainParameters = {
    [WRITE_COMMANDS.ADD_DOMAIN_ADMIN]: {domainName: string; targetEmail: string};
    /**
     * The key is domain, not domainName as in the other commands here that send the name.
     */
    [SIDE_EFFECT_REQUEST_COMMANDS.GET_SCIM_TOKEN]: {domain: string};
    [WRITE_COMMANDS.SET_SAML_IDENTITY]: {domainName: string; metaIdentity: string};
    /**
     * Both IDs are numbers, so the compiler does not notice when they are swapped.
     */
    [WRITE_COMMANDS.SET_TECHNICAL_CONTACT_EMAIL]: {domainAccountID: number; technicalContactAccountID: number};
    /**
     * Wants the domain by account and by name, both required.
     */
    [WRITE_COMMANDS.TOGGLE_CONSOLIDATED_DOMAIN_BILLING]: {domainAccountID: number; domainName: string; enabled: boolean};
} & Record<Write<'UPDATE_SAML_ENABLED' | 'UPDATE_SAML_REQUIRED'>, {enabled: boolean; domainName: string}> &
    Record<
        Read<'GET_DOMAIN_VALIDATE_CODE' | 'GET_SAML_SETTINGS' | 'OPEN_DOMAIN_INITIAL_PAGE'> | Write<'CREATE_DOMAIN' | 'VALIDATE_DOMAIN'>,
        {domainName: string}
    >;

/**
 * The terms can go with a domain, a workspace, both or neither, as far as the type is concerned,
 * so that entry can't build on OfPolicy. A token needs the workspace.
 */
type TravelParameters = {
    [SIDE_EFFECT_REQUEST_COMMANDS.GENERATE_SPOTNANA_TOKEN]: OfPolicy;
    [SIDE_EFFECT_REQUEST_COMMANDS.ACCEPT_SPOTNANA_TERMS]: {domain?: string; policyID?: string};
} & Record<Write<'TRAVEL_SIGNUP_REQUEST'>, NoParameters>;

/**
 * A new group counts only once it is added to this intersection; until then index.ts does not find
 * its commands. As groups are intersected, a command listed in two of them needs the fields of
 * both.
 */
export type WorkspaceParameters = WorkspaceRecordParameters &
    MemberParameters &
    WorkflowParameters &
    RuleParameters &
    CategoryParameters &
    TagParameters &
    TaxParameters &
    RateParameters &
    ReportFieldParameters &
    DownloadParameters &
    DomainParameters &
    TravelParameters;
