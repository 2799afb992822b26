/*
 * Lets the user mark several options in a popup while the caller's value stays untouched. Presses
 * change only a local list; Apply reports that list, Reset reports an empty one, and both then
 * close the popup.
 */
import {useState} from 'react';
import {MultiSelectListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {PopupFrame} from './PopupFrame';
import type {SelectPopupItem} from './types';

export type MultiSelectPopupProps<Value extends string> = {
    label?: string;
    items: readonly SelectPopupItem<Value>[];
    value: readonly SelectPopupItem<Value>[];
    closeOverlay: () => void;
    onChange: (items: SelectPopupItem<Value>[]) => void;
};

/** Any of a few choices. They count when they are applied. */
export function MultiSelectPopup<Value extends string>({label, items, value, closeOverlay, onChange}: MultiSelectPopupProps<Value>) {
    // Taken from the prop only on mount: a later change of the prop doesn't reach an open popup.
    const [chosen, setChosen] = useState(value);
    // Options are compared by their value, not as objects. A new one goes to the end, so the
    // result follows the order of choosing: with C chosen, pressing A gives C, A, and pressing C
    // then leaves A.
    const toggle = (key: string) => {
        if (chosen.some((item) => item.value === key)) {
            setChosen(chosen.filter((item) => item.value !== key));
            return;
        }
        const item = items.find((candidate) => candidate.value === key);
        if (item) {
            setChosen([...chosen, item]);
        }
    };
    const finish = (result: readonly SelectPopupItem<Value>[]) => {
        onChange([...result]);
        closeOverlay();
    };
    return (
        <PopupFrame label={label} rowCount={items.length} onReset={() => finish([])} onApply={() => finish(chosen)}>
            <SelectionList
                data={items.map((item) => ({...item, keyForList: item.value, isSelected: chosen.some(({value: chosenValue}) => chosenValue === item.value)}))}
                ListItem={MultiSelectListItem}
                onSelectRow={({keyForList}) => toggle(keyForList)}
                canSelectMultiple
                shouldSingleExecuteRowSelect
            />
        </PopupFrame>
    );
}
