import type {ReactNode} from 'react';
import type {TextStyle} from 'react-native';
import {StylesForChildrenContext} from '@/hooks/look/useStylesForChildren';

/** Gives every text below it a look on top of its own, however deep it stands. */
export function CustomStylesForChildrenProvider({style, children}: {style: TextStyle | undefined; children: ReactNode}) {
    return <StylesForChildrenContext value={style}>{children}</StylesForChildrenContext>;
}
