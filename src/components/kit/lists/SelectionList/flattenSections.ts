/*
 * Turns sections into one line of headers and rows for drawing, and in the same pass collects the
 * lists that selection and the arrow keys work with. Indexes in the result count rows without
 * headers, so they point into `allOptions` and not into `entries`. Nothing is kept between calls,
 * and the sections are only read.
 */
import {Log} from '@/libs/base/Log';
import type {ListItem, Section} from './types';

export type RowEntry<Item extends ListItem> = {
    type: 'row';
    key: string;
    item: Item;
    /** Place among all rows. */
    flatIndex: number;
    /**
     * Tells how the row itself stands. It is true for a disabled row even when selected, though
     * the arrow keys still reach that one.
     */
    isDisabled: boolean;
    isSelected: boolean;
};

type HeaderEntry<Item extends ListItem> = {type: 'header'; key: string; section: Section<Item>};

export type ListEntry<Item extends ListItem> = HeaderEntry<Item> | RowEntry<Item>;

export type FlattenedSections<Item extends ListItem> = {
    /** What the list draws, from top to bottom. */
    entries: ListEntry<Item>[];
    allOptions: Item[];
    /** One for each key. */
    selectedOptions: Item[];
    /** Rows whose box cannot be ticked. */
    disabledOptionsIndexes: number[];
    /** Rows that the arrow keys skip. A selected row is never one of them. */
    disabledArrowKeyOptionsIndexes: number[];
    /**
     * Both flags are false while nothing is selected, so an empty list is not "all selected".
     */
    allSelected: boolean;
    someSelected: boolean;
};

const SEVERAL_SELECTED =
    'Dev error: SelectionList - multiple items are selected but prop `canSelectMultiple` is false. Please enable `canSelectMultiple` or make your list have only 1 item with `isSelected: true`.';

/** Lays the sections out in one line, and counts what is selected. */
export function flattenSections<Item extends ListItem>(
    sections: readonly Section<Item>[],
    canSelectMultiple: boolean,
    isItemSelected: (item: Item) => boolean = (item) => !!item.isSelected,
): FlattenedSections<Item> {
    const entries: ListEntry<Item>[] = [];
    const allOptions: Item[] = [];
    const selectedOptions = new Map<string, Item>();
    const disabledOptionsIndexes: number[] = [];
    const disabledArrowKeyOptionsIndexes: number[] = [];
    const usedKeys = new Set<string>();

    for (const [sectionIndex, section] of sections.entries()) {
        if (section.shouldShow === false) {
            continue;
        }
        // A title needs rows below it, but a section's own header is drawn even without them.
        if ((section.title && section.data?.length) || section.CustomSectionHeader) {
            entries.push({type: 'header', key: `section ${sectionIndex}`, section});
        }
        for (const [index, item] of (section.data ?? []).entries()) {
            // Read before the row is added, so it equals the row's index in `allOptions`.
            const flatIndex = allOptions.length;
            const isSelected = isItemSelected(item);
            // A disabled section rules out its rows, selected or not. A row disabled by itself
            // stays in reach while it is selected.
            const isDisabled = !!section.isDisabled || (!!item.isDisabled && !isSelected);
            // Somebody may stand in two sections, as a recent contact and as a contact.
            const key = usedKeys.has(item.keyForList) ? `${sectionIndex}:${index}:${item.keyForList}` : item.keyForList;
            usedKeys.add(key);

            allOptions.push(item);
            entries.push({type: 'row', key, item, flatIndex, isSelected, isDisabled: !!section.isDisabled || !!item.isDisabled});
            if (isDisabled || item.isDisabledCheckbox) {
                disabledOptionsIndexes.push(flatIndex);
            }
            if (isDisabled) {
                disabledArrowKeyOptionsIndexes.push(flatIndex);
            }
            // The first row with a key stands for the choice; a repeat in a later section is not
            // counted again.
            if (isSelected && !selectedOptions.has(item.keyForList)) {
                selectedOptions.set(item.keyForList, item);
            }
        }
    }

    if (selectedOptions.size > 1 && !canSelectMultiple) {
        Log.alert(SEVERAL_SELECTED);
    }
    // Rows whose box is off do not stand in the way of "all": with three rows, one of them off,
    // two choices are enough, and one gives `someSelected`.
    const selectableCount = allOptions.length - disabledOptionsIndexes.length;
    return {
        entries,
        allOptions,
        selectedOptions: [...selectedOptions.values()],
        disabledOptionsIndexes,
        disabledArrowKeyOptionsIndexes,
        allSelected: selectedOptions.size > 0 && selectedOptions.size === selectableCount,
        someSelected: selectedOptions.size > 0 && selectedOptions.size < selectableCount,
    };
}
