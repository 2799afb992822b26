/*
 * Reads the filter form in one uniform way for the titles, lists and pages. A field may be
 * missing, null, one text or a list, and readList turns these into a plain list that the other
 * readers build on. Nothing here writes to the form or changes a list it is given.
 */
import {CONST} from '@/CONST';
import {FILTER_KEYS, getFilterKeyOfField, isFilterField, isReportFieldKey} from '@/libs/model/SearchQueryUtils';
import type {SearchDataType} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';

const {DATA_TYPES, STATUS, REST_MODIFIER} = CONST.SEARCH;

type AnyFields = Readonly<Partial<Record<string, string | string[] | null>>>;

/**
 * Null and undefined give [], a single text gives a list of one, and empty texts are dropped, so a
 * field holding '' counts as not set.
 */
export const readList = (form: AnyFields, field: string): string[] => [form[field] ?? []].flat().filter(Boolean);

export const readText = (form: AnyFields, field: string): string => readList(form, field)[0] ?? '';

export const readType = (form: SearchAdvancedFiltersForm): SearchDataType => Object.values(DATA_TYPES).find((type) => type === form.type) ?? DATA_TYPES.EXPENSE;

/** Statuses may also be one text with commas. */
export const readStatuses = (form: SearchAdvancedFiltersForm): string[] => readList(form, FILTER_KEYS.STATUS).flatMap((text) => text.split(','));

/** The fields that hold a value. */
export const listSetFields = (form: SearchAdvancedFiltersForm): string[] =>
    Object.keys(form).filter((field) => isFilterField(field) && readList(form, field).length > 0);

/** All report fields share one row. */
export const getRowKeyOfField = (field: string): string => (isReportFieldKey(field) ? FILTER_KEYS.REPORT_FIELD : getFilterKeyOfField(field));

/** What was typed for a filter and fits none of its fields. */
export const readRest = (form: SearchAdvancedFiltersForm, key: string): string => readText(form, key + REST_MODIFIER);

/** Whether a reset would change anything. */
export function hasFilters(form: SearchAdvancedFiltersForm): boolean {
    // These two fields have a value even in a fresh form. Other fields have no entry, so any text
    // in them differs from undefined and counts as a filter.
    const start: Partial<Record<string, string>> = {[FILTER_KEYS.TYPE]: DATA_TYPES.EXPENSE, [FILTER_KEYS.STATUS]: STATUS.EXPENSE.ALL};
    return listSetFields(form).some((field) => field !== FILTER_KEYS.GROUP_BY && field !== FILTER_KEYS.COLUMNS && readText(form, field) !== start[field]);
}

/**
 * Returns a new list, which React state needs to notice the change. A newly chosen value goes to
 * the end.
 */
export function toggleValue(values: readonly string[], value: string): string[] {
    return values.includes(value) ? values.filter((other) => other !== value) : [...values, value];
}

export const includesText = (text: string | undefined, wanted: string): boolean =>
    !!text?.toLocaleLowerCase().includes(wanted.trim().toLocaleLowerCase()) || !wanted.trim();
