import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

const {SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT, SEARCH_USER_FRIENDLY_KEYS, REPORT_FIELD, DATE_PRESETS, TRANSACTION_TYPE} = CONST.SEARCH;

export const DATE_FILTER_KEYS = [FILTER.DATE, FILTER.SUBMITTED, FILTER.APPROVED, FILTER.PAID, FILTER.EXPORTED, FILTER.POSTED, FILTER.WITHDRAWN] as const;
export const AMOUNT_FILTER_KEYS = [FILTER.AMOUNT, FILTER.TOTAL, FILTER.PURCHASE_AMOUNT] as const;
export const PEOPLE_FILTER_KEYS = [FILTER.FROM, FILTER.TO, FILTER.ASSIGNEE, FILTER.PAYER, FILTER.EXPORTER, FILTER.ATTENDEE] as const;

export type SearchDateFilterKey = (typeof DATE_FILTER_KEYS)[number];
export type SearchAmountFilterKey = (typeof AMOUNT_FILTER_KEYS)[number];

export const isDateFilterKey = (key: string): key is SearchDateFilterKey => DATE_FILTER_KEYS.some((known) => known === key);
export const isAmountFilterKey = (key: string): key is SearchAmountFilterKey => AMOUNT_FILTER_KEYS.some((known) => known === key);
export const isPeopleFilterKey = (key: string): boolean => PEOPLE_FILTER_KEYS.some((known) => known === key);
export const isIDListFilterKey = (key: string): boolean => key === FILTER.REPORT_ID || key === FILTER.WITHDRAWAL_ID;
export const isReportFieldKey = (key: string): boolean => key.startsWith(REPORT_FIELD.GLOBAL_PREFIX);
export const isFilterKey = (key: string): boolean => isReportFieldKey(key) || Object.values<string>(FILTER).includes(key);
export const isRootKey = (key: string): boolean => Object.values<string>(ROOT).includes(key);
export const isSearchDatePreset = (value: unknown): value is ValueOf<typeof DATE_PRESETS> => Object.values<unknown>(DATE_PRESETS).includes(value);

/** The key of the filter by the report field of this name. */
export function getReportFieldFilterKey(fieldName: string): `${typeof REPORT_FIELD.DEFAULT_PREFIX}${string}` {
    return `${REPORT_FIELD.DEFAULT_PREFIX}${fieldName.toLowerCase().replaceAll(' ', '-')}`;
}

export const TYPED_REPORT_FIELD_PREFIX = `${SEARCH_USER_FRIENDLY_KEYS.REPORT_FIELD}-`;

const TYPED_BY_NAME: Readonly<Record<string, string>> = SEARCH_USER_FRIENDLY_KEYS;
const TYPED_KEYS = new Map<string, string>(Object.entries({...ROOT, ...FILTER}).map(([name, key]) => [key, TYPED_BY_NAME[name] ?? key]));
const STORED_KEYS = new Map([...TYPED_KEYS].flatMap(([key, typed]) => [[key.toLowerCase(), key] as const, [typed, key] as const]));

/** A key as people type it. */
export function getUserFriendlyKey(key: string): string {
    return key.startsWith(REPORT_FIELD.DEFAULT_PREFIX)
        ? TYPED_REPORT_FIELD_PREFIX + key.slice(REPORT_FIELD.DEFAULT_PREFIX.length)
        : (TYPED_KEYS.get(key) ?? key);
}

/** The key that a word stands for, in either spelling and any case. A report field is a key only together with its name. */
export function getStoredKey(word: string): string | undefined {
    const key = STORED_KEYS.get(word.toLowerCase());
    return key === FILTER.REPORT_FIELD ? undefined : key;
}

const {DATA_TYPES, STATUS, TABLE_COLUMNS, SORT_ORDER, GROUP_BY, BOOLEAN, HAS_VALUES, IS_VALUES, WITHDRAWAL_TYPE, ACTION_FILTERS} = CONST.SEARCH;

/** Keys whose values come from a fixed list. */
const CHOICES: Readonly<Partial<Record<string, readonly string[]>>> = {
    [ROOT.TYPE]: Object.values(DATA_TYPES),
    [ROOT.STATUS]: [...new Set(Object.values(STATUS).flatMap((statuses) => Object.values(statuses)))],
    [ROOT.SORT_BY]: Object.values(TABLE_COLUMNS),
    [ROOT.SORT_ORDER]: Object.values(SORT_ORDER),
    [ROOT.GROUP_BY]: Object.values(GROUP_BY),
    [ROOT.COLUMNS]: Object.values(TABLE_COLUMNS),
    [FILTER.ACTION]: Object.values(ACTION_FILTERS),
    [FILTER.BILLABLE]: Object.values(BOOLEAN),
    [FILTER.REIMBURSABLE]: Object.values(BOOLEAN),
    [FILTER.EXPENSE_TYPE]: Object.values(TRANSACTION_TYPE),
    [FILTER.HAS]: Object.values(HAS_VALUES),
    [FILTER.IS]: Object.values(IS_VALUES),
    [FILTER.WITHDRAWAL_TYPE]: Object.values(WITHDRAWAL_TYPE),
};

export function getValueChoices(key: string): readonly string[] {
    return isDateFilterKey(key) ? Object.values(DATE_PRESETS) : (CHOICES[key] ?? []);
}

/** A value as people type it. Only a key's fixed choices have a second spelling: a merchant called "perDiem" keeps its name. */
export function getUserFriendlyValue(value: string, key: string): string {
    return getValueChoices(key).includes(value) ? value.replace(/[A-Z]+/g, (capitals) => `-${capitals.toLowerCase()}`) : value;
}

const fold = (value: string) => value.toLowerCase().replaceAll('-', '');

/** The fixed choice that a value stands for, in either spelling and any case. */
export function findValueChoice(key: string, value: string): string | undefined {
    return getValueChoices(key).find((choice) => fold(choice) === fold(value));
}
