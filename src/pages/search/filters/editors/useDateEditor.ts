/*
 * Holds the dates of one filter while somebody edits them, starting from what the form says.
 * Opening a modifier copies its stored value into a draft day, the calendar changes that draft,
 * and finishing writes it back through storeDate. The form itself is not touched here: a caller
 * takes the values, turns them into fields with buildDateFields and saves those.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {FILTER_KEYS, isSearchDatePreset} from '@/libs/model/SearchQueryUtils';
import {getDatePresets, type SearchDatePreset} from '@/libs/model/SearchUIUtils';
import type {ValueOf} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {readList, readText} from '../form/values';
import {useOpenRow} from '../parts/useOpenRow';

const {ON, AFTER, BEFORE} = CONST.SEARCH.DATE_MODIFIERS;

export type DateModifier = ValueOf<typeof CONST.SEARCH.DATE_MODIFIERS>;
type DateValues = Record<DateModifier, string>;

const NO_DATES: DateValues = {[ON]: '', [AFTER]: '', [BEFORE]: ''};

/** A preset and bounds never stand together; a single day may stand beside them. */
function storeDate(values: DateValues, modifier: DateModifier, value: string): DateValues {
    // A preset starts from NO_DATES, so both bounds go: choosing this-month over 2024-01-01 to
    // 2024-03-01 leaves the preset alone.
    if (modifier === ON && isSearchDatePreset(value)) {
        return {...NO_DATES, [ON]: value};
    }
    // The order of the spreads matters, because the new value has to win over the cleared preset.
    // With last-month stored, a Before of 2024-03-15 empties On and sets Before, while a plain day
    // in On would stay.
    return {...values, ...(isSearchDatePreset(values[ON]) && {[ON]: ''}), [modifier]: value};
}

/**
 * An empty date becomes null, and without values each modifier gets null, which clears the
 * filter's three date fields.
 */
export const buildDateFields = (dateKey: string, values: DateValues = NO_DATES): SearchAdvancedFiltersForm =>
    Object.fromEntries(Object.entries(values).map(([modifier, value]) => [dateKey + modifier, value || null]));

/** The working copy of a date filter, on its page or in its popup. */
export function useDateEditor(dateKey: string, form: SearchAdvancedFiltersForm) {
    const [values, setValues] = useState<DateValues>({
        [ON]: readText(form, dateKey + ON),
        [AFTER]: readText(form, dateKey + AFTER),
        [BEFORE]: readText(form, dateKey + BEFORE),
    });
    const {openKey: selectedModifier, lastKey, openRow, closeRow} = useOpenRow<DateModifier>();
    const [day, setDay] = useState('');
    const finishModifier = (value: string) => {
        // Leaving an empty calendar must not take the preset away
        if (selectedModifier && value !== values[selectedModifier]) {
            setValues(storeDate(values, selectedModifier, value));
        }
        closeRow();
    };

    return {
        presets: getDatePresets(dateKey, readList(form, FILTER_KEYS.FEED).length > 0 || values[ON] === CONST.SEARCH.DATE_PRESETS.LAST_STATEMENT),
        selectedModifier,
        lastModifier: lastKey,
        /** What the open calendar shows as chosen. */
        day,
        setDay,
        // The draft has to be replaced before the calendar opens, or finishing would store the day
        // left over from another modifier.
        selectModifier: (modifier: DateModifier) => {
            setDay(values[modifier]);
            openRow(modifier);
        },
        leaveModifier: closeRow,
        selectPreset: (preset: SearchDatePreset) => setValues(storeDate(values, ON, preset)),
        getDateValues: () => values,
        clearDateValues: () => setValues(NO_DATES),
        setDateValueOfSelectedDateModifier: () => finishModifier(day),
        clearDateValueOfSelectedDateModifier: () => finishModifier(''),
    };
}

export type DateEditor = ReturnType<typeof useDateEditor>;
