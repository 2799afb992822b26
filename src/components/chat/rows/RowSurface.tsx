import type {ReactNode, RefObject} from 'react';
import {type GestureResponderEvent, Pressable, type StyleProp, type ViewInstance, type ViewStyle} from 'react-native';
import {useLocalize} from '@/hooks/look/useLocalize';
import {isStrayTouch} from '@/libs/ui/strayPresses';
import {Haptics} from '@/platform/haptics';

export type RowSurfaceProps = {
    /** The row's sentence. */
    label: string;
    /** The row holds links or buttons, which a phone's screen reader must reach one by one. */
    hasControls: boolean;
    /** The one row of its list that the Tab key stops at. */
    isTabStop: boolean;
    isFocused: boolean;
    style: StyleProp<ViewStyle>;
    onPress?: () => void;
    /** Without an event the menu was asked for by a key. */
    onMenu?: (event?: GestureResponderEvent) => void;
    onHoverChange: (isHovered: boolean) => void;
    /** The keyboard has come to the row or to something in it, or has left. */
    onFocusChange: (isFocused: boolean) => void;
    ref: RefObject<ViewInstance | null>;
    children: ReactNode;
};

/** What a row answers to. On a phone that is the long press. */
export function RowSurface({label, hasControls, style, onPress, onMenu, ref, children}: RowSurfaceProps) {
    const {translate} = useLocalize();
    const showMenu = (event: GestureResponderEvent) => {
        Haptics.longPress();
        onMenu?.(event);
    };
    return (
        <Pressable
            ref={ref}
            accessible={!hasControls}
            accessibilityLabel={label}
            accessibilityActions={onMenu && [{name: 'longpress', label: translate('reportActionContextMenu.menu')}]}
            onAccessibilityAction={() => onMenu?.()}
            style={style}
            onPress={onPress && ((event) => !isStrayTouch(event) && onPress())}
            onLongPress={onMenu && showMenu}
        >
            {children}
        </Pressable>
    );
}
