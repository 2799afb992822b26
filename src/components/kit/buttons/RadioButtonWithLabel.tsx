/*
 * Draws one radio choice as a pressable row: a circle, and beside it a text or an element of the
 * caller's. It keeps no state of its own. `isChecked` comes in, a press goes out through
 * `onPress`, and the caller must pass the new `isChecked` back before the dot appears. Hover is
 * handed down by the pressable and only changes the ring.
 */
import type {ReactNode, Ref} from 'react';
import {type PressableInstance, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * `RadioButtons` spreads the props of its key handling over this component, so focus, blur and ref
 * have to reach the pressable itself and not the View around it.
 */
export type RadioButtonWithLabelProps = {
    isChecked: boolean;
    onPress: () => void;
    label?: string;
    /** In place of a plain label. Give `accessibilityLabel` with it. */
    labelElement?: ReactNode;
    /**
     * Falls back to `label`. With only a `labelElement` there is no label to fall back to, so the
     * control would go unnamed.
     */
    accessibilityLabel?: string;
    /**
     * Goes on the outer View, for example for margins, which therefore stay outside the pressable
     * area.
     */
    style?: StyleProp<ViewStyle>;
    /**
     * Goes on the pressable row, after its own styles, so it can override the gap or the
     * alignment.
     */
    wrapperStyle?: StyleProp<ViewStyle>;
    disabled?: boolean;
    /**
     * Colours the ring only. The message itself is shown by the caller.
     */
    hasError?: boolean;
    /** The button stands at the end of the row. */
    shouldShowRadioAfterLabel?: boolean;
    /** Keeps its full colour while pressed, since the row around it changes its own. */
    shouldBlendOpacity?: boolean;
    forwardedFSClass?: string;
    /** -1: the Tab key passes by, because the group around it has another way to this choice. */
    tabIndex?: 0 | -1;
    onFocus?: () => void;
    onBlur?: () => void;
    ref?: Ref<PressableInstance>;
};

/** One choice among several. The whole row can be pressed. */
export function RadioButtonWithLabel({
    isChecked,
    onPress,
    label = '',
    labelElement,
    accessibilityLabel = label,
    style,
    wrapperStyle,
    disabled = false,
    hasError = false,
    shouldShowRadioAfterLabel = false,
    shouldBlendOpacity = false,
    forwardedFSClass,
    tabIndex,
    onFocus,
    onBlur,
    ref,
}: RadioButtonWithLabelProps) {
    const theme = useTheme();
    const styles = useThemeStyles();

    // An error outranks the other states: a checked or hovered circle with an error still gets the
    // danger colour. Without an error, checked and hovered look the same on the ring, and the dot
    // tells them apart.
    const getFrame = (isHovered: boolean) => {
        if (hasError) {
            return styles.borderColorDanger;
        }
        return (isChecked || isHovered) && styles.checkboxHovered;
    };
    // A function and not an element, because `hovered` is known only inside the pressable's render
    // callback. It is called on one side of the label or the other, never on both.
    const renderCircle = (isHovered: boolean) => (
        <View style={[styles.radioButtonContainer, getFrame(isHovered)]}>
            {isChecked && <View style={{width: 10, height: 10, borderRadius: 5, backgroundColor: theme.iconSuccessFill}} />}
        </View>
    );

    return (
        <View style={style}>
            <PressableWithFeedback
                ref={ref}
                role={CONST.ROLE.RADIO}
                accessibilityLabel={accessibilityLabel}
                accessibilityState={{checked: isChecked}}
                disabled={disabled}
                disabledStyle={styles.buttonOpacityDisabled}
                pressDimmingValue={shouldBlendOpacity ? 1 : undefined}
                onPress={onPress}
                onFocus={onFocus}
                onBlur={onBlur}
                tabIndex={tabIndex}
                shouldUseAutoHitSlop
                style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, wrapperStyle]}
            >
                {({hovered}) => (
                    <>
                        {!shouldShowRadioAfterLabel && renderCircle(hovered)}
                        <View style={styles.flex1}>
                            {labelElement ?? (
                                <Text style={styles.textLineHeightNormal} fsClass={forwardedFSClass}>
                                    {label}
                                </Text>
                            )}
                        </View>
                        {shouldShowRadioAfterLabel && renderCircle(hovered)}
                    </>
                )}
            </PressableWithFeedback>
        </View>
    );
}
