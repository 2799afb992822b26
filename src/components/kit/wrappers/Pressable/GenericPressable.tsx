/*
 * Works out from its props whether a control can be pressed, how it looks and what a screen reader
 * hears, and hands the result to the toolkit's pressable. Touches, the keyboard shortcut and the
 * space bar all end in `press`, which sorts out presses that don't count before it calls the
 * handler. `pressIn` comes first and leaves its verdict on the touch in a ref that `press` and
 * `longPress` read. The measured touch area becomes the hit slop and, in the browser, an empty box
 * inside the control.
 */
import {use, useCallback, useRef, useState} from 'react';
import {type FocusEvent, type GestureResponderEvent, type KeyDownEvent, type LayoutChangeEvent, Platform, Pressable, StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {useScreenReaderStatus} from '@/hooks/app/useScreenReaderStatus';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {isOvertakenTouch, isStrayTouch} from '@/libs/ui/strayPresses';
import {Haptics} from '@/platform/haptics';
import {isKeyboardFocus} from './isKeyboardFocus';
import type {GenericPressableProps, PressableState} from './types';
import {useTouchArea} from './useTouchArea';
import {watchHover} from './watchHover';

/** Controls that the space bar presses, as it does in every other program. The toolkit only knows this of buttons. */
const SPACE_BAR_ROLES: ReadonlySet<string | undefined> = new Set(['checkbox', 'switch', 'radio', 'menuitem', 'option', 'tab']);

/** Reading a link's address is the browser's business when it is to open elsewhere. */
function opensElsewhere(event: unknown): boolean {
    // A press by shortcut or space bar brings no event, and then no modifier key counts as held.
    const {ctrlKey, metaKey, shiftKey} = (event ?? {}) as {ctrlKey?: boolean; metaKey?: boolean; shiftKey?: boolean};
    return !!(ctrlKey || metaKey || shiftKey);
}

/** A browser's button is neither checked nor selected, but pressed. */
function getChoiceState(role: string | undefined, isChecked: boolean | 'mixed' | undefined, isSelected: boolean | undefined) {
    if (Platform.OS === 'web' && role === 'button') {
        // The undefined entries are needed: they override the same attributes from the props,
        // which are spread earlier. An `isChecked` of false still wins over `isSelected`.
        return {'aria-pressed': isChecked ?? isSelected, 'aria-checked': undefined, 'aria-selected': undefined};
    }
    return {'aria-checked': isChecked, 'aria-selected': isSelected};
}

/** What every control that can be pressed is made of. */
export function GenericPressable({
    children,
    onPress,
    onLongPress,
    onHoverIn,
    onPressIn,
    onKeyDown,
    onFocus,
    onBlur,
    onLayout,
    disabled = false,
    fullDisabled = false,
    interactive = true,
    style,
    disabledStyle,
    hoverStyle,
    focusStyle,
    pressStyle,
    screenReaderActiveStyle,
    shouldUseHapticsOnPress = false,
    shouldUseHapticsOnLongPress = false,
    shouldUseAutoHitSlop = false,
    enableInScreenReaderStates = 'all',
    nextFocusRef,
    keyboardShortcut,
    isNested = false,
    accessible = true,
    accessibilityState,
    accessibilityRole,
    role,
    tabIndex,
    href,
    hitSlop,
    dataSet,
    sentryLabel,
    ...props
}: GenericPressableProps) {
    const styles = useThemeStyles();
    const {singleExecution} = useSingleExecution();
    const isScreenReaderActive = useScreenReaderStatus();
    const canBeTabStop = use(TabStopContext);
    const [isKeyboardFocused, setIsKeyboardFocused] = useState(false);
    const touchArea = useTouchArea(shouldUseAutoHitSlop);

    // With 'active' the control is closed while no screen reader runs (true !== false), with
    // 'disabled' while one does (false !== true).
    const isClosedToReader = enableInScreenReaderStates !== 'all' && (enableInScreenReaderStates === 'active') !== isScreenReaderActive;
    const isDisabled = disabled || fullDisabled || isClosedToReader || !!accessibilityState?.disabled;
    const isPressable = interactive && !isDisabled;
    // A control that is merely disabled is still a control: it keeps its role and gets
    // `aria-disabled`. `fullDisabled` takes both away.
    const isControl = interactive && !fullDisabled;
    const elementRole = role ?? accessibilityRole;

    // A ref and not state: the press that follows must read it at once, and nothing drawn depends
    // on it.
    const isStray = useRef(false);
    const pressIn = (event: GestureResponderEvent) => {
        isStray.current = isStrayTouch(event, props.id === CONST.BACK_BUTTON_NATIVE_ID);
        if (!isStray.current) {
            onPressIn?.(event);
        }
    };

    const press = (event?: GestureResponderEvent) => {
        // The space bar calls this directly, past the toolkit's own `disabled`, so the check is
        // needed here as well.
        if (!isPressable || !onPress) {
            return;
        }
        if (isStray.current || isOvertakenTouch(event)) {
            // Cleared, or the next press by keyboard, which has no `pressIn` to set it anew, would
            // be swallowed too.
            isStray.current = false;
            return;
        }
        // With a modifier key held the browser follows the link and the handler stays out of it.
        // Otherwise the browser's own navigation is stopped, so that it doesn't come on top of
        // what the handler does.
        if (href) {
            if (opensElsewhere(event)) {
                return;
            }
            event?.preventDefault();
        }
        if (isNested) {
            event?.stopPropagation();
        }
        if (shouldUseHapticsOnPress) {
            Haptics.press();
        }
        singleExecution(onPress)(event);
        // Doesn't wait for a promise that the handler may return.
        nextFocusRef?.current?.focus();
    };

    const longPress = (event?: GestureResponderEvent) => {
        // The mark is left standing here, so that a press from the same touch is dropped as well.
        if (isStray.current) {
            return;
        }
        if (shouldUseHapticsOnLongPress) {
            Haptics.longPress();
        }
        singleExecution(onLongPress)(event);
    };

    const pressByKey = (event: KeyDownEvent) => {
        onKeyDown?.(event);
        // The target must be the control itself: a space typed into a field inside of it bubbles
        // up to here and has to remain a space. Preventing the default keeps the page from
        // scrolling.
        if (event.nativeEvent.key === ' ' && SPACE_BAR_ROLES.has(elementRole) && event.target === event.currentTarget) {
            event.preventDefault();
            press();
        }
    };

    const measure = (event: LayoutChangeEvent) => {
        touchArea.onLayout?.(event);
        onLayout?.(event);
    };

    const getStyle = (toolkitState: Partial<PressableState> & {pressed: boolean}) => {
        // `focused` is the control's own state, so style functions hear only of focus that
        // `isKeyboardFocus` lets through. In the list below later entries win: the press style
        // goes over the hover style, and `disabledStyle` over everything.
        const state: PressableState = {pressed: toolkitState.pressed, hovered: !!toolkitState.hovered, focused: isKeyboardFocused};
        return [
            interactive ? undefined : styles.cursorAuto,
            isDisabled && interactive && styles.cursorDisabled,
            StyleSheet.flatten(typeof style === 'function' ? style(state) : style),
            isScreenReaderActive && screenReaderActiveStyle,
            isPressable && state.hovered && hoverStyle,
            isPressable && state.pressed && pressStyle,
            isKeyboardFocused && styles.focusRing,
            isKeyboardFocused && focusStyle,
            isDisabled && disabledStyle,
        ];
    };

    // The box is a child that reaches out past the control's edges, so a pointer on it counts as
    // being on the control. A slop of 12 at the top puts its `top` at -12.
    const hitArea = Platform.OS === 'web' && isPressable && touchArea.slop;

    // The caller's props are spread first, so that what is worked out here wins over them. For the
    // Tab key, a false `TabStopContext` gives -1 even to a control with a `tabIndex` of its own.
    // Otherwise that value counts, and without one it is 0 for an accessible control that can be
    // pressed and -1 for the rest.
    return (
        <>
            {!!keyboardShortcut && <PressableShortcut shortcut={keyboardShortcut} onPress={press} isActive={isPressable} />}
            <Pressable
                {...props}
                {...{
                    // Known to the web toolkit only, so they are not among the types.
                    href,
                    onKeyDown: pressByKey,
                    dataSet: sentryLabel || dataSet ? {...dataSet, sentryLabel} : undefined,
                }}
                accessible={accessible && !fullDisabled}
                role={isControl ? role : undefined}
                accessibilityRole={isControl && !role ? accessibilityRole : undefined}
                {...getChoiceState(elementRole, props['aria-checked'] ?? accessibilityState?.checked, props['aria-selected'] ?? accessibilityState?.selected)}
                aria-expanded={props['aria-expanded'] ?? accessibilityState?.expanded}
                aria-busy={props['aria-busy'] ?? accessibilityState?.busy}
                aria-disabled={(isControl && isDisabled) || undefined}
                tabIndex={canBeTabStop ? (tabIndex ?? (isPressable && accessible ? 0 : -1)) : -1}
                disabled={!isPressable}
                hitSlop={hitSlop ?? touchArea.slop}
                onHoverIn={(event) => {
                    watchHover(event);
                    onHoverIn?.(event);
                }}
                onPressIn={pressIn}
                onPress={press}
                onLongPress={onLongPress && isPressable ? longPress : undefined}
                onFocus={(event: FocusEvent) => {
                    setIsKeyboardFocused(isKeyboardFocus(event));
                    onFocus?.(event);
                }}
                onBlur={(event) => {
                    setIsKeyboardFocused(false);
                    onBlur?.(event);
                }}
                // Measuring costs a layout each time, and lists are made of pressables.
                onLayout={touchArea.onLayout || onLayout ? measure : undefined}
                style={getStyle}
            >
                {(toolkitState: Partial<PressableState> & {pressed: boolean}) => (
                    <>
                        {!!hitArea && (
                            <View
                                aria-hidden
                                style={{position: 'absolute', top: -hitArea.top, bottom: -hitArea.bottom, left: -hitArea.left, right: -hitArea.right}}
                            />
                        )}
                        {typeof children === 'function'
                            ? children({pressed: toolkitState.pressed, hovered: !!toolkitState.hovered, focused: isKeyboardFocused})
                            : children}
                    </>
                )}
            </Pressable>
        </>
    );
}

type PressableShortcutProps = {shortcut: NonNullable<GenericPressableProps['keyboardShortcut']>; onPress: () => void; isActive: boolean};

/**
 * A component of its own because hooks can't be called conditionally: this way only controls with
 * a shortcut run this one.
 */
function PressableShortcut({shortcut, onPress, isActive}: PressableShortcutProps) {
    // Passes no arguments on. A keyboard event with Ctrl held would otherwise look to `press` like
    // a click that opens a link elsewhere.
    const callback = useCallback(() => onPress(), [onPress]);
    useKeyboardShortcut(shortcut, callback, {isActive, captureOnInputs: shortcut.shortcutKey !== CONST.KEYBOARD_SHORTCUTS.ENTER.shortcutKey});
    return null;
}
