import type {MouseEvent, ReactNode, Ref, RefObject, TouchEvent} from 'react';
import type {GestureResponderEvent, KeyDownEvent, PressableInstance, PressableProps, StyleProp, ViewStyle} from 'react-native';
import type {ShortcutDescription} from '@/hooks/input/useKeyboardShortcut';

export type PressableState = {
    pressed: boolean;
    /** Always false on touch screens. */
    hovered: boolean;
    focused: boolean;
};

export type PressHandler = (event?: GestureResponderEvent) => unknown;

/** States of the screen reader in which a control can be pressed. */
export type ScreenReaderState = 'all' | 'active' | 'disabled';

export type GenericPressableProps = Omit<PressableProps, 'style' | 'children' | 'onPress' | 'onLongPress' | 'disabled' | 'ref' | 'accessibilityState'> & {
    children?: ReactNode | ((state: PressableState) => ReactNode);
    onPress?: PressHandler;
    onLongPress?: PressHandler;
    onKeyDown?: (event: KeyDownEvent) => void;
    onMouseDown?: (event: MouseEvent) => void;
    onTouchStart?: (event: TouchEvent) => void;
    onTouchMove?: (event: TouchEvent) => void;
    onTouchEnd?: (event: TouchEvent) => void;

    /** Cannot be pressed; a screen reader still finds it and says so. */
    disabled?: boolean;
    /** Cannot be pressed and is no control for a screen reader either. */
    fullDisabled?: boolean;
    /** False: looks as it is, but is no control at all. */
    interactive?: boolean;

    style?: StyleProp<ViewStyle> | ((state: PressableState) => StyleProp<ViewStyle>);
    disabledStyle?: StyleProp<ViewStyle>;
    hoverStyle?: StyleProp<ViewStyle>;
    focusStyle?: StyleProp<ViewStyle>;
    pressStyle?: StyleProp<ViewStyle>;
    screenReaderActiveStyle?: StyleProp<ViewStyle>;

    shouldUseHapticsOnPress?: boolean;
    shouldUseHapticsOnLongPress?: boolean;
    /** Widens the touch area of a small control to the size of a fingertip. */
    shouldUseAutoHitSlop?: boolean;
    enableInScreenReaderStates?: ScreenReaderState;
    /** Takes the focus after a press. */
    nextFocusRef?: RefObject<{focus: () => void} | null>;
    /** Presses the control from anywhere on the page. */
    keyboardShortcut?: ShortcutDescription;
    /** Stands inside another pressable, which must not be pressed along with it. */
    isNested?: boolean;

    accessibilityState?: {checked?: boolean | 'mixed'; disabled?: boolean; selected?: boolean; expanded?: boolean; busy?: boolean};
    tabIndex?: 0 | -1;
    href?: string;
    dataSet?: Readonly<Record<string, unknown>>;
    /** Name of the control in the record of what people use. */
    sentryLabel?: string;
    /** How recordings of a session treat the element. */
    forwardedFSClass?: string;
    ref?: Ref<PressableInstance>;
};
