/*
 * Opens pages that edit stored values, changes the record underneath as another person would,
 * presses Save and checks what is sent. The FORMS table gives, for each form, the pages that use
 * it, the change that arrives and optionally what is typed; the loop at the end turns each entry
 * into one or two page cases. The records come from getRecords and the shared object of stored
 * values, and the params must name ids that exist there. The changes are functions, so they run as
 * a step while the page is open, not when the table is built.
 */
import type {ComponentType, JSXElementConstructor} from 'react';
import {CONST} from '@/CONST';
import {CurrentUserPersonalDetailsContext} from '@/hooks/account/useCurrentUserPersonalDetails';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey, type MergeInput, memberKey, useKorund} from '@/korund';
import {PrivateNotesEditPage} from '@/pages/chat/notes';
import {EditReportFieldPage} from '@/pages/chat/reportFields/EditReportFieldPage';
import {NamePage as ChatNamePage, ReportDescriptionPage} from '@/pages/chat/settings';
import {IOURequestStepDate, IOURequestStepDescription, IOURequestStepMerchant} from '@/pages/expenseFlow/fields';
import {DateOfBirthPage, DisplayNamePage, LegalNamePage, PersonalAddressPage, PhoneNumberPage, StatusPage} from '@/pages/settings/profilePages';
import {TaskTitlePage} from '@/pages/tasks/TaskTitlePage';
import * as NetSuite from '@/pages/workspace/accounting/netsuite';
import * as SageIntacct from '@/pages/workspace/accounting/sageIntacct';
import * as Categories from '@/pages/workspace/categories';
import * as CompanyCards from '@/pages/workspace/companyCards';
import * as Invoices from '@/pages/workspace/invoices';
import * as LedgerraCards from '@/pages/workspace/ledgerraCard';
import * as Members from '@/pages/workspace/members';
import * as Overview from '@/pages/workspace/overview';
import * as Rates from '@/pages/workspace/rates';
import * as ReportFields from '@/pages/workspace/reportFields';
import * as Rules from '@/pages/workspace/rules';
import * as Tags from '@/pages/workspace/tags';
import * as Taxes from '@/pages/workspace/taxes';
import type {Card, Policy} from '@/types';
import {aGroup, anExpense, anExpenseAction, anExpenseChat, anExpenseReport, aRoom, aTask, aThread, aWorkspace, BEN, STATE, WORKSPACE_ID} from '../builders';
import {ADA} from '../builders/people';
import {type PageCase, testPages} from './testPages';

// Two people have the same form open. One saves, and then the other.

jest.mock('@/components/kit/overlays/DiscardChangesConfirmation', () => ({DiscardChangesConfirmation: () => null}));

/**
 * The keys of the forms without their drafts: the template type drops each name that ends in
 * _DRAFT.
 */
type FormName = Exclude<keyof typeof KORUNDKEYS.FORMS, `${string}_DRAFT`>;

type Form = {
    /**
     * Pages with quite different props have to fit in one list. A constructor that takes never
     * accepts them, at the price that params are not checked against the page.
     */
    Page: JSXElementConstructor<never>;
    /**
     * What the route would hand to the page. Ids and indexes are strings here, as in a path, even
     * where the record holds a number.
     */
    params?: object;
    /** What the workspace needs for it. */
    workspace?: Partial<Policy>;
    /** Closes what opens by itself above the form. */
    first?: string;
    /** What somebody else saves while the form is open. */
    others: () => unknown;
    /** Then this is typed, and only this is sent. */
    type?: string;
    /**
     * One entry of the list of expected commands: its name and the parameters to look for. It
     * works only together with type; if one of the two is missing, the loop leaves the second case
     * out without a complaint.
     */
    sends?: PageCase[3][number];
};

