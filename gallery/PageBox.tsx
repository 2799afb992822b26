import type {ReactNode} from 'react';
import {View} from 'react-native';
import {NarrowPaneContext} from '@/hooks/layout/useResponsiveLayout';

/** A page in a card, as the right-hand panel or a phone shows it. `isWide`: as the middle of a wide window does. */
export function PageBox({height = 560, isWide = false, children}: {height?: number; isWide?: boolean; children: ReactNode}) {
    return (
        <NarrowPaneContext value={!isWide}>
            <View style={{height, margin: -20, overflow: 'hidden'}}>{children}</View>
        </NarrowPaneContext>
    );
}
