// What a filter is set to, in words.
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {createCardFeedKey, getAllCards, getCardDescription, getCardFeedKey, getCardFeedNamesWithType, getWorkspaceCardFeedKey} from '@/libs/model/CardUtils';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {getAllTaxRates} from '@/libs/model/PolicyUtils';
import {
    buildSearchQueryJSON,
    getFilterDisplayValue,
    getFilterFields,
    getFilterKeyOfField,
    getReportFieldFilterKey,
    isAmountFilterKey,
    isDateFilterKey,
    isPeopleFilterKey,
    isReportFieldKey,
    isSearchDatePreset,
} from '@/libs/model/SearchQueryUtils';
import {getStatusOptions} from '@/libs/model/SearchUIUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getAllPolicies} from '@/libs/records/policies';
import {convertToFrontendAmountAsString} from '@/libs/text/CurrencyUtils';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {joinByColon} from '@/libs/text/Localize';
import type {CardList, SearchDataType, SearchOperator} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {getChoices} from './choices';
import {listSetFields, readList, readRest, readStatuses, readType} from './values';
import {listReportFields} from './workspaceChoices';

const {SYNTAX_FILTER_KEYS: FILTER, SYNTAX_OPERATORS: OPERATOR, STATUS, DATE_PRESETS, ME} = CONST.SEARCH;

/**
 * describeDate looks a preset up here once isSearchDatePreset has accepted it, so a preset added
 * there needs an entry here too. The const assertion keeps the translation keys as literal types
 * instead of plain strings.
 */
const PRESET_NAMES = {
    [DATE_PRESETS.THIS_MONTH]: 'searchFilters.presets.thisMonth',
    [DATE_PRESETS.LAST_MONTH]: 'searchFilters.presets.lastMonth',
    [DATE_PRESETS.LAST_STATEMENT]: 'searchFilters.presets.lastStatement',
    [DATE_PRESETS.NEVER]: 'searchFilters.presets.never',
} as const;

/**
 * Skips undefined and empty texts, so 'Food', undefined and '' join to 'Food'. With nothing left
 * the result is '', which stands for a filter that isn't set.
 */
const join = (texts: readonly (string | undefined)[]) => texts.filter(Boolean).join(', ');

/** A typed search may also name a month, a year, or nonsense. */
export const isWholeDay = (value: string): boolean => /^\d{4}-\d\d-\d\d$/.test(value) && formatWithUTCTimeZone(value) === value;

/**
 * Tries a preset first, then a whole day. Anything else comes back as typed, so '2024-05', which
 * lacks a day, stays '2024-05'.
 */
export function describeDate(value: string, translate: Translate): string {
    if (isSearchDatePreset(value)) {
        return translate(PRESET_NAMES[value]);
    }
    return isWholeDay(value) ? formatWithUTCTimeZone(value, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT) : value;
}

/**
 * The pattern lets only whole numbers reach the conversion, so '-1250' is converted while '12.5'
 * or 'abc' comes back untouched and NaN can't show up.
 */
export const describeAmount = (value: string): string => (/^-?\d+$/.test(value) ? toLocaleDecimal(convertToFrontendAmountAsString(Number(value))) : value);

export function getStatusFilterDisplayTitle(form: SearchAdvancedFiltersForm, type: SearchDataType, translate: Translate): string {
    // All is added to the options so that its stored value finds a text too. The texts follow the
    // order of the stored statuses, and join drops a status without an option.
    const options = [...getStatusOptions(translate, type), {text: translate('common.all'), value: STATUS.EXPENSE.ALL}];
    return join(readStatuses(form).map((status) => options.find(({value}) => value === status)?.text));
}

/** A card whose whole feed is chosen is named by that. */
export function getFilterCardDisplayTitle(form: SearchAdvancedFiltersForm, cards: CardList, translate: Translate): string {
    const [cardIDs, feeds] = [readList(form, FILTER.CARD_ID), readList(form, FILTER.FEED)];
    // Regroups the flat list of cards by feed and then by card ID, which is the shape
    // getCardFeedNamesWithType takes.
    const workspaceCardFeeds: Record<string, CardList> = {};
    for (const card of Object.values(cards)) {
        const listKey = getWorkspaceCardFeedKey(createCardFeedKey(card.fundID, card.bank));
        workspaceCardFeeds[listKey] ??= {};
        workspaceCardFeeds[listKey][card.cardID] = card;
    }
    // readList drops empty texts, so the '' that replaces a missing feed key can't match a chosen
    // feed.
    const feedNames = Object.entries(getCardFeedNamesWithType({workspaceCardFeeds, translate}))
        .filter(([listKey]) => feeds.includes(getCardFeedKey(workspaceCardFeeds, listKey) ?? ''))
        .map(([, {name}]) => name);
    // Chosen IDs are texts, hence String before the comparison. A chosen ID that is not among the
    // cards adds nothing to the title.
    const single = Object.values(cards).filter((card) => cardIDs.includes(String(card.cardID)) && !feeds.includes(createCardFeedKey(card.fundID, card.bank)));
    return join([...feedNames, ...single.map((card) => getCardDescription(card))]);
}

/**
 * One chosen ID is enough to show a rate's name. With {VAT: ['a', 'b']} and both IDs chosen, the
 * title is 'VAT' once, not twice.
 */
export function getFilterTaxRateDisplayTitle(form: SearchAdvancedFiltersForm, taxRates: Record<string, string[]>): string {
    const chosen = readList(form, FILTER.TAX_RATE);
    return join(Object.entries(taxRates).map(([name, ids]) => (ids.some((id) => chosen.includes(id)) ? name : undefined)));
}

