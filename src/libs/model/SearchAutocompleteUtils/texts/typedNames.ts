/*
 * Finds the IDs for names that were typed out and not picked from the suggestions. `addTypedNames`
 * goes through the values in the text, skips those with a substitution, and asks `findID` for the
 * rest. That compares the typed name with the names `listNames` gives for the filter, and answers
 * only if exactly one entry fits. The text itself is left alone; the IDs go into the substitution
 * map, so the query resolves as if the names had been picked.
 */
import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {isThread} from '@/libs/model/ReportUtils/facts/kinds';
import {getReportName} from '@/libs/model/ReportUtils/texts/reportName';
import {parseForAutocomplete} from '@/libs/model/SearchQueryUtils/facts/autocompleteParser';
import {isPeopleFilterKey} from '@/libs/model/SearchQueryUtils/facts/keys';
import {getSubstitutionMapKey} from '@/libs/model/SearchQueryUtils/facts/substitutions';
import type {ReadableQuery} from '@/libs/model/SearchQueryUtils/texts/displayText';
import {getFilterDisplayValue} from '@/libs/model/SearchQueryUtils/texts/displayValues';
import {getReportsOfType} from '@/libs/records/reports';
import {isKnownValue, listKnownValues} from './knownValues';

const {SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

/**
 * The position of a name is its rank: `findID` reads places 1 and 2 by index, so a new name can't
 * be put in between without changing the search there.
 */
type NamedID = readonly [id: string, ...names: Array<string | undefined>];

/** The full name comes before the first name. */
function listNames(key: string): NamedID[] {
    if (isPeopleFilterKey(key)) {
        const people = Object.values(Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {});
        // The doubled brackets are needed because `flatMap` removes one level, and the tuple has
        // to survive. Empty records give nothing.
        return people.flatMap((person) => (person ? [[String(person.accountID), getDisplayNameOrDefault(person, '', false), person.firstName]] : []));
    }
    if (key === FILTER.IN) {
        // Threads are left out, so a thread can't make the name of a chat ambiguous.
        const chats = getReportsOfType(CONST.REPORT.TYPE.CHAT).filter((report) => !isThread(report));
        return chats.map((report) => [report.reportID, getReportName(report)]);
    }
    const isNamed = key === FILTER.POLICY_ID || key === FILTER.CARD_ID || key === FILTER.FEED;
    return isNamed ? (listKnownValues(key) ?? []).map((id) => [id, getFilterDisplayValue(key, id)]) : [];
}

function findID(key: string, typed: string): string | undefined {
    const wanted = StringUtils.normalize(typed.trim());
    // A value that the filter knows already, such as "me", a login or an ID, needs no lookup.
    // Blank text is stopped here too, or it would match entries without a name.
    const names = wanted && !isKnownValue(key, typed) ? listNames(key) : [];
    const findAll = (place: 1 | 2) => names.filter((one) => StringUtils.normalize(one[place] ?? '') === wanted);
    const found = findAll(1);
    // First names count only if no full name fits. "ada" fits no full name but one first name, and
    // gives 103. "Ben Okafor" fits two full names, so `another` is set and no ID is chosen.
    const [only, another] = found.length > 0 ? found : findAll(2);
    return another ? undefined : only?.[0];
}

/** Takes names that were typed and not picked for the one person, chat, workspace or card that is called so. Others stay as they are. */
export function addTypedNames({text, substitutions}: ReadableQuery): ReadableQuery {
    const added = parseForAutocomplete(text).ranges.flatMap(({key, value}): Array<[string, string]> => {
        const mapKey = getSubstitutionMapKey(key, value);
        // What was picked is never looked up again, since the map may hold one of two namesakes on
        // purpose.
        const id = mapKey in substitutions ? undefined : findID(key, value);
        return id ? [[mapKey, id]] : [];
    });
    // A new map is returned, and the one passed in stays unchanged.
    return {text, substitutions: {...substitutions, ...Object.fromEntries(added)}};
}
