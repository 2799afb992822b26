/*
 * Holds the workspace menu as one fixed, ordered list of rows and answers two questions about it.
 * listMenuRows narrows the list to what a login may see and what is switched on; hasRowError then
 * tells for one of those rows whether a change behind it was refused. Most of that is read from
 * the policy's own errorFields, through the names in a row's fields, and the rest from its
 * hasError. Faults that lie outside the policy come in as MenuFaults, so nothing here reads the
 * store itself.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {PlainTranslationKey} from '@/languages';
import {
    getDistanceRateCustomUnit,
    getPerDiemCustomUnit,
    getUberConnectionErrorDirectlyFromPolicy,
    isPolicyAdmin,
    isPolicyFeatureEnabled,
    type PolicyFeatureName,
    REPORT_FIELD_PREFIX,
    shouldShowEmployeeListError,
    shouldShowQBOReimbursableExportDestinationAccountError,
    shouldShowSyncError,
} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {Maybe, OfflineFeedback, Policy} from '@/types';

/**
 * The const assertion keeps the literal names, from which the icon type of a row is made. A row
 * with an icon that isn't listed here doesn't compile.
 */
export const MENU_ICONS = [
    'Accounting',
    'Building',
    'CalendarSolid',
    'Car',
    'Clipboard',
    'CreditCard',
    'Document',
    'Folder',
    'Gear',
    'InvoiceGeneric',
    'Luggage',
    'Receipt',
    'Tag',
    'Tax',
    'Users',
    'Wallet',
    'Workflows',
] as const;

/** What the rows' dots go by, beside the workspace itself. */
export type MenuFaults = {isSyncing: boolean; hasCategoryError: boolean; hasTagError: boolean; hasCardError: boolean};

/**
 * A row without a feature doesn't depend on a switch, and one without isForEverybody is for
 * admins. A row with neither fields nor hasError, such as travel, never gets a dot.
 */
export type WorkspaceMenuRow = {
    translationKey: PlainTranslationKey;
    icon: (typeof MENU_ICONS)[number];
    /**
     * This also serves as the row's identity: useNewRows compares rows by it, so two rows must not
     * share a screen.
     */
    screenName: string;
    /**
     * The rows are made once for all workspaces, so the ID is only filled in when the route is
     * asked for.
     */
    getRoute: (policyID: string) => string;
    /** The row is there while this is on. */
    feature?: PolicyFeatureName;
    /** Members without a say in the workspace see it too. */
    isForEverybody?: boolean;
    /** The page shows why a change of one of these was refused. */
    fields?: ReadonlyArray<keyof Policy>;
    /**
     * For errors that don't stand in errorFields under a name from fields, such as those on a
     * single tax or rate. It is only asked when fields have shown nothing.
     */
    hasError?: (policy: Policy, faults: MenuFaults) => boolean;
};

/**
 * These are the names of the switches, while WORKSPACE.MORE_FEATURES below is a screen. The last
 * row takes all of them as its fields except the one for report fields, which the reports row has
 * already. A refused areTagsEnabled therefore marks More features, and a refused
 * areReportFieldsEnabled marks Reports alone.
 */
const {MORE_FEATURES} = CONST.POLICY;
const {WORKSPACE} = SCREENS;

/**
 * Null and undefined are allowed, so that a unit or tax table the workspace doesn't have can be
 * passed on without a check.
 */
type Part = Maybe<OfflineFeedback & {errors?: object | null}>;
/**
 * Looks inside errorFields, because a field may still have an entry with no errors in it.
 * {errorFields: {rate: {}}} is not refused, {errorFields: {rate: {1: 'Refused'}}} is. A part that
 * isn't there has nothing refused.
 */
const isRefused = (part: Part) => !isEmptyObject(part?.errors) || Object.values(part?.errorFields ?? {}).some((errors) => !isEmptyObject(errors));
/**
 * Goes one level down, to the members of a record such as the taxes or rates by their keys. A
 * missing record counts as one without members.
 */
const isAnyRefused = (parts: Readonly<Record<string, Part>> | undefined) => Object.values(parts ?? {}).some(isRefused);

/**
 * The order here is the order of the menu, since listMenuRows only filters. An error may belong to
 * more than one row: defaultBillable is among the fields of the rules and, under a condition, also
 * marks the tags.
 */
