/*
 * Draws a message's buttons as one toolbar that manages its own focus. Once mounted, it asks
 * findFreeTop for its place and lets letOutOfCell work on its element. Focus that reaches the bar
 * itself is passed to the first button, and from there the key handler moves it around. hasFocus
 * records whether the focus is inside, which decides if the bar can be a tab stop.
 */
import {type FocusEvent, type KeyboardEvent, type ReactNode, use, useLayoutEffect, useRef, useState} from 'react';
import {View, type ViewInstance} from 'react-native';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {findFreeTop, letOutOfCell} from './toolbarPlace';

const BUTTONS = 'button, [role="button"]';

/**
 * The bar of buttons that a message shows under the pointer, and to the keyboard. It covers no link, so that a click on one never meets a button
 * instead. Tab stops at it once; the arrow keys lead through its buttons.
 */
export function MessageToolbar({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const bar = useRef<ViewInstance>(null);
    const canBeTabStop = use(TabStopContext);
    const [hasFocus, setHasFocus] = useState(false);
    const [top, setTop] = useState<number>();

    // A layout effect runs before the browser paints, so the bar isn't seen jumping to its place.
    // The place is sought once per mount.
    useLayoutEffect(() => {
        const element: unknown = bar.current;
        if (element instanceof HTMLElement) {
            setTop(findFreeTop(element));
            return letOutOfCell(element);
        }
    }, []);

    const listButtons = (element: HTMLElement) => [...element.querySelectorAll<HTMLElement>(BUTTONS)];
    // While a button has the focus the bar is out of the tab order. Otherwise Shift+Tab would
    // reach the bar, and onFocus would send it straight back to the first button.
    const browserProps: object = {
        tabIndex: canBeTabStop ? (hasFocus ? -1 : 0) : undefined,
        onFocus: ({target, currentTarget}: FocusEvent<HTMLElement>) => {
            setHasFocus(true);
            // React lets focus events bubble, so those of the buttons arrive here as well. Without
            // this check each arrow key would end at the first button.
            if (target === currentTarget) {
                listButtons(currentTarget)[0]?.focus();
            }
        },
        // Moving between buttons keeps the flag, as the new holder is still inside. When the focus
        // leaves the page relatedTarget is null, which counts as outside.
        onBlur: ({currentTarget, relatedTarget}: FocusEvent) => !currentTarget.contains(relatedTarget) && setHasFocus(false),
        onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
            const buttons = listButtons(event.currentTarget);
            const index = buttons.findIndex((button) => button.contains(event.target as Node));
            const last = buttons.length - 1;
            // The ends are joined: with three buttons, right from 2 leads to 0 and left from 0 to
            // 2.
            const moves: Partial<Record<string, number>> = {
                ArrowLeft: index > 0 ? index - 1 : last,
                ArrowRight: index < last ? index + 1 : 0,
                Home: 0,
                End: last,
            };
            // Other keys get -1, find no button and pass on untouched.
            const next = buttons[moves[event.key] ?? -1];
            if (next) {
                event.preventDefault();
                event.stopPropagation();
                next.focus();
            }
        },
    };
    return (
        <View
            ref={bar}
            role="toolbar"
            aria-label={translate('reportActionContextMenu.messageActions')}
            style={[styles.miniContextMenu, top !== undefined && {top}]}
            {...browserProps}
        >
            <TabStopContext value={false}>{children}</TabStopContext>
        </View>
    );
}
