/*
 * Shows a list of choices as radio buttons with an error message below, and keeps track of the
 * checked value. A press and an arrow key both end in `choose`, which updates the state and then
 * tells the form and the caller. A value given by the form overrides the state during rendering,
 * so the group works with a form or alone.
 */
import {type Ref, useState} from 'react';
import {type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {RadioButtonWithLabel} from '@/components/kit/buttons/RadioButtonWithLabel';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {useControlGroupKeys} from '@/hooks/input/useControlGroupKeys';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type RadioChoice = {
    /**
     * Serves as the React key and as the mark of the checked item, so it must be unique within the
     * list.
     */
    value: string;
    label: string;
};

export type RadioButtonsProps = {
    items: readonly RadioChoice[];
    onPress: (value: string) => void;
    defaultCheckedValue?: string;
    /** Given by the form around it. */
    value?: string | null;
    onInputChange?: (value: string) => void;
    radioButtonStyle?: StyleProp<ViewStyle>;
    errorText?: string;
    accessibilityLabel?: string;
    forwardedFSClass?: string;
    ref?: Ref<ViewInstance>;
};

/** All choices at once, of which exactly one holds. The Tab key stops once, and the arrow keys choose. */
export function RadioButtons({
    items,
    onPress,
    defaultCheckedValue = '',
    value,
    onInputChange = () => {},
    radioButtonStyle,
    errorText = '',
    accessibilityLabel,
    forwardedFSClass,
    ref,
}: RadioButtonsProps) {
    const styles = useThemeStyles();
    const [checkedValue, setCheckedValue] = useState(defaultCheckedValue);

    // The form's value wins, but a form without one leaves the group to itself.
    const formValue = value ?? '';
    // Setting state while rendering makes React render again at once, before the old choice is
    // shown. The comparison ends the loop: with 'blue' from the form and 'green' in state, the
    // first pass sets 'blue' and the next finds them equal. A form that keeps its old value after
    // a press therefore undoes that press.
    if (value !== undefined && formValue !== checkedValue) {
        setCheckedValue(formValue);
    }

    // It is -1 when nothing is checked. The Tab stop below then falls to index 0, since otherwise
    // the keyboard could not enter the group.
    const checkedIndex = items.findIndex((item) => item.value === checkedValue);

    const choose = (chosenValue: string) => {
        setCheckedValue(chosenValue);
        onInputChange(chosenValue);
        onPress(chosenValue);
    };
    const {getControlProps} = useControlGroupKeys({
        count: items.length,
        // The index comes from the key handling. The check covers an index with no item behind it.
        onMove: (index) => {
            const item = items[index];
            if (item) {
                choose(item.value);
            }
        },
    });

    // `tabIndex` and `onPress` stand after the spread control props, so they win over props of the
    // same name.
    return (
        <>
            <View ref={ref} role={CONST.ROLE.RADIOGROUP} accessibilityLabel={accessibilityLabel} style={styles.mt3}>
                {items.map((item, index) => (
                    <RadioButtonWithLabel
                        key={item.value}
                        isChecked={item.value === checkedValue}
                        label={item.label}
                        style={[styles.mb4, radioButtonStyle]}
                        hasError={!!errorText}
                        forwardedFSClass={forwardedFSClass}
                        {...getControlProps(index)}
                        tabIndex={index === Math.max(checkedIndex, 0) ? 0 : -1}
                        onPress={() => choose(item.value)}
                    />
                ))}
            </View>
            <FormHelpMessage message={errorText} />
        </>
    );
}