/** Nothing is stored behind these: they make something, ask or search. A new form stands here or in the table, or it doesn't compile. */
type AskingForm =
    | 'MERGE_ACCOUNT_DETAILS_FORM'
    | 'VALIDATE_CODE_FORM'
    | 'VALIDATE_TFA_CODE_FORM'
    | 'CLOSE_ACCOUNT_FORM'
    | 'EXIT_SURVEY_RESPONSE_FORM'
    | 'PERSONAL_DETAILS_FORM'
    | 'NEW_CONTACT_METHOD_FORM'
    | 'SETTINGS_STATUS_CLEAR_DATE_FORM'
    | 'I_KNOW_A_TEACHER_FORM'
    | 'INTRO_SCHOOL_PRINCIPAL_FORM'
    | 'NEW_ROOM_FORM'
    | 'NEW_TASK_FORM'
    | 'MONEY_REQUEST_AMOUNT_FORM'
    | 'MONEY_REQUEST_COMPANY_INFO_FORM'
    | 'MONEY_REQUEST_SUBRATE_FORM'
    | 'MONEY_REQUEST_TIME_FORM'
    | 'MONEY_REQUEST_HOLD_FORM'
    | 'MONEY_REQUEST_REJECT_FORM'
    | 'SPLIT_EXPENSE_DATE_FORM'
    | 'WAYPOINT_FORM'
    | 'SEARCH_ADVANCED_FILTERS_FORM'
    | 'SEARCH_SAVED_SEARCH_RENAME_FORM'
    | 'CREATE_DOMAIN_FORM'
    | 'POLICY_CREATE_DISTANCE_RATE_FORM'
    | 'WORKSPACE_CONFIRMATION_FORM'
    | 'WORKSPACE_DUPLICATE_FORM'
    | 'WORKSPACE_INVITE_MESSAGE_FORM'
    | 'WORKSPACE_NEW_TAX_FORM'
    | 'NETSUITE_CUSTOM_LIST_ADD_FORM'
    | 'NETSUITE_CUSTOM_SEGMENT_ADD_FORM'
    | 'NETSUITE_CUSTOM_FIELD_FORM'
    | 'NETSUITE_TOKEN_INPUT_FORM'
    | 'SAGE_INTACCT_CREDENTIALS_FORM'
    | 'ADD_NEW_CARD_FEED_FORM'
    | 'ADD_PAYMENT_CARD_FORM'
    | 'CHANGE_BILLING_CURRENCY_FORM'
    | 'ENABLE_GLOBAL_REIMBURSEMENTS'
    | 'ENTER_SINGER_INFO_FORM'
    | 'INTERNATIONAL_BANK_ACCOUNT_FORM'
    | 'ISSUE_NEW_LEDGERRA_CARD_FORM'
    | 'PERSONAL_BANK_ACCOUNT_FORM'
    | 'REIMBURSEMENT_ACCOUNT_FORM'
    | 'REPORT_PHYSICAL_CARD_FORM'
    | 'REPORT_VIRTUAL_CARD_FRAUD'
    | 'SUBSCRIPTION_SIZE_FORM'
    | 'WALLET_ADDITIONAL_DETAILS'
    | 'ONBOARDING_PERSONAL_DETAILS_FORM'
    | 'ONBOARDING_WORKSPACE_DETAILS_FORM'
    | 'ONBOARDING_WORK_EMAIL_FORM'
    | 'TRAVEL_WORKSPACE_ADDRESS_FORM'
    | 'TEXT_PICKER_MODAL_FORM'
    | 'DEBUG_DETAILS_FORM';

const {COLLECTION} = KORUNDKEYS;
/**
 * Renamed because STATE is already imported from the builders for the states of reports.
 */
const {LIMIT_TYPES, STATE: CARD_STATE} = CONST.LEDGERRA_CARD;
/**
 * One number ties the cards together: it is the workspace's account, the fund of each card and a
 * part of the storage keys below. If one of them differed, the pages would look under another key.
 */
const FUND = 7001;
const {VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
/**
 * The settings of the company card feeds, such as nicknames and closing dates, lie under the fund
 * alone.
 */
const FEED = memberKey(COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, FUND);
/**
 * The key is the fund, an underscore and the bank, so it begins with 7001_. The route in OF_CARD
 * names the same feed the other way round, as the bank, a hash sign and 7001.
 */
const FEED_CARDS = memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `${FUND}_${VISA}`);
/**
 * The same fund with the other bank, so cards of both kinds can be stored side by side.
 */
const OWN_CARDS = memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `${FUND}_${CONST.LEDGERRA_CARD.BANK}`);
/**
 * A card of the company feed unless the fields say otherwise. The spread is shallow: whoever
 * passes nameValuePairs replaces the title, the limit and the rest together.
 */
