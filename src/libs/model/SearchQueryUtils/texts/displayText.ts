import {CONST} from '@/CONST';
import {translateLocal} from '@/libs/text/Localize';
import type {SearchQueryJSON, SearchRawFilter, SubstitutionMap} from '@/types';
import {getUserFriendlyKey, getValueChoices, isAmountFilterKey} from '../facts/keys';
import {readSearchQuery} from '../facts/queryJSON';
import {buildSearchQueryString, buildSegment, joinSegments} from '../facts/queryText';
import {findSearchQueryProblem, getRawFilterListFromQuery} from '../facts/searchParser';
import {getQueryWithSubstitutions, getSubstitutionMapKey} from '../facts/substitutions';
import {getRawQueryWithUpdatedValues} from '../relations/storedValues';
import {getFilterDisplayValue} from './displayValues';
import {isCommaForThousands, replaceLocalValues} from './localValues';

const {SYNTAX_ROOT_KEYS: ROOT, STATUS, SYNTAX_OPERATORS: OPERATOR} = CONST.SEARCH;

/** The table's heads and the columns page tell these. */
const TABLE_KEYS = [ROOT.SORT_BY, ROOT.SORT_ORDER, ROOT.COLUMNS] as const;

/** What a search field holds: a text with names, and the IDs behind them. */
export type ReadableQuery = {text: string; substitutions: SubstitutionMap};

function isShown({key, operator, value}: SearchRawFilter): boolean {
    return !TABLE_KEYS.some((hidden) => hidden === key) && !(key === ROOT.STATUS && operator === OPERATOR.EQUAL_TO && value === STATUS.EXPENSE.ALL);
}

/** Of two people, chats or rates of one name only the first shows by it: submitted again, the text must still mean both. */
function toReadable(segments: readonly SearchRawFilter[]): ReadableQuery {
    const stored = new Set(segments.flatMap(({key, value}) => [value].flat().map((one) => getSubstitutionMapKey(key, one))));
    const substitutions: Record<string, string> = {};
    const show = (key: string, value: string) => {
        const name = getFilterDisplayValue(key, value);
        if (name === value || isAmountFilterKey(key) || getValueChoices(key).length > 0) {
            return name;
        }
        const mapKey = getSubstitutionMapKey(key, name);
        if (!stored.has(mapKey)) {
            substitutions[mapKey] ??= value;
        }
        return substitutions[mapKey] === value ? name : value;
    };
    const pieces = segments.filter(isShown).map(({key, operator, value}) => {
        const names = [value].flat().map((one) => show(key, one));
        const segment = buildSegment(getUserFriendlyKey(key), names, operator);
        // Without a blank two amounts would read as one: "5,20"
        return isAmountFilterKey(key) ? segment.replaceAll(',', ', ') : segment;
    });
    return {text: joinSegments(pieces), substitutions};
}

/** In the order in which the query was typed, where that is known. Text and map are made together, so they always fit. */
export function buildReadableQuery(queryJSON: SearchQueryJSON): ReadableQuery {
    return toReadable(queryJSON.rawFilterList ?? getRawFilterListFromQuery(buildSearchQueryString(queryJSON)) ?? []);
}

/** @param shouldEndWithBlank so that one can type on */
export function buildUserReadableQueryString(queryJSON: SearchQueryJSON, shouldEndWithBlank = false): string {
    return buildReadableQuery(queryJSON).text + (shouldEndWithBlank ? ' ' : '');
}

/** The names that a text with stored values is shown with. */
export function buildSubstitutionsMap(query: string): SubstitutionMap {
    return toReadable(getRawFilterListFromQuery(query) ?? []).substitutions;
}

/** A sentence that says why a text can't be read; nothing when it can. */
export function explainSearchQuery(text: string): string | undefined {
    const problem = findSearchQueryProblem(replaceLocalValues(text));
    if (!problem) {
        return undefined;
    }
    const {reason, value = ''} = problem;
    const key = getUserFriendlyKey(problem.key);
    if (reason === 'openQuote') {
        return translateLocal('search.problems.openQuote');
    }
    if (reason === 'thousandsComma') {
        return isCommaForThousands() ? translateLocal('search.problems.thousandsComma', {value}) : translateLocal('search.problems.onlyOneValue', {key});
    }
    return reason === 'unknownValue' ? translateLocal('search.problems.unknownValue', {key, value}) : translateLocal(`search.problems.${reason}`, {key});
}

/**
 * From what a search field holds to the parameters of the search page. Nothing when the text can't be read.
 *
 * @param shown the search that the field showed. Its order and columns, which the text leaves out, stay while the kind of table does.
 */
export function resolveReadableQuery({text, substitutions}: ReadableQuery, shown?: SearchQueryJSON): {query: string; rawQuery: string} | undefined {
    const rawQuery = getRawQueryWithUpdatedValues(getQueryWithSubstitutions(replaceLocalValues(text), substitutions));
    if (rawQuery === undefined) {
        return undefined;
    }
    const typed = readSearchQuery(rawQuery);
    const kept = shown?.type === typed.type && shown.groupBy === typed.groupBy ? TABLE_KEYS.map((key) => buildSegment(key, shown[key])) : [];
    return {query: buildSearchQueryString(readSearchQuery(joinSegments([...kept, rawQuery]))), rawQuery};
}
