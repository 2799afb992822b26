import type {Ref} from 'react';
import type {KeyDownEvent, PressableInstance, StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {BOX_RADIUS, CheckboxMark} from './CheckboxMark';

export type CheckboxProps = {
    isChecked?: boolean;
    /** Some, but not all, of what the box stands for is chosen. */
    isIndeterminate?: boolean;
    /** Asks for the change: the caller keeps the state. */
    onPress: () => void;
    disabled?: boolean;
    accessibilityLabel: string;
    hasError?: boolean;
    /** The element that says what is wrong. */
    errorID?: string;
    style?: StyleProp<ViewStyle>;
    containerSize?: number;
    /** 999 makes the box round. */
    containerBorderRadius?: number;
    caretSize?: number;
    /** The Enter key presses the box too, not only the space bar. */
    shouldSelectOnPressEnter?: boolean;
    shouldStopMouseDownPropagation?: boolean;
    /** Stands in a row that is the control for keyboards and screen readers: only the pointer presses the box itself. */
    isPartOfRow?: boolean;
    sentryLabel?: string;
    testID?: string;
    ref?: Ref<PressableInstance>;
};

export function Checkbox({
    isChecked = false,
    isIndeterminate = false,
    onPress,
    disabled = false,
    accessibilityLabel,
    hasError = false,
    errorID,
    style,
    containerSize,
    containerBorderRadius = BOX_RADIUS,
    caretSize,
    shouldSelectOnPressEnter = false,
    shouldStopMouseDownPropagation = false,
    isPartOfRow = false,
    sentryLabel,
    testID,
    ref,
}: CheckboxProps) {
    const StyleUtils = useStyleUtils();

    // Enter usually submits the form around the box, so it does not reach the toolkit, which would press the box.
    const keepEnterAway = (event: KeyDownEvent) => {
        if (!shouldSelectOnPressEnter && event.nativeEvent.key === CONST.KEYBOARD_SHORTCUTS.ENTER.shortcutKey) {
            event.stopPropagation();
        }
    };

    return (
        <PressableWithFeedback
            onKeyDownCapture={keepEnterAway}
            ref={ref}
            role={isPartOfRow ? undefined : 'checkbox'}
            accessibilityLabel={isPartOfRow ? undefined : accessibilityLabel}
            aria-checked={isPartOfRow ? undefined : isIndeterminate ? 'mixed' : isChecked}
            aria-invalid={hasError || undefined}
            aria-describedby={errorID}
            tabIndex={isPartOfRow ? -1 : undefined}
            isNested={isPartOfRow}
            disabled={disabled}
            onPress={onPress}
            onMouseDown={(event) => {
                if (shouldStopMouseDownPropagation) {
                    event.stopPropagation();
                }
            }}
            shouldUseAutoHitSlop={!isPartOfRow}
            pressDimmingValue={0.7}
            sentryLabel={sentryLabel}
            testID={testID}
            style={[StyleUtils.getCheckboxPressableStyle(containerBorderRadius + 2), style]}
        >
            {({hovered}) => (
                <CheckboxMark
                    isChecked={isChecked}
                    isIndeterminate={isIndeterminate}
                    disabled={disabled}
                    hovered={hovered}
                    hasError={hasError}
                    containerSize={containerSize}
                    containerBorderRadius={containerBorderRadius}
                    caretSize={caretSize}
                />
            )}
        </PressableWithFeedback>
    );
}
