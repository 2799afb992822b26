import type {Ref} from 'react';
import type {GestureResponderEvent, PressableInstance, StyleProp, ViewStyle} from 'react-native';
import type {CONST} from '@/CONST';
import type {ButtonProps} from '@/components/kit/buttons/Button';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';
import type {ValueOf} from '@/types';

export type DropdownOption<Value> = PopoverMenuItem & {
    value: Value;
    /** False: choosing it does not put it on the button. */
    shouldUpdateSelectedIndex?: boolean;
};

export type ButtonWithDropdownMenuProps<Value> = Pick<
    ButtonProps,
    | 'disabledStyle'
    | 'enterKeyEventListenerPriority'
    | 'isDisabled'
    | 'isLoading'
    | 'pressOnEnter'
    | 'secondLineText'
    | 'shouldStayNormalOnDisable'
    | 'success'
    | 'testID'
> & {
    options: ReadonlyArray<DropdownOption<Value>>;
    /** The button itself was pressed, which stands for this option. */
    onPress: (event: GestureResponderEvent | undefined, value: Value) => void;
    onOptionSelected?: (option: DropdownOption<Value>) => void;
    onSubItemSelected?: (item: PopoverMenuItem, index: number, event?: GestureResponderEvent) => void;
    onOptionsMenuShow?: () => void;
    onOptionsMenuHide?: () => void;
    /** On the button in place of the chosen option's text. */
    customText?: string;
    menuHeaderText?: string;
    /** What a screen reader calls the arrow of a split button. */
    menuButtonLabel?: string;
    defaultSelectedIndex?: number;
    /** True: a button for the option and one for the menu. False: one button, which opens the menu. */
    isSplitButton?: boolean;
    /** The menu opens even if it has a single option. */
    shouldAlwaysShowDropdownMenu?: boolean;
    /** The option's icon stands on the button too. */
    shouldUseOptionIcon?: boolean;
    shouldUseShortForm?: boolean;
    /** For a header: three dots stand for the text, which screen readers go on reading. */
    isIconOnly?: boolean;
    shouldShowSelectedItemCheck?: boolean;
    buttonSize?: ValueOf<typeof CONST.DROPDOWN_BUTTON_SIZE>;
    extraSmall?: boolean;
    anchorAlignment?: AnchorAlignment;
    shouldPopoverUseScrollView?: boolean;
    shouldUseModalPaddingStyle?: boolean;
    containerStyles?: StyleProp<ViewStyle>;
    style?: StyleProp<ViewStyle>;
    wrapperStyle?: StyleProp<ViewStyle>;
    /** Ctrl and Enter press the button from anywhere. */
    useKeyboardShortcuts?: boolean;
    sentryLabel?: string;
    buttonRef?: Ref<PressableInstance>;
    ref?: Ref<PressableInstance>;
};