const aCard = (fields: Partial<Card>): Card => ({
    cardID: 7,
    accountID: BEN.accountID,
    fundID: FUND,
    state: CARD_STATE.OPEN,
    bank: VISA,
    availableSpend: 3000,
    nameValuePairs: {cardTitle: 'Fuel', limitType: LIMIT_TYPES.SMART, unapprovedExpenseLimit: 8000, isVirtual: true},
    ...fields,
});
/**
 * A line break separates the two lines of the street. The other person's change puts a street of
 * one line in its place, and 2 Side St is then what has to be sent.
 */
const ADDRESS = {street: '1 Main St\nFloor 2', city: 'Austin', state: 'TX', zip: '78701', country: 'US', current: true};

/**
 * The starting point for the workspace pages. The features are switched on for the pages that
 * belong to them, and each value that somebody else changes has a different one here:
 * maxExpenseAge is 90 and becomes 30, the name of the tax goes from Tax to VAT. Equal values would
 * let a case pass without testing anything. The street ends in a line break because an empty
 * second line is stored that way, and the address case expects the break to be sent again.
 */
const workspace: Partial<Policy> = {
    type: CONST.POLICY.TYPE.CORPORATE,
    workspaceAccountID: FUND,
    description: 'We build',
    customRules: 'No taxis',
    address: {addressStreet: '1 Main St\n', city: 'Austin', state: 'TX', zipCode: '78701', country: 'US'},
    invoice: {companyName: 'Acme', companyWebsite: 'https://acme.dev'},
    areCategoriesEnabled: true,
    areTagsEnabled: true,
    areRulesEnabled: true,
    areInvoicesEnabled: true,
    areReportFieldsEnabled: true,
    areDistanceRatesEnabled: true,
    arePerDiemRatesEnabled: true,
    areCompanyCardsEnabled: true,
    areLedgerraCardsEnabled: true,
    maxExpenseAge: 90,
    maxExpenseAmount: 2000,
    maxExpenseAmountNoReceipt: 1000,
    autoApproval: {limit: 10_000, auditRate: 0.05},
    autoReimbursement: {limit: 10_000},
    tax: {trackingEnabled: true},
    taxRates: {name: 'Tax', defaultExternalID: 'LOW', foreignTaxDefault: 'LOW', taxes: {LOW: {name: 'Low', value: '5%'}, HIGH: {name: 'High', value: '20%'}}},
    customUnits: {
        D: {
            customUnitID: 'D',
            name: 'Distance',
            attributes: {unit: 'mi', taxEnabled: true},
            rates: {car: {customUnitRateID: 'car', name: 'Car', rate: 70, currency: 'USD', enabled: true, attributes: {taxClaimablePercentage: 0.5}}},
        },
        P: {
            customUnitID: 'P',
            name: 'Per Diem International',
            rates: {no: {customUnitRateID: 'no', name: 'Norway', currency: 'NOK', subRates: [{id: 'n1', name: 'Full day', rate: 80_000}]}},
        },
    },
    fieldList: {
        text_title: {fieldID: 'text_title', name: 'title', type: 'formula', target: 'expense', defaultValue: '{report:type}', deletable: true},
        client: {fieldID: 'client', name: 'Client', type: 'text', target: 'expense', defaultValue: 'Acme', deletable: false},
    },
};

/**
 * An open report that belongs to Ada, who is also the one editing. The expense, its action and the
 * thread are each built from the one before, so their ids fit together and this order has to stay.
 */
const report = anExpenseReport({...STATE.open, ownerAccountID: ADA.accountID});
const expense = anExpense(report);
const action = anExpenseAction(expense, {actorAccountID: ADA.accountID});
/**
 * The expense pages are opened with the id of this thread, not with that of the report.
 */
const thread = aThread(report, action);

/**
 * Builds the records for one case. The additions replace whole top-level fields of the workspace,
 * which suits the accounting cases, as they only add connections. The params in the table call the
 * room 4, the group 2 and the task 10; these ids come from the builders, so a new default there
 * has to be followed here. The category limit of 2000 is in cents: the case that types 30 expects
 * 3000 to be sent.
 */
