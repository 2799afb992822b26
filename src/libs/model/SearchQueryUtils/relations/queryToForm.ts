import {CONST} from '@/CONST';
import {getAllPolicies} from '@/libs/records/policies';
import type {SearchQueryFilter, SearchQueryJSON} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {getFilterFields} from '../facts/formToQuery';
import {getReportFieldFilterKey, isIDListFilterKey, isPeopleFilterKey, isReportFieldKey, isSearchDatePreset} from '../facts/keys';
import {buildFilterValuesString, buildSegment} from '../facts/queryText';

const {SYNTAX_FILTER_KEYS: FILTER, REST_MODIFIER, STATUS} = CONST.SEARCH;

/** Besides people, the filters whose pages tick several values. */
const LIST_KEYS: readonly string[] = [
    ...[FILTER.CURRENCY, FILTER.PURCHASE_CURRENCY, FILTER.CATEGORY, FILTER.TAG, FILTER.TAX_RATE, FILTER.CARD_ID, FILTER.FEED],
    ...[FILTER.IN, FILTER.HAS, FILTER.IS, FILTER.EXPENSE_TYPE, FILTER.STATUS, FILTER.ACTION],
];

/** The query doesn't tell a date field from a text field. The workspaces do (the last of them, as on the filter's page), else the look of the value. */
function isDateReportField(key: string, value: string): boolean {
    const fields = Object.values(getAllPolicies()).flatMap((policy) => Object.values(policy?.fieldList ?? {}));
    const field = fields.findLast(({name}) => name && getReportFieldFilterKey(name) === key);
    return field ? field.type === 'date' : isSearchDatePreset(value) || /^\d{4}-\d\d-\d\d$/.test(value);
}

/** Nothing when the field can't hold the values. */
function toFieldValue(key: string, values: string[]): string[] | string | undefined {
    if (key === FILTER.KEYWORD) {
        return buildSegment(key, values);
    }
    if (isIDListFilterKey(key)) {
        return values.every((value) => value === value.trim() && !value.includes(',')) ? values.join(',') : undefined;
    }
    if (isPeopleFilterKey(key) || LIST_KEYS.includes(key)) {
        return values;
    }
    return values.length === 1 ? values[0] : undefined;
}

function findField({key, filters: [first]}: SearchQueryFilter): string | undefined {
    const fields = getFilterFields(key).filter(([, operator]) => operator === first?.operator);
    return (isReportFieldKey(key) && isDateReportField(key, String(first?.value)) ? fields.at(-1) : fields[0])?.[0];
}

/**
 * The way back from `buildQueryStringFromFilterFormValues`. What a filter's fields can't hold (two merchants, a filter that is typed twice,
 * "amount>=") stays as query text in its "Rest" field, so that a visit to the form never changes a search.
 */
export function buildFilterFormValuesFromQuery({type, status, groupBy, columns, policyID, flatFilters}: SearchQueryJSON): SearchAdvancedFiltersForm {
    const fields: Record<string, string[] | string> = {};
    for (const entry of flatFilters) {
        const {key, filters} = entry;
        const field = findField(entry);
        const value = toFieldValue(
            key,
            filters.map((filter) => String(filter.value)),
        );
        if (field && value && !(field in fields)) {
            fields[field] = value;
        } else {
            const rest = key + REST_MODIFIER;
            fields[rest] = `${fields[rest] ?? ''}${buildFilterValuesString(key, filters)}`.trimStart();
        }
    }
    return {
        type,
        status: status === STATUS.EXPENSE.ALL ? status : [status].flat(),
        ...(groupBy && {groupBy}),
        ...(columns && {columns: [columns].flat()}),
        ...(policyID && {policyID}),
        ...fields,
    };
}
