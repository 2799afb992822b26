/*
 * Wraps a row's content in its offline and error frame and in one pressable, which the other row
 * components build on. Focus comes in as a prop from the list and goes out through `onFocus`,
 * which is called when the pressable gains focus by keyboard. Presses and long presses hand the
 * item back to the caller, and no selection is stored here: the look and `aria-selected` follow
 * `item.isSelected`. Keys are handled in the capture phase, so the row sees them before anything
 * nested in it. `RowTexts` is the column that row components put their lines of text in.
 */
import {type ReactNode, useRef} from 'react';
import {type FocusEvent, type KeyDownEvent, type PressableInstance, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {isKeyboardFocus, PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useSyncFocus} from '@/hooks/input/useSyncFocus';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PendingAction} from '@/types';
import type {ListItem, ListItemProps} from '../types';
import {HighlightedBackground} from './HighlightedBackground';

export type BaseListItemProps<Item extends ListItem> = ListItemProps<Item> & {
    /** Content, or a function of whether the pointer is over the row. */
    children?: ReactNode | ((isHovered: boolean) => ReactNode);
    /**
     * Left undefined, it falls back to the item's own `pendingAction`. A null is kept as it is, so
     * a caller can pass null to show nothing pending on an item that has something.
     */
    pendingAction?: PendingAction | null;
    containerStyle?: StyleProp<ViewStyle>;
    accessibilityLabel?: string;
    testID?: string;
};

/**
 * The frame of every row: it can be pressed and focused, is read aloud as an option of its list, and shows what the server makes of it.
 * The space bar ticks the row where that is something else than opening it.
 */
export function BaseListItem<Item extends ListItem>({
    item,
    nativeID,
    isFocused = false,
    focusMark = 'tint',
    isDisabled = false,
    onSelectRow,
    onCheckboxPress,
    onLongPressRow,
    onDismissError,
    onFocus,
    isTabStop = true,
    shouldSyncFocus = false,
    shouldPreventEnterKeySubmit = false,
    shouldPreventDefaultFocusOnSelectRow = false,
    shouldIgnoreFocus = false,
    shouldHighlightSelectedItem = true,
    shouldDisableHoverStyle = false,
    shouldStopMouseLeavePropagation = false,
    isInPlainList = false,
    rightHandSideComponent,
    wrapperStyle,
    pressableStyle,
    containerStyle,
    pendingAction = item.pendingAction,
    accessibilityLabel,
    testID,
    children,
}: BaseListItemProps<Item>) {
    const styles = useThemeStyles();
    const pressable = useRef<PressableInstance>(null);
    // Decides the look alone. With `focusMark` 'none' the row may hold the focus without showing
    // it, while `useSyncFocus` and a `rightHandSideComponent` function still get the plain
    // `isFocused`.
    const isShownFocused = isFocused && !shouldIgnoreFocus && focusMark !== 'none';

    useSyncFocus(pressable, isFocused, shouldSyncFocus);

    const onKey = (event: KeyDownEvent) => {
        const {key} = event.nativeEvent;
        // Cancels just the browser's default action. The event travels on, so handlers further
        // along still hear Enter.
        if (key === CONST.KEYBOARD_SHORTCUTS.ENTER.shortcutKey && shouldPreventEnterKeySubmit) {
            event.preventDefault();
        }
        // Without `onCheckboxPress` Space is left alone here and keeps whatever meaning the
        // pressable gives it.
        if (key === CONST.KEYBOARD_SHORTCUTS.SPACE.shortcutKey && onCheckboxPress && !isDisabled) {
            // A row that can't be ticked doesn't open instead.
            event.preventDefault();
            // Stopped in the capture phase, the key reaches neither the elements inside the row
            // nor the pressable's own key handling, which could otherwise act on the same Space a
            // second time.
            event.stopPropagation();
            if (!item.isDisabledCheckbox) {
                onCheckboxPress(item);
            }
        }
    };

    // The spoken name is built from text, second line and right label; the Set drops equal strings
    // and empty ones are skipped, so 'a', 'a', 'Admin' is read as 'a, Admin'. Later styles win
    // over earlier ones, which lets `wrapperStyle` and then `pressableStyle` override the states
    // before them. A disabled row that is selected isn't dimmed. The highlight comes first among
    // the contents so that it lies behind them, and `rightHandSideComponent` comes after the
    // children.
    return (
        <OfflineWithFeedback
            pendingAction={pendingAction}
            errors={item.errors}
            onClose={onDismissError ? () => onDismissError(item) : undefined}
            errorRowStyles={[styles.ph5, styles.pb2]}
            contentContainerStyle={containerStyle}
        >
            <PressableWithFeedback
                ref={pressable}
                id={nativeID}
                role={isInPlainList ? 'button' : 'option'}
                accessibilityLabel={
                    accessibilityLabel ??
                    [...new Set([item.text, item.alternateText, item.rightLabel])].flatMap((text) => (text ? Str.removeSMSDomain(text) : [])).join(', ')
                }
                aria-selected={!!item.isSelected}
                disabled={isDisabled}
                onPress={() => onSelectRow(item)}
                onLongPress={onLongPressRow ? () => onLongPressRow(item) : undefined}
                onKeyDownCapture={onKey}
                onFocus={(event: FocusEvent) => isKeyboardFocus(event) && onFocus?.()}
                onMouseDown={(event) => shouldPreventDefaultFocusOnSelectRow && event.preventDefault()}
                {...(shouldStopMouseLeavePropagation && {onMouseLeave: (event: {stopPropagation: () => void}) => event.stopPropagation()})}
                pressDimmingValue={1}
                tabIndex={isDisabled || !isTabStop ? -1 : (item.tabIndex ?? 0)}
                testID={testID}
                style={({hovered, pressed}) => [
                    styles.selectionRow,
                    !shouldDisableHoverStyle && (hovered || isShownFocused) && !isDisabled && styles.sidebarLinkHover,
                    item.isSelected && shouldHighlightSelectedItem && styles.sidebarLinkActive,
                    isShownFocused && focusMark === 'ring' && styles.focusRingInset,
                    pressed && styles.sidebarLinkActive,
                    isDisabled && !item.isSelected && styles.optionRowDisabled,
                    wrapperStyle,
                    pressableStyle,
                ]}
                focusStyle={styles.focusRingInset}
            >
                {({hovered}) => (
                    <>
                        {item.shouldAnimateInHighlight && <HighlightedBackground />}
                        {typeof children === 'function' ? children(hovered && !shouldDisableHoverStyle) : children}
                        {typeof rightHandSideComponent === 'function' ? rightHandSideComponent(item, isFocused, hovered) : rightHandSideComponent}
                    </>
                )}
            </PressableWithFeedback>
        </OfflineWithFeedback>
    );
}

/** Between the text and what stands at the right end. */
export function RowTexts({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
    const styles = useThemeStyles();
    return <View style={[styles.flex1, styles.justifyContentCenter, styles.gap1, style]}>{children}</View>;
}