const ROWS: readonly WorkspaceMenuRow[] = [
    {
        translationKey: 'workspace.common.profile',
        icon: 'Building',
        screenName: WORKSPACE.PROFILE,
        getRoute: ROUTES.WORKSPACE_OVERVIEW.getRoute,
        isForEverybody: true,
        fields: ['name', 'description', 'outputCurrency', 'address', 'avatarURL', 'type'],
    },
    {
        translationKey: 'workspace.common.members',
        icon: 'Users',
        screenName: WORKSPACE.MEMBERS,
        getRoute: ROUTES.WORKSPACE_MEMBERS.getRoute,
        isForEverybody: true,
        hasError: shouldShowEmployeeListError,
    },
    {
        translationKey: 'workspace.common.reports',
        icon: 'Document',
        screenName: WORKSPACE.REPORTS,
        getRoute: ROUTES.WORKSPACE_REPORTS.getRoute,
        fields: ['areReportFieldsEnabled', 'fieldList'],
        // One that could not be made is gone from the list, and has its reason there.
        hasError: ({fieldList = {}, errorFields}) =>
            isAnyRefused(fieldList) ||
            Object.entries(errorFields ?? {}).some(
                ([key, errors]) => (key.startsWith(REPORT_FIELD_PREFIX) || Object.hasOwn(fieldList, key)) && !isEmptyObject(errors),
            ),
    },
    {
        translationKey: 'workspace.common.workflows',
        icon: 'Workflows',
        screenName: WORKSPACE.WORKFLOWS,
        getRoute: ROUTES.WORKSPACE_WORKFLOWS.getRoute,
        feature: MORE_FEATURES.ARE_WORKFLOWS_ENABLED,
        fields: ['autoReporting', 'autoReportingFrequency', 'autoReportingOffset', 'approvalMode', 'reimbursementChoice', 'reimburser'],
    },
    {
        translationKey: 'workspace.common.rules',
        icon: 'Clipboard',
        screenName: WORKSPACE.RULES,
        getRoute: ROUTES.WORKSPACE_RULES.getRoute,
        feature: MORE_FEATURES.ARE_RULES_ENABLED,
        fields: [
            'maxExpenseAmount',
            'maxExpenseAmountNoReceipt',
            'maxExpenseAge',
            'prohibitedExpenses',
            'requireCompanyCardsEnabled',
            'isAttendeeTrackingEnabled',
            'customRules',
            'defaultBillable',
            'defaultReimbursable',
            'eReceipts',
            'preventSelfApproval',
            'autoApproval',
            'autoReimbursement',
            'shouldShowAutoApprovalOptions',
            'shouldShowAutoReimbursementLimitOption',
        ],
    },
    {
        translationKey: 'workspace.common.categories',
        icon: 'Folder',
        screenName: WORKSPACE.CATEGORIES,
        getRoute: ROUTES.WORKSPACE_CATEGORIES.getRoute,
        feature: MORE_FEATURES.ARE_CATEGORIES_ENABLED,
        fields: ['requiresCategory'],
        // Categories have records of their own, so their errors come in with the faults, while the
        // mccGroup entries are part of the policy and are looked through here.
        hasError: ({mccGroup}, {hasCategoryError}) => hasCategoryError || isAnyRefused(mccGroup),
    },
    {
        translationKey: 'workspace.common.tags',
        icon: 'Tag',
        screenName: WORKSPACE.TAGS,
        getRoute: ROUTES.WORKSPACE_TAGS.getRoute,
        feature: MORE_FEATURES.ARE_TAGS_ENABLED,
        fields: ['requiresTag', 'disabledFields'],
        // Billable by default counts for this row only while disabledFields has it set. With
        // {defaultBillable: true} there and an error on defaultBillable, the tags get a dot;
        // without that mark the same error leaves this row alone. While rules are on, their row
        // shows it in either case.
        hasError: ({disabledFields, errorFields}, {hasTagError}) =>
            hasTagError || !isEmptyObject(errorFields?.tags) || (!!disabledFields?.defaultBillable && !isEmptyObject(errorFields?.defaultBillable)),
    },
    {
        translationKey: 'workspace.common.taxes',
        icon: 'Tax',
        screenName: WORKSPACE.TAXES,
        getRoute: ROUTES.WORKSPACE_TAXES.getRoute,
        feature: MORE_FEATURES.ARE_TAXES_ENABLED,
        // Errors may lie on the tax table as a whole or on a single tax in it, and the first check
        // doesn't reach the second kind.
        hasError: ({taxRates}) => isRefused(taxRates) || isAnyRefused(taxRates?.taxes),
    },
    {
        translationKey: 'workspace.moreFeatures.companyCards.title',
        icon: 'CreditCard',
        screenName: WORKSPACE.COMPANY_CARDS,
        getRoute: ROUTES.WORKSPACE_COMPANY_CARDS.getRoute,
        feature: MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED,
        // Nothing in the policy is asked, as useMenuFaults has already worked the answer out for
        // this workspace.
        hasError: (_policy, {hasCardError}) => hasCardError,
    },
    {
        translationKey: 'workspace.moreFeatures.ledgerraCard.title',
        icon: 'Wallet',
        screenName: WORKSPACE.LEDGERRA_CARD,
        getRoute: ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute,
        feature: MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED,
    },
    {
        translationKey: 'workspace.common.distanceRates',
        icon: 'Car',
        screenName: WORKSPACE.DISTANCE_RATES,
        getRoute: ROUTES.WORKSPACE_DISTANCE_RATES.getRoute,
        feature: MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED,
        // The unit is looked up in the policy and may be missing, in which case both checks come
        // out false. A refusal on the unit itself and one on a single rate both count.
        hasError: (policy) => isRefused(getDistanceRateCustomUnit(policy)) || isAnyRefused(getDistanceRateCustomUnit(policy)?.rates),
    },
    {
        translationKey: 'workspace.common.perDiem',
        icon: 'CalendarSolid',
        screenName: WORKSPACE.PER_DIEM,
        getRoute: ROUTES.WORKSPACE_PER_DIEM.getRoute,
        feature: MORE_FEATURES.ARE_PER_DIEM_RATES_ENABLED,
        // Works as for the distance rates, but on the per diem unit, so an error on one of the two
        // units never marks the other's row.
        hasError: (policy) => isRefused(getPerDiemCustomUnit(policy)) || isAnyRefused(getPerDiemCustomUnit(policy)?.rates),
    },
    {
        translationKey: 'workspace.moreFeatures.travel.title',
        icon: 'Luggage',
        screenName: WORKSPACE.TRAVEL,
        getRoute: ROUTES.WORKSPACE_TRAVEL.getRoute,
        feature: MORE_FEATURES.IS_TRAVEL_ENABLED,
    },
    {
        translationKey: 'workspace.common.accounting',
        icon: 'Accounting',
        screenName: WORKSPACE.ACCOUNTING.ROOT,
        getRoute: ROUTES.POLICY_ACCOUNTING.getRoute,
        feature: MORE_FEATURES.ARE_CONNECTIONS_ENABLED,
        fields: ['connections'],
        // The policy alone can't tell whether a sync is running, so isSyncing is handed on from
        // the faults. The QuickBooks check stands apart from it and can mark the row on its own.
        hasError: (policy, {isSyncing}) => shouldShowSyncError(policy, isSyncing) || shouldShowQBOReimbursableExportDestinationAccountError(policy),
    },
    {
        translationKey: 'workspace.moreFeatures.receiptPartners.title',
        icon: 'Receipt',
        screenName: WORKSPACE.RECEIPT_PARTNERS,
        getRoute: ROUTES.WORKSPACE_RECEIPT_PARTNERS.getRoute,
        feature: MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED,
        // Either the connection's own error or a refused change to the Uber settings is enough. A
        // workspace without receipt partners passes undefined to isRefused, which is no refusal.
        hasError: (policy) => !!getUberConnectionErrorDirectlyFromPolicy(policy) || isRefused(policy.receiptPartners?.uber),
    },
    {
        translationKey: 'workspace.common.invoices',
        icon: 'InvoiceGeneric',
        screenName: WORKSPACE.INVOICES,
        getRoute: ROUTES.WORKSPACE_INVOICES.getRoute,
        feature: MORE_FEATURES.ARE_INVOICES_ENABLED,
        fields: ['invoice'],
        // Both details are kept inside invoice, but their errors stand in the policy's errorFields
        // under their own names. The 'invoice' entry in fields would miss them: an error on
        // companyName is found here, one on invoice there.
        hasError: ({errorFields}) => ['companyName', 'companyWebsite'].some((detail) => !isEmptyObject(errorFields?.[detail])),
    },
    {
        translationKey: 'workspace.moreFeatures.title',
        icon: 'Gear',
        screenName: WORKSPACE.MORE_FEATURES,
        getRoute: ROUTES.WORKSPACE_MORE_FEATURES.getRoute,
        fields: Object.values(MORE_FEATURES).filter((feature) => feature !== MORE_FEATURES.ARE_REPORT_FIELDS_ENABLED),
    },
];

/** The rows that somebody sees of a workspace, of what is switched on. */
export function listMenuRows(policy: Policy, login: string): WorkspaceMenuRow[] {
    // Asked once, before the filter, since the answer is the same for each row.
    const isAdmin = isPolicyAdmin(policy, login);
    // Two conditions must hold: the person may see the row, and its feature, if it has one, is on.
    // A member without admin rights is left with profile and members, whatever is switched on.
    return ROWS.filter(({feature, isForEverybody}) => (isAdmin || isForEverybody) && (!feature || isPolicyFeatureEnabled(policy, feature)));
}

/** Whether a row has a red dot: something on its page was refused. */
export function hasRowError({fields = [], hasError}: WorkspaceMenuRow, policy: Policy, faults: MenuFaults): boolean {
    // Stops at the first field with errors and asks hasError only if there is none. With {name:
    // {1: 'Refused'}} in errorFields the profile row is marked by its first field. It doesn't
    // check whether the row is visible, so callers should pass rows from listMenuRows.
    return fields.some((field) => !isEmptyObject(policy.errorFields?.[field])) || !!hasError?.(policy, faults);
}
