// Which filters there are, what they are called, and which of them each kind of result has.
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {isFilterSupported} from '@/libs/model/SearchQueryUtils';
import type {SearchDataType} from '@/types';

const {DATA_TYPES, SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT} = CONST.SEARCH;

/**
 * The keys of this object make up FilterKey, and satisfies checks each name against the
 * translations without widening those keys. An entry here gives a filter its name only: it gets a
 * row once it also stands in one of the lists below. Feed has a name but no row, because it is
 * chosen with the cards.
 */
export const FILTER_NAMES = {
    [ROOT.TYPE]: 'common.type',
    [ROOT.GROUP_BY]: 'search.groupBy',
    [FILTER.ACTION]: 'common.action',
    [FILTER.AMOUNT]: 'iou.amount',
    [FILTER.APPROVED]: 'search.filters.approved',
    [FILTER.ASSIGNEE]: 'common.assignee',
    [FILTER.ATTENDEE]: 'iou.attendees',
    [FILTER.BILLABLE]: 'search.filters.billable',
    [FILTER.CARD_ID]: 'common.card',
    [FILTER.CATEGORY]: 'common.category',
    [FILTER.CURRENCY]: 'search.filters.currency',
    [FILTER.DATE]: 'common.date',
    [FILTER.DESCRIPTION]: 'common.description',
    [FILTER.EXPENSE_TYPE]: 'searchFilters.expenseType',
    [FILTER.EXPORTED]: 'search.filters.exported',
    [FILTER.EXPORTER]: 'searchFilters.exporter',
    [FILTER.FEED]: 'search.filters.feed',
    [FILTER.FROM]: 'common.from',
    [FILTER.GROUP_CURRENCY]: 'common.groupCurrency',
    [FILTER.HAS]: 'search.has',
    [FILTER.IN]: 'common.in',
    [FILTER.IS]: 'search.filters.is',
    [FILTER.KEYWORD]: 'search.filters.keyword',
    [FILTER.MERCHANT]: 'common.merchant',
    [FILTER.PAID]: 'search.filters.paid',
    [FILTER.PAYER]: 'searchFilters.payer',
    [FILTER.POLICY_ID]: 'workspace.common.workspace',
    [FILTER.POSTED]: 'search.filters.posted',
    [FILTER.PURCHASE_AMOUNT]: 'common.purchaseAmount',
    [FILTER.PURCHASE_CURRENCY]: 'search.filters.purchaseCurrency',
    [FILTER.REIMBURSABLE]: 'search.filters.reimbursable',
    [FILTER.REPORT_FIELD]: 'workspace.common.reportFields',
    [FILTER.REPORT_ID]: 'common.reportID',
    [FILTER.STATUS]: 'common.status',
    [FILTER.SUBMITTED]: 'search.filters.submitted',
    [FILTER.TAG]: 'common.tag',
    [FILTER.TAX_RATE]: 'workspace.taxes.taxRate',
    [FILTER.TITLE]: 'common.title',
    [FILTER.TO]: 'common.to',
    [FILTER.TOTAL]: 'common.total',
    [FILTER.WITHDRAWAL_ID]: 'common.withdrawalID',
    [FILTER.WITHDRAWAL_TYPE]: 'search.withdrawalType',
    [FILTER.WITHDRAWN]: 'search.filters.withdrawn',
} as const satisfies Record<string, PlainTranslationKey>;

export type FilterKey = keyof typeof FILTER_NAMES;

/**
 * The keys stand in the order in which they are listed below, and filtering by type keeps that
 * order.
 */
export type FilterSection = {titleKey: PlainTranslationKey; keys: readonly FilterKey[]};

/**
 * Every type starts with these, though getFilterSections still takes out what a type does not
 * support.
 */
const GENERAL = [ROOT.TYPE, FILTER.FROM, FILTER.TO, FILTER.KEYWORD, FILTER.STATUS, FILTER.POLICY_ID, ROOT.GROUP_BY, FILTER.GROUP_CURRENCY];
/**
 * The inner arrays only break the long list into lines; the spreads make one flat list of them.
 */
const OF_EXPENSE = [
    ...[FILTER.EXPENSE_TYPE, FILTER.MERCHANT, FILTER.DATE, FILTER.AMOUNT, FILTER.CURRENCY, FILTER.CATEGORY, FILTER.TAG, FILTER.DESCRIPTION],
    ...[FILTER.CARD_ID, FILTER.POSTED, FILTER.TAX_RATE, FILTER.ATTENDEE, FILTER.HAS, FILTER.REIMBURSABLE, FILTER.BILLABLE],
    ...[FILTER.PURCHASE_AMOUNT, FILTER.PURCHASE_CURRENCY],
];
/**
 * Used for expenses as well as for expense reports, so a change here reaches both.
 */
const OF_REPORT = [
    ...[FILTER.TITLE, FILTER.REPORT_ID, FILTER.TOTAL, FILTER.REPORT_FIELD, FILTER.ACTION, FILTER.SUBMITTED, FILTER.APPROVED],
    ...[FILTER.PAID, FILTER.PAYER, FILTER.EXPORTED, FILTER.EXPORTER],
    ...[FILTER.WITHDRAWAL_TYPE, FILTER.WITHDRAWAL_ID, FILTER.WITHDRAWN],
];

/**
 * Builds a new array each time, so the extra keys of one type do not end up in the shared list.
 */
const general = (...more: FilterKey[]): FilterSection => ({titleKey: 'searchFilters.general', keys: [...GENERAL, ...more]});

function listSections(type: SearchDataType): FilterSection[] {
    switch (type) {
        case DATA_TYPES.CHAT:
        case DATA_TYPES.TASK:
            // Chats and tasks share one section. Where the two differ, the check in
            // getFilterSections decides, not this list.
            return [general(FILTER.IN, FILTER.TITLE, FILTER.DESCRIPTION, FILTER.ASSIGNEE, FILTER.DATE, FILTER.HAS, FILTER.IS)];
        case DATA_TYPES.EXPENSE_REPORT:
            // Date and currency stand here because expense reports have no expenses section, which
            // is where expenses get them from.
            return [general(), {titleKey: 'common.reports', keys: [FILTER.DATE, FILTER.CURRENCY, ...OF_REPORT]}];
        default:
            // Expenses come here, and so would a type that has no case of its own.
            return [general(), {titleKey: 'common.expenses', keys: OF_EXPENSE}, {titleKey: 'common.reports', keys: OF_REPORT}];
    }
}

/**
 * The lists above may name filters that a type does not support, so sections should be taken from
 * here and not from listSections. A filter needs both: a place in the list and support for the
 * type.
 */
export function getFilterSections(type: SearchDataType): FilterSection[] {
    return listSections(type).map(({titleKey, keys}) => ({titleKey, keys: keys.filter((key) => isFilterSupported(key, type))}));
}
