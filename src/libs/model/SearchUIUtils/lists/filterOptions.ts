// The fixed choices that the filters of a search offer.
import {CONST} from '@/CONST';
import type {Translate, TranslationKey} from '@/languages';
import {canSendInvoice} from '@/libs/model/PolicyUtils/facts/selection';
import {hasInvoiceReports} from '@/libs/model/ReportUtils/relations/lookups';
import {isReportFieldKey} from '@/libs/model/SearchQueryUtils/facts/keys';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {SearchDataType, SearchGroupBy, ValueOf} from '@/types';

const {DATA_TYPES: TYPE, STATUS, HAS_VALUES: HAS, DATE_PRESETS, GROUP_BY, SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

export type SearchOption<Value extends string = string> = {text: string; value: Value};
export type SearchDatePreset = ValueOf<typeof DATE_PRESETS>;

/** @param chosen stays among them, also for somebody without invoices */
export function getTypeOptions(translate: Translate, chosen?: SearchDataType): SearchOption<SearchDataType>[] {
    const hasInvoices = chosen === TYPE.INVOICE || canSendInvoice(getAllPolicies(), getCurrentUserEmail()) || hasInvoiceReports();
    return [
        {text: translate('common.expense'), value: TYPE.EXPENSE},
        {text: translate('common.expenseReport'), value: TYPE.EXPENSE_REPORT},
        {text: translate('common.chat'), value: TYPE.CHAT},
        ...(hasInvoices ? [{text: translate('common.invoice'), value: TYPE.INVOICE}] : []),
        {text: translate('common.trip'), value: TYPE.TRIP},
        {text: translate('common.task'), value: TYPE.TASK},
    ];
}

export const getExpenseReportedStatusOptions = (translate: Translate): SearchOption[] => [
    {text: translate('common.draft'), value: STATUS.EXPENSE.DRAFTS},
    {text: translate('common.outstanding'), value: STATUS.EXPENSE.OUTSTANDING},
    {text: translate('iou.approved'), value: STATUS.EXPENSE.APPROVED},
    {text: translate('iou.settledLedgerra'), value: STATUS.EXPENSE.PAID},
    {text: translate('iou.done'), value: STATUS.EXPENSE.DONE},
];

export const getExpenseStatusOptions = (translate: Translate): SearchOption[] => [
    {text: translate('common.unreported'), value: STATUS.EXPENSE.UNREPORTED},
    ...getExpenseReportedStatusOptions(translate),
];

export const getInvoiceStatusOptions = (translate: Translate): SearchOption[] => [
    {text: translate('common.outstanding'), value: STATUS.INVOICE.OUTSTANDING},
    {text: translate('iou.settledLedgerra'), value: STATUS.INVOICE.PAID},
];

export const getTripStatusOptions = (translate: Translate): SearchOption[] => [
    {text: translate('search.statuses.current'), value: STATUS.TRIP.CURRENT},
    {text: translate('search.statuses.past'), value: STATUS.TRIP.PAST},
];

export const getTaskStatusOptions = (translate: Translate): SearchOption[] => [
    {text: translate('common.outstanding'), value: STATUS.TASK.OUTSTANDING},
    {text: translate('search.statuses.completed'), value: STATUS.TASK.COMPLETED},
];

/** None of the lists has "all". */
export function getStatusOptions(translate: Translate, type: string | undefined): SearchOption[] {
    switch (type) {
        case TYPE.EXPENSE_REPORT:
            return getExpenseReportedStatusOptions(translate);
        case TYPE.INVOICE:
            return getInvoiceStatusOptions(translate);
        case TYPE.TRIP:
            return getTripStatusOptions(translate);
        case TYPE.TASK:
            return getTaskStatusOptions(translate);
        default:
            return getExpenseStatusOptions(translate);
    }
}

export function getHasOptions(translate: Translate, type: string | undefined): SearchOption[] {
    const attachment = {text: translate('common.attachment'), value: HAS.ATTACHMENT};
    if (type === TYPE.CHAT) {
        return [{text: translate('common.link'), value: HAS.LINK}, attachment];
    }
    if (type !== TYPE.EXPENSE) {
        return [];
    }
    return [
        {text: translate('common.receipt'), value: HAS.RECEIPT},
        attachment,
        {text: translate('common.tag'), value: HAS.TAG},
        {text: translate('common.category'), value: HAS.CATEGORY},
    ];
}

export function getDatePresets(filterKey: string, hasFeed: boolean): SearchDatePreset[] {
    const months = [DATE_PRESETS.THIS_MONTH, DATE_PRESETS.LAST_MONTH];
    if (filterKey === FILTER.POSTED) {
        return hasFeed ? [...months, DATE_PRESETS.LAST_STATEMENT] : months;
    }
    return filterKey === FILTER.DATE || isReportFieldKey(filterKey) ? months : [...months, DATE_PRESETS.NEVER];
}

export const getGroupByOptions = (translate: Translate): SearchOption<SearchGroupBy>[] => [
    {text: translate('common.from'), value: GROUP_BY.FROM},
    {text: translate('common.card'), value: GROUP_BY.CARD},
    {text: translate('common.withdrawalID'), value: GROUP_BY.WITHDRAWAL_ID},
];

const {CASH, CARD, DISTANCE, PER_DIEM} = CONST.SEARCH.TRANSACTION_TYPE;
const EXPENSE_TYPE_KEYS = [
    [CASH, 'iou.cash'],
    [CARD, 'common.card'],
    [DISTANCE, 'common.distance'],
    [PER_DIEM, 'common.perDiem'],
] as const satisfies readonly (readonly [string, TranslationKey])[];

export function getExpenseTypeTranslationKey(expenseType: string | undefined) {
    return EXPENSE_TYPE_KEYS.find(([type]) => type === expenseType)?.[1];
}
