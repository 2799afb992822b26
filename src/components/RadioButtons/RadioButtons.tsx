/*
 * Draws a group of radio buttons that can run by itself or follow a form. The checked value lives
 * in local state, starts from defaultCheckedValue and is brought in line with value during render
 * whenever a form supplies one. A press updates the local state first and then tells the form and
 * the caller.
 */
import {type Ref, useState} from 'react';
import {type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {FormHelpMessage} from '@/components/FormHelpMessage';
import {RadioButtonWithLabel} from '@/components/RadioButton';
import {useThemeStyles} from '@/hooks/useThemeStyles';

export type Choice = {
    value: string;
    label: string;
};

export type RadioButtonsProps = {
    items: readonly Choice[];
    onPress: (value: string) => void;
    defaultCheckedValue?: string;
    /** Given by the form around it. */
    value?: string | null;
    onInputChange?: (value: string) => void;
    radioButtonStyle?: StyleProp<ViewStyle>;
    /**
     * A non-empty text marks the radios as faulty and is shown below the group.
     */
    errorText?: string;
    accessibilityLabel?: string;
    forwardedFSClass?: string;
    ref?: Ref<ViewInstance>;
};

/** All choices at once, of which exactly one holds. */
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
    // null counts as supplied and becomes '', which unchecks the group unless an item has an empty
    // value; undefined skips this step. Setting state during render makes React render again at
    // once, and the comparison ends the loop. With value 'a', a press on 'b' falls back to 'a'
    // unless the parent then passes 'b'.
    if (value !== undefined && formValue !== checkedValue) {
        setCheckedValue(formValue);
    }

    return (
        <>
            <View ref={ref} role={CONST.ROLE.RADIOGROUP} accessibilityLabel={accessibilityLabel} style={styles.mt3}>
                {items.map((item) => (
                    <RadioButtonWithLabel
                        key={item.value}
                        isChecked={item.value === checkedValue}
                        label={item.label}
                        style={[styles.mb4, radioButtonStyle]}
                        hasError={!!errorText}
                        forwardedFSClass={forwardedFSClass}
                        onPress={() => {
                            // Runs even if the item is already checked, so both callbacks may
                            // receive the same value again.
                            setCheckedValue(item.value);
                            onInputChange(item.value);
                            onPress(item.value);
                        }}
                    />
                ))}
            </View>
            <FormHelpMessage message={errorText} />
        </>
    );
}
