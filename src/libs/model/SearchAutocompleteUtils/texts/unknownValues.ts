/*
 * Finds the first thing in a readable query that probably isn't what the user meant, and words a
 * note about it. Filters are checked in their order, with the comma of an amount ahead of the
 * single values. `isKnownValue` decides what is recognised; `explainValue` then picks the wording
 * by the kind of filter, or stays silent where this device can't judge. The result is undefined if
 * there is nothing to say.
 */
import {CONST} from '@/CONST';
import {getUserFriendlyKey, getValueChoices, isAmountFilterKey, isDateFilterKey, isPeopleFilterKey} from '@/libs/model/SearchQueryUtils/facts/keys';
import {buildSearchQueryString} from '@/libs/model/SearchQueryUtils/facts/queryText';
import {getRawFilterListFromQuery} from '@/libs/model/SearchQueryUtils/facts/searchParser';
import {joinThousands} from '@/libs/model/SearchQueryUtils/facts/thousands';
import {getFilterDisplayValue} from '@/libs/model/SearchQueryUtils/texts/displayValues';
import {isCommaForThousands} from '@/libs/model/SearchQueryUtils/texts/localValues';
import {translateLocal} from '@/libs/text/Localize';
import type {SearchQueryJSON, SearchRawFilter} from '@/types';
import {isKnownValue} from './knownValues';

const {SYNTAX_FILTER_KEYS: FILTER, SYNTAX_OPERATORS: OPERATOR} = CONST.SEARCH;

/** The server may know IDs and logins that this device doesn't. */
const ID_OR_LOGIN = /^\+?\d+$|@/;

function explainValue(key: string, value: string): string | undefined {
    if (isKnownValue(key, value)) {
        return undefined;
    }
    const typedKey = getUserFriendlyKey(key);
    // Amounts and dates are asked for before the fixed choices, because their notes show how to
    // write the value. Dates have choices too, so with the order reversed "december" would get the
    // general wording.
    if (isAmountFilterKey(key)) {
        return translateLocal('search.problems.unknownAmount', {key: typedKey, value});
    }
    if (isDateFilterKey(key)) {
        return translateLocal('search.problems.unknownDate', {key: typedKey, value});
    }
    if (getValueChoices(key).length > 0) {
        return translateLocal('search.problems.unknownValue', {key: typedKey, value});
    }
    const isName = (isPeopleFilterKey(key) || key === FILTER.IN || key === FILTER.CARD_ID) && !ID_OR_LOGIN.test(value);
    // For a workspace, a display value that differs from the raw value shows that a name was found
    // for it, so nothing is reported.
    const isWorkspaceName = key === FILTER.POLICY_ID && getFilterDisplayValue(key, value) === value;
    return isName || isWorkspaceName ? translateLocal('search.problems.unknownName', {key: typedKey, value}) : undefined;
}

/** "1,200" stands for two amounts, and hardly anybody means that. */
function explainComma({key, operator, value}: SearchRawFilter): string | undefined {
    // Only a plain list under "equal to" can be a misread amount, and only where the user's format
    // has the comma between thousands.
    if (!isAmountFilterKey(key) || operator !== OPERATOR.EQUAL_TO || !Array.isArray(value) || !isCommaForThousands()) {
        return undefined;
    }
    // The comma has to be judged on amounts as they are displayed. The stored values 100 and 20050
    // show as "1" and "200.5", which join to "1200.5". With 500 and 700, "5" and "7" form no such
    // number, and there is no note.
    const amounts = value.map((one) => getFilterDisplayValue(key, one));
    const amount = joinThousands(amounts);
    return amount && translateLocal('search.problems.twoAmounts', {typed: amounts.join(','), amount});
}

/** What a search can be read by and yet hardly means: the first value that its filter doesn't know, or an amount with a comma. */
export function explainUnknownValues(queryJSON: SearchQueryJSON): string | undefined {
    // A query without a raw filter list is written out as text and parsed again. If that yields
    // nothing either, there are no filters and so no note.
    const filters = queryJSON.rawFilterList ?? getRawFilterListFromQuery(buildSearchQueryString(queryJSON)) ?? [];
    // Default filters are skipped, since the user didn't type them. A filter holds one value or a
    // list, and wrapping it before `flat` treats both alike.
    return filters
        .filter(({isDefault}) => !isDefault)
        .flatMap((filter) => [explainComma(filter), ...[filter.value].flat().map((value) => explainValue(filter.key, value))])
        .find(Boolean);
}
