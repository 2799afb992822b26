// People type logins and decimal amounts; addresses, the form and the server have IDs and hundredths. This is the one place that converts.
import {CONST} from '@/CONST';
import {convertToBackendAmount} from '@/common/currency';
import {Log} from '@/libs/base/Log';
import {getAllTaxRates} from '@/libs/model/PolicyUtils/facts/selection';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {getAllPolicies} from '@/libs/records/policies';
import type {SearchQueryJSON, SearchRawFilter} from '@/types';
import {isAmountFilterKey, isIDListFilterKey, isPeopleFilterKey} from '../facts/keys';
import {readSearchQuery} from '../facts/queryJSON';
import {buildSearchQueryString, buildSegment, joinSegments} from '../facts/queryText';
import {getRawFilterListFromQuery} from '../facts/searchParser';

const {SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

/** With so few digits that the hundredths stay exact. */
const DECIMAL = /^-?(\d{1,12}(\.\d*)?|\.\d+)$/;

function toStoredValues(key: string, value: string, shouldSkipAmountConversion: boolean): string[] {
    if (isAmountFilterKey(key)) {
        return [!shouldSkipAmountConversion && DECIMAL.test(value) ? String(convertToBackendAmount(Number(value))) : value];
    }
    if (isPeopleFilterKey(key) && key !== FILTER.ASSIGNEE) {
        return [String(getPersonalDetailByLogin(value)?.accountID ?? value)];
    }
    if (key === FILTER.TAX_RATE) {
        // Workspaces have their own IDs for rates of one name
        const rates = Object.entries(getAllTaxRates(getAllPolicies()));
        return rates.some(([, ids]) => ids.includes(value)) ? [value] : (rates.find(([name]) => name === value)?.[1] ?? [value]);
    }
    return isIDListFilterKey(key) ? value.split(',').flatMap((part) => part.trim() || []) : [value];
}

export function getUpdatedFilterValue(key: string, value: readonly string[] | string, shouldSkipAmountConversion = false): string[] {
    return [...new Set([value].flat().flatMap((one) => toStoredValues(key, one, shouldSkipAmountConversion)))];
}

/** The segments as they were typed, with stored values. */
export function getSanitizedRawFilters(
    {rawFilterList}: Pick<SearchQueryJSON, 'rawFilterList'>,
    shouldSkipAmountConversion = false,
): SearchRawFilter[] | undefined {
    return rawFilterList?.map((raw) => (raw.isDefault ? raw : {...raw, value: getUpdatedFilterValue(raw.key, raw.value, shouldSkipAmountConversion)}));
}

/** The text in its typed order, with stored values. Nothing when it can't be read. */
export function getRawQueryWithUpdatedValues(query: string, shouldSkipAmountConversion = false): string | undefined {
    const segments = getSanitizedRawFilters({rawFilterList: getRawFilterListFromQuery(query)}, shouldSkipAmountConversion);
    return segments && joinSegments(segments.map(({key, value, operator, isDefault}) => (isDefault ? '' : buildSegment(key, value, operator))));
}

/** The canonical text with stored values. Nothing when the text can't be read. */
export function getQueryWithUpdatedValues(query: string, shouldSkipAmountConversion = false): string | undefined {
    const rawQuery = getRawQueryWithUpdatedValues(query, shouldSkipAmountConversion);
    if (rawQuery === undefined) {
        Log.alert(`${CONST.ERROR.ENSURE_BUG_BOT} user query failed to parse`);
        return undefined;
    }
    return buildSearchQueryString(readSearchQuery(rawQuery));
}
