import type {ReactNode} from 'react';
import {View} from 'react-native';

const FILL = {flex: 1, height: '100%'} as const;

/** One page of the pager. A page beside the chosen one is not there for the keyboard and for screen readers. */
export function PageFrame({isActive, children}: {isActive: boolean; children: ReactNode}) {
    return (
        <View style={FILL} accessibilityElementsHidden={!isActive} importantForAccessibility={isActive ? 'auto' : 'no-hide-descendants'}>
            {children}
        </View>
    );
}
