// The fields of the filter form. A field is named by the key of its filter and, where a filter has several, by what it compares with.
import {CONST} from '@/CONST';
import type {SearchDataType} from '@/types';
import {AMOUNT_FILTER_KEYS, DATE_FILTER_KEYS, getStoredKey, isReportFieldKey} from './keys';

const {
    SYNTAX_FILTER_KEYS: FILTER,
    SYNTAX_ROOT_KEYS: ROOT,
    DATE_MODIFIERS,
    AMOUNT_MODIFIERS,
    NOT_MODIFIER,
    REST_MODIFIER,
    REPORT_FIELD,
    DATA_TYPES,
} = CONST.SEARCH;

/** The form holds no order: that stays the one of the search that is open. */
export const FILTER_KEYS = {
    ...FILTER,
    TYPE: ROOT.TYPE,
    GROUP_BY: ROOT.GROUP_BY,
    COLUMNS: ROOT.COLUMNS,
    DATE_ON: `${FILTER.DATE}${DATE_MODIFIERS.ON}`,
    POSTED_ON: `${FILTER.POSTED}${DATE_MODIFIERS.ON}`,
    WITHDRAWN_ON: `${FILTER.WITHDRAWN}${DATE_MODIFIERS.ON}`,
} as const;

const MODIFIER = new RegExp(`(${[...Object.values(DATE_MODIFIERS), ...Object.values(AMOUNT_MODIFIERS), NOT_MODIFIER, REST_MODIFIER].join('|')})$`);

/** The filter that a field belongs to: "posted" for "postedAfter". Names of report fields have no capitals, so none ends like a modifier. */
export function getFilterKeyOfField(field: string): string {
    return field.startsWith(REPORT_FIELD.NOT_PREFIX) ? REPORT_FIELD.DEFAULT_PREFIX + field.slice(REPORT_FIELD.NOT_PREFIX.length) : field.replace(MODIFIER, '');
}

const OF_ALL = [ROOT.TYPE, FILTER.KEYWORD, FILTER.FROM, FILTER.DATE];
const OF_MONEY = [...OF_ALL, ROOT.STATUS, FILTER.TO, FILTER.POLICY_ID, FILTER.CURRENCY, FILTER.TOTAL, FILTER.REPORT_ID, FILTER.TITLE, FILTER.REPORT_FIELD];
const OF_STEPS = [
    FILTER.ACTION,
    FILTER.PAYER,
    FILTER.EXPORTER,
    FILTER.WITHDRAWAL_ID,
    FILTER.WITHDRAWAL_TYPE,
    ...DATE_FILTER_KEYS.filter((key) => key !== FILTER.POSTED),
];
const OF_EXPENSES = [
    ...OF_MONEY,
    ...OF_STEPS,
    ...AMOUNT_FILTER_KEYS,
    ...[
        FILTER.MERCHANT,
        FILTER.DESCRIPTION,
        FILTER.CATEGORY,
        FILTER.TAG,
        FILTER.TAX_RATE,
        FILTER.PURCHASE_CURRENCY,
        FILTER.CARD_ID,
        FILTER.FEED,
        FILTER.POSTED,
    ],
];
const OF_GROUPS = [ROOT.GROUP_BY, FILTER.GROUP_CURRENCY];

const SUPPORTED_FILTERS: Readonly<Record<SearchDataType, readonly string[]>> = {
    [DATA_TYPES.EXPENSE]: [...OF_EXPENSES, ...OF_GROUPS, ROOT.COLUMNS, FILTER.EXPENSE_TYPE, FILTER.HAS, FILTER.ATTENDEE, FILTER.REIMBURSABLE, FILTER.BILLABLE],
    [DATA_TYPES.EXPENSE_REPORT]: [...OF_MONEY, ...OF_STEPS, ROOT.COLUMNS],
    [DATA_TYPES.INVOICE]: [...OF_EXPENSES, ...OF_GROUPS],
    [DATA_TYPES.TRIP]: [...OF_EXPENSES, ...OF_GROUPS],
    [DATA_TYPES.CHAT]: [...OF_ALL, FILTER.TO, FILTER.IN, FILTER.POLICY_ID, FILTER.HAS, FILTER.IS],
    [DATA_TYPES.TASK]: [...OF_ALL, ROOT.STATUS, FILTER.IN, FILTER.TITLE, FILTER.DESCRIPTION, FILTER.ASSIGNEE],
};

/** Whether a filter, or a field of one, means anything for this kind of result. */
export function isFilterSupported(field: string, type: SearchDataType): boolean {
    return SUPPORTED_FILTERS[type].includes(isReportFieldKey(field) ? FILTER.REPORT_FIELD : getFilterKeyOfField(field));
}

/** False for what the store keeps beside a form's values, such as its errors. */
export function isFilterField(field: string): boolean {
    const key = getFilterKeyOfField(field);
    return key.startsWith(REPORT_FIELD.DEFAULT_PREFIX) || getStoredKey(key) === key;
}
