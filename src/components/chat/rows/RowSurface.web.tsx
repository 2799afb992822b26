import {type FocusEvent, type KeyboardEvent, type MouseEvent, type PointerEvent, useEffect, useRef} from 'react';
import {type GestureResponderEvent, Pressable} from 'react-native';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {webStyle} from '@/styles';
import type {RowSurfaceProps} from './RowSurface';
import {focusNeighbourRow, ROW_MARK} from './rowFocus';

export type {RowSurfaceProps} from './RowSurface';

const RIGHT_BUTTON = 2;
/** The row draws its own ring, and a held finger opens the menu in place of the browser's. */
const PLAIN = webStyle({outlineStyle: 'none', WebkitTouchCallout: 'none'});
const UNSELECTABLE = webStyle({userSelect: 'none'});

/** What a row answers to: the pointer, a held finger and the keyboard. */
export function RowSurface({label, isTabStop, isFocused, style, onPress, onMenu, onHoverChange, onFocusChange, ref, children}: RowSurfaceProps) {
    /** A held mouse button marks text, and opens nothing. */
    const touch = useRef<'none' | 'held' | 'answered'>('none');

    // Some browsers report a held finger twice: as a long press, and as a call for their own menu.
    const showMenuOnce = (event: GestureResponderEvent) => {
        if (touch.current === 'answered') {
            return;
        }
        if (touch.current === 'held') {
            touch.current = 'answered';
        }
        onMenu?.(event);
    };

    useEffect(() => {
        if (!isFocused) {
            return;
        }
        // What is removed while it has the focus, such as the editor, reports no blur.
        const check = ({target}: Event) => {
            const row: unknown = ref.current;
            if (row instanceof Node && target instanceof Node && !row.contains(target)) {
                onFocusChange(false);
            }
        };
        document.addEventListener('focusin', check);
        return () => document.removeEventListener('focusin', check);
    }, [isFocused, onFocusChange, ref]);

    const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
        touch.current = 'none';
        if (event.target !== event.currentTarget || event.altKey || event.ctrlKey || event.metaKey) {
            return;
        }
        const asksForMenu = (event.key === 'Enter' && !onPress) || (event.key === 'F10' && event.shiftKey);
        if (asksForMenu) {
            onMenu?.();
        }
        if (asksForMenu || (!event.shiftKey && focusNeighbourRow(event.currentTarget, event.key))) {
            event.preventDefault();
            event.stopPropagation();
        }
    };

    // The toolkit passes these on to the element, although its types don't know them.
    const browserProps: object = {
        dataSet: ROW_MARK,
        onKeyDown,
        onPointerEnter: ({pointerType}: PointerEvent) => onHoverChange(pointerType !== 'touch'),
        onPointerLeave: () => onHoverChange(false),
        onPointerDown: ({pointerType}: PointerEvent) => {
            touch.current = pointerType === 'touch' ? 'held' : 'none';
        },
        // A right click leaves the caret in the composer.
        onMouseDown: (event: MouseEvent) => onMenu && event.button === RIGHT_BUTTON && event.preventDefault(),
        onContextMenu: (event: GestureResponderEvent) => {
            if (onMenu) {
                event.preventDefault();
                showMenuOnce(event);
            }
        },
        onFocus: ({target}: FocusEvent) => onFocusChange(target.matches(':focus-visible')),
        onBlur: ({currentTarget, relatedTarget}: FocusEvent) => !currentTarget.contains(relatedTarget) && onFocusChange(false),
    };

    return (
        <Pressable
            ref={ref}
            role="article"
            aria-label={label}
            tabIndex={isTabStop ? 0 : -1}
            style={[PLAIN, canUseTouchScreen() && !!onMenu && UNSELECTABLE, style]}
            onPress={onPress}
            onLongPress={(event) => touch.current === 'held' && showMenuOnce(event)}
            {...browserProps}
        >
            <TabStopContext value={isFocused}>{children}</TabStopContext>
        </Pressable>
    );
}
