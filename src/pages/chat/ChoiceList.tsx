/*
 * Turns a setting's choices into rows of a selection list and hands the chosen row's value back,
 * while the caller keeps the current value.
 */
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';

/**
 * Two choices must not share a value, since it also serves as the row's key.
 */
export type Choice<Value> = {value: Value; label: string; description?: string};

type ChoiceListProps<Value> = {choices: ReadonlyArray<Choice<Value>>; value: string | undefined; onChoose: (value: Value) => unknown};

/** The few values of one setting. */
export function ChoiceList<Value extends string>({choices, value, onChoose}: ChoiceListProps<Value>) {
    // With an undefined value no row is selected.
    const rows = choices.map((choice) => ({
        value: choice.value,
        keyForList: choice.value,
        text: choice.label,
        alternateText: choice.description,
        isSelected: choice.value === value,
    }));
    return (
        <SelectionList
            data={rows}
            ListItem={RadioListItem}
            initiallyFocusedItemKey={value}
            shouldSingleExecuteRowSelect
            onSelectRow={(row) => onChoose(row.value)}
        />
    );
}
