import {type ComponentType, type Ref, useId, useState} from 'react';
import {type PressableInstance, type StyleProp, View, type ViewStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Checkbox} from '@/components/kit/buttons/Checkbox';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type CheckboxWithLabelProps = {
    label?: string;
    /** In place of the label, for one with links in it. Then `accessibilityLabel` says in plain words what is agreed to. */
    LabelComponent?: ComponentType;
    accessibilityLabel?: string;
    /** Given by a form. Without it the box keeps its own state, and begins with the default. */
    value?: boolean;
    defaultValue?: boolean;
    onInputChange?: (isChecked: boolean) => void;
    /** Runs before every change, so that the form checks the box from then on. */
    onTouched?: () => void;
    errorText?: string;
    disabled?: boolean;
    style?: StyleProp<ViewStyle>;
    inputID?: string;
    testID?: string;
    ref?: Ref<PressableInstance>;
};

/** A box to tick, with what it is about beside it. Both can be pressed. */
export function CheckboxWithLabel({
    label = '',
    LabelComponent,
    accessibilityLabel = label,
    value,
    defaultValue = false,
    onInputChange,
    onTouched,
    errorText = '',
    disabled = false,
    style,
    testID,
    ref,
}: CheckboxWithLabelProps) {
    const styles = useThemeStyles();
    const errorID = useId();
    const [isCheckedHere, setIsCheckedHere] = useState(defaultValue);
    const isChecked = value ?? isCheckedHere;

    const toggle = () => {
        onTouched?.();
        setIsCheckedHere(!isChecked);
        onInputChange?.(!isChecked);
    };

    return (
        <View style={style} testID={testID}>
            <View style={[styles.flexRow, styles.alignItemsCenter]}>
                <Checkbox
                    ref={ref}
                    isChecked={isChecked}
                    onPress={toggle}
                    disabled={disabled}
                    accessibilityLabel={accessibilityLabel}
                    hasError={!!errorText}
                    errorID={errorText ? errorID : undefined}
                />
                <PressableWithFeedback
                    // The box stands for both: a label that could be reached by itself would say everything twice.
                    accessible={false}
                    disabled={disabled}
                    onPress={toggle}
                    pressDimmingValue={0.7}
                    style={[styles.flex1, styles.pl3, styles.pv2]}
                >
                    {LabelComponent ? <LabelComponent /> : <Text style={disabled && styles.textSupporting}>{label}</Text>}
                </PressableWithFeedback>
            </View>
            <FormHelpMessage nativeID={errorID} message={errorText} />
        </View>
    );
}
