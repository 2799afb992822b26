/*
 * Lets the user pick one option in a popup and reports it only on Apply. A press replaces the
 * local choice; Reset skips it, reports null and closes the popup as Apply does.
 */
import {useState} from 'react';
import {SelectionList, SingleSelectListItem} from '@/components/kit/lists/SelectionList';
import {PopupFrame} from './PopupFrame';
import type {SelectPopupItem} from './types';

export type SingleSelectPopupProps<Value extends string> = {
    label?: string;
    items: readonly SelectPopupItem<Value>[];
    value: SelectPopupItem<Value> | null;
    closeOverlay: () => void;
    /** Gets nothing when the choice was cleared. */
    onChange: (item: SelectPopupItem<Value> | null) => void;
};

/** One choice of a few. It counts when it is applied. */
export function SingleSelectPopup<Value extends string>({label, items, value, closeOverlay, onChange}: SingleSelectPopupProps<Value>) {
    // May stay null: then no row is marked, and Apply reports null just like Reset.
    const [chosen, setChosen] = useState(value);
    const finish = (item: SelectPopupItem<Value> | null) => {
        onChange(item);
        closeOverlay();
    };
    // A pressed row carries list fields as well, so only its text and value are kept for the
    // caller. Pressing the chosen row again leaves it chosen.
    return (
        <PopupFrame label={label} rowCount={items.length} onReset={() => finish(null)} onApply={() => finish(chosen)}>
            <SelectionList
                data={items.map((item) => ({...item, keyForList: item.value, isSelected: item.value === chosen?.value}))}
                ListItem={SingleSelectListItem}
                onSelectRow={({text, value: chosenValue}) => setChosen({text, value: chosenValue})}
                shouldUpdateFocusedIndex
                shouldSingleExecuteRowSelect
            />
        </PopupFrame>
    );
}