const getRecords = (more: Partial<Policy> = {}) => ({
    workspaces: [aWorkspace({...workspace, ...more})],
    categories: {[WORKSPACE_ID]: {Food: {name: 'Food', enabled: true, maxExpenseAmount: 2000, commentHint: 'Who was there?', 'GL Code': '4711'}}},
    tags: {[WORKSPACE_ID]: {Tag: {name: 'Tag', orderWeight: 0, required: false, tags: {Shop: {name: 'Shop', enabled: true, 'GL Code': '12'}}}}},
    reports: [
        aRoom({description: 'First', privateNotes: {[ADA.accountID]: {note: 'First'}}}),
        aGroup({ownerAccountID: ADA.accountID, reportName: 'Trio', participants: aRoom().participants}),
        aTask({ownerAccountID: ADA.accountID, parentReportID: '4', description: 'First'}),
        anExpenseChat({ownerAccountID: ADA.accountID}),
        report,
        thread,
    ],
    expenses: [expense],
    actions: {[report.reportID]: [action]},
});

/**
 * Stored values that getRecords has no place for, given by their full keys. This is the state
 * before the change, whereas the field of the same name in a form is the change itself. The
 * loading flags are false, so notes, feeds and card settings count as loaded. Card 7 stands in
 * both card lists, once for each bank, which lets OF_CARD serve the pages of both kinds.
 */
const others = {
    [KORUNDKEYS.ACCOUNT]: {primaryLogin: ADA.login, validated: true},
    [KORUNDKEYS.PRIVATE_PERSONAL_DETAILS]: {
        legalFirstName: 'Ada',
        legalLastName: 'Novak',
        dob: '1990-01-01',
        phoneNumber: '+12025550100',
        addresses: [ADDRESS],
    },
    [memberKey(COLLECTION.REPORT_METADATA, '4')]: {isLoadingPrivateNotes: false},
    [memberKey(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, FUND)]: {paymentBankAccountID: 1, preferredPolicy: WORKSPACE_ID, isLoading: false},
    [FEED]: {isLoading: false, settings: {companyCards: {[VISA]: {statementPeriodEndDay: 9}}, companyCardNicknames: {[VISA]: 'Field'}}},
    [FEED_CARDS]: {7: aCard({}), cardList: {}},
    [OWN_CARDS]: {7: aCard({bank: CONST.LEDGERRA_CARD.BANK})},
};

/**
 * Returns a function and changes nothing yet; the merge runs when the page case reaches that step.
 * It also hands back the result of the merge, so the caller can wait for it. The comma after Value
 * is needed in a tsx file, where the bracket would otherwise be read as the start of an element.
 */
const merges =
    <Value,>(key: KorundKey<Value>, change: MergeInput<Value>) =>
    () =>
        Korund.merge(key, change);
/**
 * The change is checked against the type of a workspace, so a misspelt field doesn't compile. The
 * helpers below that take a plain object give up that check for shorter entries in the table.
 */
const inWorkspace = (change: MergeInput<Policy>) => merges(memberKey(COLLECTION.POLICY, WORKSPACE_ID), change);
/**
 * Takes the id as well, because the table changes the room, the group, the task and the expense
 * report.
 */
const inReport = (reportID: string, change: object) => merges(memberKey(COLLECTION.REPORT, reportID), change);
/**
 * Tied to Food, the one category in getRecords. A change of commentHint leaves its limit and its
 * code as they were.
 */
const inCategory = (change: object) => merges(memberKey(COLLECTION.POLICY_CATEGORIES, WORKSPACE_ID), {Food: change});
/**
 * Wraps the change for the tag Shop in the list Tag, so {'GL Code': '13'} arrives as {Tag: {tags:
 * {Shop: {'GL Code': '13'}}}}. The case for the tag's name switches the tag off instead of
 * renaming it, so Save must not bring back a neighbouring value either.
 */
const inTag = (change: object) => merges(memberKey(COLLECTION.POLICY_TAGS, WORKSPACE_ID), {Tag: {tags: {Shop: change}}});
/**
 * The changed date and merchant are written to the modified fields, beside the values the expense
 * was made with.
 */
const inExpense = (change: object) => merges(memberKey(COLLECTION.TRANSACTION, expense.transactionID), change);
/**
 * The public details are one record for everybody, keyed by account, so the change has to be
 * placed under Ada's id. Her private details, in contrast, are a record of their own.
 */
const inOwnDetails = (change: object) => merges(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[ADA.accountID]: change});
const inPrivateDetails = (change: object) => merges(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, change);

