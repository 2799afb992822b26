import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';

type FocusTrapContainerElementProps = {
    /** Gets the element when it is made or replaced, and nothing when it goes. */
    onContainerElementChanged?: (element: Element | null) => void;
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
};

const isElement = (value: unknown): value is Element => typeof document !== 'undefined' && value instanceof Element;

/** A part of a screen that tells the screen's focus trap about itself. Phones have no such elements. */
export function FocusTrapContainerElement({onContainerElementChanged, style, children}: FocusTrapContainerElementProps) {
    const report = onContainerElementChanged && ((view: unknown) => onContainerElementChanged(isElement(view) ? view : null));
    return (
        <View ref={report} style={style}>
            {children}
        </View>
    );
}
