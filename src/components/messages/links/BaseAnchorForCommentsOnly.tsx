import {type KeyboardEvent, type ReactNode, useEffect, useRef} from 'react';
import {type GestureResponderEvent, Platform, type StyleProp, type TextStyle} from 'react-native';
import {CONST} from '@/CONST';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {contextMenuRef, hideContextMenu, showContextMenu} from '@/libs/ui/ReportActionContextMenu';

export type BaseAnchorForCommentsOnlyProps = {
    href: string | undefined;
    onPress: (event?: GestureResponderEvent | KeyboardEvent) => void;
    /** The link holds views, such as a picture, and is one itself. */
    linkHasImage?: boolean;
    style?: StyleProp<TextStyle>;
    children: ReactNode;
};

const MAIL_SCHEME = /^mailto:/i;

/** A link that tells where it leads, and whose menu copies that. */
export function BaseAnchorForCommentsOnly({href, onPress, linkHasImage = false, style, children}: BaseAnchorForCommentsOnlyProps) {
    const styles = useThemeStyles();
    const isMenuOpen = useRef(false);
    const target = href?.replace(MAIL_SCHEME, '');

    useEffect(
        () => () => {
            if (isMenuOpen.current) {
                hideContextMenu();
            }
        },
        [],
    );

    const showMenu = (event?: GestureResponderEvent) => {
        // Where the app has no menu, as before the sign-in, the browser's own stays.
        if (!event || !target || !contextMenuRef.current) {
            return;
        }
        event.preventDefault();
        event.stopPropagation();
        isMenuOpen.current = true;
        showContextMenu({
            type: target === href ? CONST.CONTEXT_MENU_TYPES.LINK : CONST.CONTEXT_MENU_TYPES.EMAIL,
            event,
            selection: target,
            contextMenuAnchor: null,
            callbacks: {
                onHide: () => {
                    isMenuOpen.current = false;
                },
            },
        });
    };
    // The browser's own ways of opening a link, such as the middle button, tell the other site nothing either.
    const browserProps = Platform.OS === 'web' ? {onContextMenu: showMenu, hrefAttrs: {rel: 'noreferrer noopener'}} : {};
    const props = {...browserProps, href, onPress, onLongPress: showMenu};

    return (
        <Tooltip text={target}>
            {linkHasImage ? (
                <PressableWithoutFeedback {...props} role={CONST.ROLE.LINK} style={[styles.alignSelfStart, styles.mw100]}>
                    {children}
                </PressableWithoutFeedback>
            ) : (
                <TextLink {...props} style={style}>
                    {children}
                </TextLink>
            )}
        </Tooltip>
    );
}
