/*
 * Gives a control a second action, reached by a long press and in the browser also by the context
 * menu event. Both end in `onSecondaryInteraction`, and without that handler neither is wired up.
 * Inline content becomes a `Text` that can be pressed; everything else goes through
 * `PressableWithFeedback`.
 */
import type {GestureResponderEvent} from 'react-native';
import {Platform} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {blurActiveElement} from '@/libs/ui/blurActiveElement';
import {PressableWithFeedback, type PressableWithFeedbackProps} from './PressableWithFeedback';
import type {PressHandler} from './types';

export type PressableWithSecondaryInteractionProps = Omit<PressableWithFeedbackProps, 'onLongPress'> & {
    /** A long press, or the right mouse button. */
    onSecondaryInteraction?: (event: GestureResponderEvent) => void;
    /** Stands inside a line of text. */
    inline?: boolean;
    /**
     * Matters only for inline text.
     */
    suppressHighlighting?: boolean;
    /** Opacity while pressed. */
    activeOpacity?: number;
    preventDefaultContextMenu?: boolean;
    /**
     * Applies to the context menu, not to a long press.
     */
    withoutFocusOnSecondaryInteraction?: boolean;
    enableLongPressWithHover?: boolean;
};

/**
 * With `activeOpacity` left at 1 a press doesn't dim the control, unlike a plain
 * `PressableWithFeedback`, which goes down to 0.8.
 */
export function PressableWithSecondaryInteraction({
    children,
    onSecondaryInteraction,
    inline = false,
    suppressHighlighting = false,
    activeOpacity = 1,
    preventDefaultContextMenu = true,
    withoutFocusOnSecondaryInteraction = false,
    enableLongPressWithHover: _enableLongPressWithHover,
    onPress,
    style,
    ...props
}: PressableWithSecondaryInteractionProps) {
    // A `PressHandler` may be called without an event, but `onSecondaryInteraction` requires one,
    // so in that case nothing happens.
    const open: PressHandler | undefined = onSecondaryInteraction
        ? (event) => {
              event?.preventDefault();
              if (event) {
                  onSecondaryInteraction(event);
              }
          }
        : undefined;

    // In the browser people expect the right mouse button, which the toolkit knows nothing of.
    const contextMenuProps =
        Platform.OS === 'web' && onSecondaryInteraction
            ? {
                  onContextMenu: (event: GestureResponderEvent) => {
                      if (preventDefaultContextMenu) {
                          event.preventDefault();
                      }
                      // Keeps a control around this one from answering the same click with its own
                      // menu.
                      event.stopPropagation();
                      onSecondaryInteraction(event);
                      if (withoutFocusOnSecondaryInteraction) {
                          blurActiveElement();
                      }
                  },
              }
            : {};

    // Children given as a function need the press state, which a `Text` doesn't supply, so they
    // take the other way even when inline.
    if (inline && typeof children !== 'function') {
        return (
            <Text
                {...contextMenuProps}
                accessibilityLabel={props.accessibilityLabel}
                role={props.role}
                testID={props.testID}
                style={typeof style === 'function' ? undefined : style}
                suppressHighlighting={suppressHighlighting}
                onPress={onPress}
                onLongPress={open}
            >
                {children}
            </Text>
        );
    }
    return (
        <PressableWithFeedback {...props} {...contextMenuProps} style={style} onPress={onPress} onLongPress={open} pressDimmingValue={activeOpacity}>
            {children}
        </PressableWithFeedback>
    );
}