export function getFilterExpenseDisplayTitle(form: SearchAdvancedFiltersForm, translate: Translate): string {
    const chosen = readList(form, FILTER.EXPENSE_TYPE);
    // Walks the choices rather than the chosen values, so the texts keep the order of the choices
    // whatever order they were picked in.
    return join(getChoices(FILTER.EXPENSE_TYPE, form, translate).map(({text, value}) => (chosen.includes(value) ? text : undefined)));
}

export function describeValue(key: string, value: string, form: SearchAdvancedFiltersForm, translate: Translate): string {
    if (isPeopleFilterKey(key)) {
        // ME stands for the current user, so it is swapped for their account ID before the lookup.
        return getDisplayNameOrDefault(getPersonalDetail(value === ME ? getCurrentUserAccountID() : value), value, false);
    }
    if (isAmountFilterKey(key)) {
        return describeAmount(value);
    }
    // Report fields go this way too, since their value may be a date. Other text passes through
    // unchanged unless it is a preset or reads as a whole day.
    if (isDateFilterKey(key) || isReportFieldKey(key)) {
        return describeDate(value, translate);
    }
    // A value that is not among the choices still gets a text, from getFilterDisplayValue.
    const text = getChoices(key, form, translate).find((choice) => choice.value === value)?.text ?? getFilterDisplayValue(key, value);
    return key === FILTER.CATEGORY ? getDecodedCategoryName(text) : text;
}

/**
 * Joins the values first and then puts the operator's wording around the whole, so two excluded
 * values share one "not".
 */
function describeComparison(key: string, operator: SearchOperator, values: string[], form: SearchAdvancedFiltersForm, translate: Translate): string {
    const value = join(values.map((one) => describeValue(key, one, form, translate)));
    // Without this check an unset field would show the operator's words around nothing.
    if (!value) {
        return '';
    }
    // Amounts have their own wording for comparisons; any other key that is compared gets the
    // wording of dates.
    const kind = isAmountFilterKey(key) ? 'amounts' : 'dates';
    switch (operator) {
        case OPERATOR.NOT_EQUAL_TO:
            return translate('searchFilters.not', {value});
        case OPERATOR.GREATER_THAN:
        case OPERATOR.GREATER_THAN_OR_EQUAL_TO:
        case OPERATOR.LOWER_THAN:
        case OPERATOR.LOWER_THAN_OR_EQUAL_TO:
            return translate(`searchFilters.${kind}.${operator}`, {value});
        default:
            return value;
    }
}

/**
 * Undefined tells getFilterTitle to go on to the general description. An empty string does not: it
 * is a finished answer, because the caller falls back with ?? and not with ||.
 */
function findOwnTitle(key: string, form: SearchAdvancedFiltersForm, translate: Translate): string | undefined {
    switch (key) {
        case FILTER.STATUS:
            return getStatusFilterDisplayTitle(form, readType(form), translate);
        case FILTER.CARD_ID:
            return getFilterCardDisplayTitle(form, getAllCards(), translate);
        case FILTER.TAX_RATE:
            return getFilterTaxRateDisplayTitle(form, getAllTaxRates(getAllPolicies()));
        case FILTER.EXPENSE_TYPE:
            return getFilterExpenseDisplayTitle(form, translate);
        default:
            return undefined;
    }
}

function getReportFieldsTitle(form: SearchAdvancedFiltersForm, translate: Translate): string {
    // A map looked up by key needs no sorted input, so the comparator calls all names equal.
    const names = new Map<string, string>(listReportFields(() => 0).map(({name}) => [getReportFieldFilterKey(name), name]));
    // Several set fields can lead to the same filter key, and the Set keeps such a key once.
    const keys = [...new Set(listSetFields(form).filter(isReportFieldKey).map(getFilterKeyOfField))];
    // A field that no workspace lists is named by the part of its key after the prefix.
    return join(
        keys.map((key) => joinByColon(names.get(key) ?? key.slice(CONST.SEARCH.REPORT_FIELD.DEFAULT_PREFIX.length), getFilterTitle(key, form, translate))),
    );
}

/** Also tells what only a typed search can say, such as an exclusion. Empty for a filter that isn't set. */
export function getFilterTitle(key: string, form: SearchAdvancedFiltersForm, translate: Translate): string {
    if (key === FILTER.REPORT_FIELD) {
        return getReportFieldsTitle(form, translate);
    }
    const describe = (operator: SearchOperator, values: string[]) => describeComparison(key, operator, values, form, translate);
    // The special title is tried just for the field named like the key itself. The filter's other
    // fields are described with their own operators.
    const ofFields = getFilterFields(key).map(
        ([field, operator]) => (field === key ? findOwnTitle(key, form, translate) : undefined) ?? describe(operator, readList(form, field)),
    );
    // The rest is query text, so it is parsed again and told group by group. The values of a group
    // share the operator of its first filter.
    const rest = readRest(form, key);
    const ofRest = ((rest && buildSearchQueryJSON(rest)?.flatFilters) || []).map(({filters}) =>
        describe(
            filters[0]?.operator ?? OPERATOR.EQUAL_TO,
            filters.map(({value}) => String(value)),
        ),
    );
    // The page of the cards writes both, so their row tells of both
    const ofFeeds = key === FILTER.CARD_ID ? getFilterTitle(FILTER.FEED, {...form, feed: null}, translate) : '';
    // The inner call for feeds gets feed: null because getFilterCardDisplayTitle has already named
    // the chosen feeds. That leaves the feed filter's other fields and its typed rest to tell.
    return join([...ofFields, ...ofRest, ofFeeds]);
}