/** The page as the person sees it whose profile it is. */
function asAda<Props extends object>(Page: ComponentType<Props>) {
    // A component of its own, made once when the table is built. If asAda were called during
    // rendering, each render would bring a new component type, and React would mount the page anew
    // and lose what was typed.
    return function OwnPage(props: Props) {
        // Subscribes to the list instead of reading it once, so that a change by somebody else
        // reaches the open page through the context.
        const [people] = useKorund(KORUNDKEYS.PERSONAL_DETAILS_LIST);
        const details = people?.[ADA.accountID];
        // Nothing is rendered until the details are there, so the form never begins with empty
        // names. The login doubles as the email, which the context holds in addition.
        return details ? (
            <CurrentUserPersonalDetailsContext value={{...details, email: details.login}}>
                <Page {...props} />
            </CurrentUserPersonalDetailsContext>
        ) : null;
    };
}

/**
 * Shared by the steps for date, description and merchant. The action is edit, so they change a
 * stored expense and not a draft.
 */
const OF_EXPENSE = {action: 'edit', iouType: 'submit', transactionID: expense.transactionID, reportID: thread.reportID, backTo: '/r/1'};
const OF_CATEGORY = {categoryName: 'Food'};
/**
 * The index of the tag list is a string because it comes from the route. It matches orderWeight 0
 * in getRecords.
 */
const OF_TAG = {orderWeight: '0', tagName: 'Shop'};
/**
 * The feed is written as the bank, a hash sign and the fund. Both parts must agree with the keys
 * of the card lists, or card 7 isn't found.
 */
const OF_CARD = {cardID: '7', feed: `${VISA}#${FUND}`};

/**
 * The smallest connection for the form id page: the reimbursable expense report has the id 31, and
 * the other person makes it 32. The ids lie under options, not under the config beside it.
 */
const netsuite = {
    config: {autoSync: {enabled: false}},
    options: {config: {customFormIDOptions: {enabled: true, reimbursable: {expenseReport: '31'}}}, data: {}},
};
/**
 * The constant assertion keeps TAG as a literal, since the type of the mapping doesn't accept just
 * any string.
 */
const intacct = {config: {mappings: {dimensions: [{dimension: 'Grant', mapping: 'TAG' as const}]}}, data: {}};
/**
 * Writes the list with a complete dimension, name included, because the page finds its dimension
 * by the name Grant. The cast is needed as the change carries only this small part of a
 * connection.
 */
const inIntacct = (dimension: object) => inWorkspace({connections: {intacct: {config: {mappings: {dimensions: [dimension]}}}}} as MergeInput<Policy>);

/**
 * A form that is listed here and among the asking forms doesn't compile either, as its key is then
 * one too many. The value is a list because pages can share a form: HOME_ADDRESS_FORM serves a
 * person's address and a workspace's, EDIT_TASK_FORM a title and a description. Take
 * DISPLAY_NAME_FORM: King is typed as the last name, then the first name becomes Augusta
 * elsewhere, and Save must send Augusta King. Sending Ada King would undo what the other person
 * saved. Pages with one field usually have no typed case, since there is no second value to keep.
 */
