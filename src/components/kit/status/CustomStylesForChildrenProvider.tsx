import type {ReactNode} from 'react';
import type {TextStyle} from 'react-native';
import {StylesForChildrenContext, useStylesForChildren} from '@/hooks/look/useStylesForChildren';

/** Gives every text below it a look on top of its own, however deep it stands. Without one it leaves them the look that they have from above. */
export function CustomStylesForChildrenProvider({style, children}: {style: TextStyle | undefined; children: ReactNode}) {
    const styleFromAbove = useStylesForChildren();
    return <StylesForChildrenContext value={style ?? styleFromAbove}>{children}</StylesForChildrenContext>;
}
