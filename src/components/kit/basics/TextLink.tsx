import {type KeyboardEvent, type MouseEvent, use} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {CONST} from '@/CONST';
import {Text, type TextProps, useIsInsideText} from '@/components/kit/basics/Text';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openTextLink} from '@/libs/ui/linkOpener';
import {isStrayTouch} from '@/libs/ui/strayPresses';

export type TextLinkProps = Omit<TextProps, 'onPress' | 'role'> & {
    /** Where the link leads, unless `onPress` says what it does. */
    href?: string;
    onPress?: (event: GestureResponderEvent | KeyboardEvent) => void;
    /** -1 for a part of a link that can be reached elsewhere. */
    tabIndex?: 0 | -1;
};

/** A link in a line of text. */
export function TextLink({href, onPress, style, onMouseDown, tabIndex = 0, ...props}: TextLinkProps) {
    const styles = useThemeStyles();
    // Among other words the colour alone would not tell everybody which of them is a link.
    const isInsideText = useIsInsideText();
    const canBeTabStop = use(TabStopContext);

    const open = (event: GestureResponderEvent | KeyboardEvent) => {
        event.preventDefault();
        if (onPress) {
            onPress(event);
            return;
        }
        if (href) {
            openTextLink(href);
        }
    };
    const openByKey = (event: KeyboardEvent) => {
        if (event.key === CONST.KEYBOARD_SHORTCUTS.ENTER.shortcutKey) {
            open(event);
        }
    };

    return (
        <Text
            {...props}
            {...{tabIndex: canBeTabStop ? tabIndex : -1}}
            href={href}
            role={CONST.ROLE.LINK}
            suppressHighlighting
            style={[styles.link, isInsideText && styles.textUnderline, style]}
            onPress={(event) => !isStrayTouch(event) && open(event)}
            onKeyDown={openByKey}
            // Otherwise the text field that has the keyboard would lose it before the link has done its work.
            onMouseDown={onMouseDown ?? ((event: MouseEvent) => event.preventDefault())}
        />
    );
}