const FORMS: Record<Exclude<FormName, AskingForm>, readonly Form[]> = {
    // Profile
    DISPLAY_NAME_FORM: [
        {
            Page: asAda(DisplayNamePage),
            others: inOwnDetails({firstName: 'Augusta'}),
            type: 'textbox Last name = King',
            sends: ['UpdateDisplayName', {firstName: 'Augusta', lastName: 'King'}],
        },
    ],
    LEGAL_NAME_FORM: [
        {
            Page: LegalNamePage,
            others: inPrivateDetails({legalLastName: 'King'}),
            type: 'textbox Legal first name = Augusta',
            sends: ['UpdateLegalName', {legalFirstName: 'Augusta', legalLastName: 'King'}],
        },
    ],
    DATE_OF_BIRTH_FORM: [{Page: DateOfBirthPage, others: inPrivateDetails({dob: '1991-02-02'})}],
    PHONE_NUMBER_FORM: [{Page: PhoneNumberPage, others: inPrivateDetails({phoneNumber: '+12025550111'})}],
    HOME_ADDRESS_FORM: [
        {
            Page: PersonalAddressPage,
            others: inPrivateDetails({addresses: [{...ADDRESS, street: '2 Side St'}]}),
            type: 'textbox City = Dallas',
            sends: ['UpdateHomeAddress', {homeAddressStreet: '2 Side St', homeAddressCity: 'Dallas'}],
        },
        {
            Page: Overview.WorkspaceOverviewAddressPage,
            others: inWorkspace({address: {addressStreet: '2 Side St\n'}}),
            type: 'textbox City = Dallas',
            sends: ['UpdatePolicyAddress', {'data[addressStreet]': '2 Side St\n', 'data[city]': 'Dallas'}],
        },
    ],
    SETTINGS_STATUS_SET_FORM: [
        {
            Page: asAda(StatusPage),
            others: inOwnDetails({status: {text: 'Away', emojiCode: '🌴', clearAfter: ''}}),
            type: 'textbox Message = Back soon',
            sends: ['UpdateStatus', {text: 'Back soon', emojiCode: '🌴'}],
        },
    ],

    // Chats, tasks and reports
    ROOM_NAME_FORM: [{Page: ChatNamePage, params: {reportID: '4'}, others: inReport('4', {reportName: '#ideas'})}],
    NEW_CHAT_NAME_FORM: [{Page: ChatNamePage, params: {reportID: '2'}, others: inReport('2', {reportName: 'Quartet'})}],
    REPORT_DESCRIPTION_FORM: [
        {
            Page: ReportDescriptionPage,
            params: {reportID: '4'},
            others: inReport('4', {description: '<strong>Second</strong>'}),
            type: 'textbox Room description = Third',
            sends: ['UpdateRoomDescription', {description: 'Third'}],
        },
    ],
    PRIVATE_NOTES_FORM: [
        {
            Page: asAda(PrivateNotesEditPage),
            params: {reportID: '4', accountID: String(ADA.accountID)},
            others: inReport('4', {privateNotes: {[ADA.accountID]: {note: 'Second'}}}),
        },
    ],
    EDIT_TASK_FORM: [
        {Page: TaskTitlePage, params: {reportID: '10'}, others: inReport('10', {reportName: 'Order ink'})},
        {Page: ReportDescriptionPage, params: {reportID: '10'}, others: inReport('10', {description: 'Second'})},
    ],
    REPORT_FIELDS_EDIT_FORM: [
        {Page: EditReportFieldPage, params: {reportID: report.reportID, fieldID: 'text_title'}, others: inReport(report.reportID, {reportName: 'April'})},
        {
            Page: EditReportFieldPage,
            params: {reportID: report.reportID, fieldID: 'client'},
            others: inReport(report.reportID, {fieldList: {ledgerra_client: {fieldID: 'client', name: 'Client', type: 'text', value: 'Umbrella'}}}),
        },
    ],

    // Expenses
    MONEY_REQUEST_DATE_FORM: [{Page: IOURequestStepDate, first: 'button 1', params: OF_EXPENSE, others: inExpense({modifiedCreated: '2024-02-02'})}],
    MONEY_REQUEST_DESCRIPTION_FORM: [{Page: IOURequestStepDescription, params: OF_EXPENSE, others: inExpense({comment: {comment: 'Dinner'}})}],
    MONEY_REQUEST_MERCHANT_FORM: [{Page: IOURequestStepMerchant, params: OF_EXPENSE, others: inExpense({modifiedMerchant: 'Bakery'})}],

    // Workspaces
    WORKSPACE_SETTINGS_FORM: [{Page: Overview.WorkspaceNamePage, others: inWorkspace({name: 'Atelier'})}],
    WORKSPACE_DESCRIPTION_FORM: [{Page: Overview.WorkspaceOverviewDescriptionPage, others: inWorkspace({description: 'We paint'})}],
    WORKSPACE_MEMBER_CUSTOM_FIELD_FORM: [
        {
            Page: Members.WorkspaceMemberCustomFieldPage,
            params: {accountID: String(BEN.accountID), customFieldType: 'customField1'},
            others: inWorkspace({employeeList: {[BEN.login]: {employeeUserID: '77'}}}),
        },
    ],
    WORKSPACE_INVOICES_COMPANY_NAME_FORM: [{Page: Invoices.WorkspaceInvoicingDetailsName, others: inWorkspace({invoice: {companyName: 'Umbrella'}})}],
    WORKSPACE_INVOICES_COMPANY_WEBSITE_FORM: [
        {Page: Invoices.WorkspaceInvoicingDetailsWebsite, others: inWorkspace({invoice: {companyWebsite: 'https://umbrella.dev'}})},
    ],
    WORKSPACE_CATEGORY_FORM: [{Page: Categories.CategoryGLCodePage, params: OF_CATEGORY, others: inCategory({'GL Code': '4712'})}],
    WORKSPACE_CATEGORY_DESCRIPTION_HINT_FORM: [{Page: Categories.CategoryDescriptionHintPage, params: OF_CATEGORY, others: inCategory({commentHint: 'Why?'})}],
    WORKSPACE_CATEGORY_FLAG_AMOUNTS_OVER_FORM: [
        {
            Page: Categories.CategoryFlagAmountsOverPage,
            params: OF_CATEGORY,
            others: inCategory({expenseLimitType: 'daily'}),
            type: 'textbox Amount = 30',
            sends: ['SetPolicyCategoryMaxAmount', {maxExpenseAmount: 3000, expenseLimitType: 'daily'}],
        },
    ],
    WORKSPACE_TAG_FORM: [{Page: Tags.TagGLCodePage, params: OF_TAG, others: inTag({'GL Code': '13'})}],
    POLICY_TAG_NAME_FORM: [{Page: Tags.WorkspaceEditTagsPage, params: OF_TAG, others: inTag({enabled: false})}],
    WORKSPACE_TAX_NAME_FORM: [{Page: Taxes.NamePage, params: {taxID: 'LOW'}, others: inWorkspace({taxRates: {taxes: {LOW: {name: 'Reduced'}}}})}],
    WORKSPACE_TAX_VALUE_FORM: [{Page: Taxes.ValuePage, params: {taxID: 'LOW'}, others: inWorkspace({taxRates: {taxes: {LOW: {value: '7%'}}}})}],
    WORKSPACE_TAX_CODE_FORM: [{Page: Taxes.WorkspaceTaxCodePage, params: {taxID: 'LOW'}, others: inWorkspace({taxRates: {taxes: {LOW: {value: '7%'}}}})}],
    WORKSPACE_TAX_CUSTOM_NAME_FORM: [{Page: Taxes.WorkspaceTaxesSettingsCustomTaxName, others: inWorkspace({taxRates: {name: 'VAT'}})}],
    POLICY_DISTANCE_RATE_EDIT_FORM: [
        {Page: Rates.PolicyDistanceRateEditPage, params: {rateID: 'car'}, others: inWorkspace({customUnits: {D: {rates: {car: {rate: 95}}}}})},
    ],
    POLICY_DISTANCE_RATE_NAME_EDIT_FORM: [
        {Page: Rates.PolicyDistanceRateNameEditPage, params: {rateID: 'car'}, others: inWorkspace({customUnits: {D: {rates: {car: {name: 'Bike'}}}}})},
    ],
    POLICY_DISTANCE_RATE_TAX_RECLAIMABLE_ON_EDIT_FORM: [
        {
            Page: Rates.PolicyDistanceRateTaxReclaimableEditPage,
            params: {rateID: 'car'},
            others: inWorkspace({customUnits: {D: {rates: {car: {attributes: {taxClaimablePercentage: 0.25}}}}}}),
        },
    ],
    WORKSPACE_PER_DIEM_FORM: [
        {
            Page: Rates.EditPerDiemAmountPage,
            params: {rateID: 'no', subRateID: 'n1'},
            others: inWorkspace({customUnits: {P: {rates: {no: {subRates: [{id: 'n1', name: 'Full day', rate: 90_000}]}}}}}),
        },
    ],
    WORKSPACE_REPORT_FIELDS_FORM: [
        {
            Page: ReportFields.ReportFieldsInitialValuePage,
            params: {reportFieldID: 'client'},
            others: inWorkspace({fieldList: {client: {defaultValue: 'Umbrella'}}}),
        },
    ],
    RULES_AUTO_APPROVE_REPORTS_UNDER_FORM: [{Page: Rules.RulesAutoApproveReportsUnderPage, others: inWorkspace({autoApproval: {limit: 5000}})}],
    RULES_AUTO_PAY_REPORTS_UNDER_FORM: [{Page: Rules.RulesAutoPayReportsUnderPage, others: inWorkspace({autoReimbursement: {limit: 5000}})}],
    RULES_RANDOM_REPORT_AUDIT_FORM: [{Page: Rules.RulesRandomReportAuditPage, others: inWorkspace({autoApproval: {auditRate: 0.5}})}],
    RULES_CUSTOM_FORM: [{Page: Rules.RulesCustomPage, others: inWorkspace({customRules: 'No <strong>trains</strong>'})}],
    RULES_CUSTOM_NAME_FORM: [{Page: Rules.ReportsDefaultTitlePage, others: inWorkspace({fieldList: {text_title: {defaultValue: '{report:id}'}}})}],
    RULES_MAX_EXPENSE_AGE_FORM: [{Page: Rules.RulesMaxExpenseAgePage, others: inWorkspace({maxExpenseAge: 30})}],
    RULES_MAX_EXPENSE_AMOUNT_FORM: [{Page: Rules.RulesMaxExpenseAmountPage, others: inWorkspace({maxExpenseAmount: 5000})}],
    RULES_REQUIRED_RECEIPT_AMOUNT_FORM: [{Page: Rules.RulesReceiptRequiredAmountPage, others: inWorkspace({maxExpenseAmountNoReceipt: 5000})}],

    // Accounting and cards
    NETSUITE_CUSTOM_FORM_ID_FORM: [
        {
            Page: NetSuite.NetSuiteCustomFormIDPage,
            params: {expenseType: 'reimbursable'},
            workspace: {areConnectionsEnabled: true, connections: {netsuite}},
            others: inWorkspace({connections: {netsuite: {options: {config: {customFormIDOptions: {reimbursable: {expenseReport: '32'}}}}}}}),
        },
    ],
    SAGE_INTACCT_DIMENSION_FORM: [
        {
            Page: SageIntacct.SageIntacctEditUserDimensionPage,
            params: {dimensionName: 'Grant'},
            workspace: {areConnectionsEnabled: true, connections: {intacct}},
            others: inIntacct({dimension: 'Grant', mapping: 'REPORT_FIELD'}),
        },
    ],
    WORKSPACE_COMPANY_CARD_FEED_NAME_FORM: [
        {
            Page: CompanyCards.WorkspaceCompanyCardsSettingsFeedNamePage,
            params: OF_CARD,
            others: merges(FEED, {settings: {companyCardNicknames: {[VISA]: 'Office'}}}),
        },
    ],
    WORKSPACE_COMPANY_CARD_EDIT_NAME_FORM: [
        {Page: CompanyCards.WorkspaceCompanyCardEditCardNamePage, params: OF_CARD, others: merges(FEED_CARDS, {7: {nameValuePairs: {cardTitle: 'Props'}}})},
    ],
    EDIT_LEDGERRA_CARD_NAME_FORM: [
        {Page: LedgerraCards.WorkspaceEditCardNamePage, params: OF_CARD, others: merges(OWN_CARDS, {7: {nameValuePairs: {cardTitle: 'Props'}}})},
    ],
    EDIT_LEDGERRA_CARD_LIMIT_FORM: [
        {Page: LedgerraCards.WorkspaceEditCardLimitPage, params: OF_CARD, others: merges(OWN_CARDS, {7: {nameValuePairs: {unapprovedExpenseLimit: 9000}}})},
    ],
};

/** Choices that a button saves. They have no form. */
const CHOICES: readonly Form[] = [
    {
        Page: CompanyCards.WorkspaceCompanyCardStatementCloseDatePage,
        params: OF_CARD,
        others: merges(FEED, {settings: {companyCards: {[VISA]: {statementPeriodEndDay: CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE.LAST_DAY_OF_MONTH}}}}),
    },
];

// Each entry becomes a group that is named after its form. CHOICES joins as one more group under
// its own name, which lets the pages without a form run through the same cases.
describe.each(Object.entries({...FORMS, CHOICES}))('%s', (_name, forms) => {
    // The change is renamed because the stored values of the same name are needed in the call
    // below.
    for (const {Page, params, workspace: more, first, others: change, type, sends} of forms) {
        // The records are passed as a function, so they are built on request with the additions of
        // this form, and not once for the whole table.
        testPages({records: () => getRecords(more), others, params}, [
            ['what somebody else has saved stays', Page, [...(first ? [first] : []), change, 'button Save'], [], /./],
            ...(type && sends ? [['only what was typed is new', Page, [type, change, 'button Save'], [sends], /./] as const] : []),
        ]);
    }
});
