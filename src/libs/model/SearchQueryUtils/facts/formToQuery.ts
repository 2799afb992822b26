/*
 * Turns the values of a filter form into the text of a search query. One filter may be spread over
 * several fields, each standing for one operator. The keys found in the form are put behind the
 * root keys and the workspaces, and for each key its fields are read in a fixed order and written
 * as segments. Fields without a value leave no text.
 */
import {CONST} from '@/CONST';
import type {SearchOperator, SearchQueryJSON} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {getFilterKeyOfField, isFilterField} from './formKeys';
import {isAmountFilterKey, isDateFilterKey, isIDListFilterKey, isReportFieldKey, isRootKey} from './keys';
import {buildSegment, joinSegments} from './queryText';
import {scanQuery} from './scan';

const {SYNTAX_OPERATORS: OPERATOR, SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT} = CONST.SEARCH;
const {DATE_MODIFIERS: DATE, AMOUNT_MODIFIERS: AMOUNT, NOT_MODIFIER, REST_MODIFIER, REPORT_FIELD} = CONST.SEARCH;

type FormValues = Readonly<Partial<Record<string, readonly string[] | string | null>>>;
type Field = readonly [name: string, operator: SearchOperator];

/** The fields of one filter, in the order in which they are written. */
export function getFilterFields(key: string): Field[] {
    const plain: Field = [key, OPERATOR.EQUAL_TO];
    const dates: Field[] = [
        [key + DATE.ON, OPERATOR.EQUAL_TO],
        [key + DATE.AFTER, OPERATOR.GREATER_THAN],
        [key + DATE.BEFORE, OPERATOR.LOWER_THAN],
    ];
    const amounts: Field[] = [
        [key + AMOUNT.EQUAL_TO, OPERATOR.EQUAL_TO],
        [key + AMOUNT.GREATER_THAN, OPERATOR.GREATER_THAN],
        [key + AMOUNT.LESS_THAN, OPERATOR.LOWER_THAN],
    ];
    if (isReportFieldKey(key)) {
        // A report field is excluded through its prefix, not its ending: `reportField-x` has the
        // field `reportFieldNot-x`.
        return [plain, ...dates, [REPORT_FIELD.NOT_PREFIX + key.slice(REPORT_FIELD.DEFAULT_PREFIX.length), OPERATOR.NOT_EQUAL_TO]];
    }
    return [...(isDateFilterKey(key) ? dates : isAmountFilterKey(key) ? amounts : [plain]), [key + NOT_MODIFIER, OPERATOR.NOT_EQUAL_TO]];
}

/** The texts of keywords and of IDs are lists as people type them. */
function readField(key: string, value: FormValues[string]): readonly string[] {
    if (typeof value !== 'string') {
        return value ?? [];
    }
    if (key === FILTER.KEYWORD) {
        // Without `false`, the keyword `to:me` would be taken for a filter. An open quote is
        // accepted here: `to:me "open` gives `to:me` and `open`.
        return scanQuery(value, false).flatMap(({values}) => values.map((word) => word.value));
    }
    // "1, 2" becomes two IDs, while a merchant "A, B" stays one value and is quoted later.
    return isIDListFilterKey(key) || isRootKey(key) ? value.split(',').map((part) => part.trim()) : [value];
}

function buildFilterQuery(form: FormValues, key: string): string {
    const segments = getFilterFields(key).map(([field, operator]) => buildSegment(key, readField(key, form[field]), operator));
    // The rest field holds finished segments such as `merchant:A,B`, so it is added as it stands;
    // quoting it again would make it a keyword.
    return joinSegments([...segments, ...[form[key + REST_MODIFIER] ?? []].flat()]);
}

/** @param order that of the search that is open; the form has none */
export function buildQueryStringFromFilterFormValues(form: SearchAdvancedFiltersForm, order?: Partial<Pick<SearchQueryJSON, 'sortBy' | 'sortOrder'>>): string {
    const values: FormValues = {...form, sortBy: order?.sortBy, sortOrder: order?.sortOrder};
    // The set writes a key once, at its first place, even if the form holds it too.
    const keys = new Set([...Object.values(ROOT), FILTER.POLICY_ID, ...Object.keys(form).filter(isFilterField).map(getFilterKeyOfField)]);
    return joinSegments([...keys].map((key) => buildFilterQuery(values, key)));
}
