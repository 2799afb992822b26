/*
 * Turns the configuration of the filters and their chosen values into what the filter buttons
 * need: a key, a label and a popup component. The kind of filter decides both the popup and the
 * wording of the label. Each popup holds on to the value it was built with and reports a choice
 * through setFilter, so the items have to be built again after a change.
 */
import type {ComponentType} from 'react';
import {MultiSelectPopup, SingleSelectPopup} from '@/components/kit/pickers/SelectPopups';
import type {ActiveFilters, FilterConfig, FilterOption, FilterValue, TableFilter} from '@/hooks/lists/useTableContext';
import {isMultiSelect} from './middlewares/useFiltering';

type SetFilter = (key: string, value: FilterValue) => void;
type FilterPopover = ComponentType<{closeOverlay: () => void}>;

export type FilterItem = {
    key: string;
    label: string;
    /**
     * Null for every filter, since the choice is told by the label instead.
     */
    value: null;
    PopoverComponent: FilterPopover;
};

/**
 * The popups call the words of an option `text`, while the filters call them `label`.
 */
const toEntry = ({label, value}: FilterOption) => ({text: label, value});

/** The label of what is chosen, a list of labels, or nothing. */
export function getDisplayValue(filter: TableFilter, value: FilterValue): string | string[] | null {
    if (value === null || value === undefined) {
        return null;
    }
    if (!isMultiSelect(filter)) {
        // A value that none of the options has gives null, just like no choice.
        return filter.options.find((option) => option.value === value)?.label ?? null;
    }
    // A single value that is not in an array counts as nothing chosen here.
    const values = Array.isArray(value) ? value : [];
    // Labels follow the order of the options, not of the choosing: options a, b, c with the value
    // ['c', 'a'] give the labels of a and c. Values without an option drop out, so the list may be
    // empty even though something was chosen.
    return values.length > 0 ? filter.options.filter((option) => values.includes(option.value)).map(({label}) => label) : null;
}

/**
 * Each call makes a new component type, and React mounts a new type from scratch. Calling this on
 * every render would throw away the state of an open popup.
 */
function createMultiSelectPopover(key: string, {options}: TableFilter, value: FilterValue, setFilter: SetFilter): FilterPopover {
    const values = Array.isArray(value) ? value : [];
    return ({closeOverlay}) => (
        <MultiSelectPopup
            label={key}
            items={options.map(toEntry)}
            value={options.filter((option) => values.includes(option.value)).map(toEntry)}
            closeOverlay={closeOverlay}
            onChange={(items) =>
                setFilter(
                    key,
                    items.map((item) => item.value),
                )
            }
        />
    );
}

/**
 * Only this kind heeds showLabel; the multi-select popup is given the key as its label either way.
 */
function createSingleSelectPopover(key: string, {options, showLabel}: TableFilter, value: FilterValue, setFilter: SetFilter): FilterPopover {
    // Found once, when the component is made, and not each time it is drawn.
    const chosen = options.find((option) => option.value === value);
    return ({closeOverlay}) => (
        <SingleSelectPopup
            label={showLabel ? key : undefined}
            items={options.map(toEntry)}
            value={chosen ? toEntry(chosen) : null}
            closeOverlay={closeOverlay}
            onChange={(item) => setFilter(key, item?.value ?? null)}
        />
    );
}

/**
 * Both kinds share one signature, so the caller need not know which popup it gets.
 */
export const createPopoverComponent = (key: string, filter: TableFilter, value: FilterValue, setFilter: SetFilter): FilterPopover =>
    isMultiSelect(filter) ? createMultiSelectPopover(key, filter, value, setFilter) : createSingleSelectPopover(key, filter, value, setFilter);

/**
 * Words on the button. Several choices are joined, as in "A, B". With none, a multi-select filter
 * shows the empty label, while a single-select one tries the label of its default and then its
 * key.
 */
function getLabel(key: string, filter: TableFilter, value: FilterValue, emptyMultiSelectLabel: string): string {
    const shown = getDisplayValue(filter, value);
    if (isMultiSelect(filter)) {
        // The length is checked too, because getDisplayValue can return an empty list when no
        // chosen value has an option.
        return Array.isArray(shown) && shown.length > 0 ? shown.join(', ') : emptyMultiSelectLabel;
    }
    if (typeof shown === 'string') {
        return shown;
    }
    // Reached when nothing is chosen or the value has no option.
    return filter.options.find((option) => option.value === filter.default)?.label ?? key;
}

/** A button for each filter, with what it opens. */
export function buildFilterItems(
    filterConfig: FilterConfig | undefined,
    activeFilters: ActiveFilters,
    setFilter: SetFilter,
    emptyMultiSelectLabel: string,
): FilterItem[] {
    // Buttons stand in the order of the configuration's keys. Without a configuration there are
    // none.
    return Object.entries(filterConfig ?? {}).map(([key, filter]) => ({
        key,
        label: getLabel(key, filter, activeFilters[key], emptyMultiSelectLabel),
        value: null,
        PopoverComponent: createPopoverComponent(key, filter, activeFilters[key], setFilter),
    }));
}
