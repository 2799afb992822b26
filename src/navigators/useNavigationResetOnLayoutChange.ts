import {CommonActions} from '@react-navigation/core';
import {useEffect, useEffectEvent} from 'react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {navigationRef} from '@/libs/Navigation';
import type {NavigatorEffectProps} from './platformStack';

/** The narrow and the wide layout show different routes of the same state. A reset to that state lets the router and the screens follow the new layout. */
export function useNavigationResetOnLayoutChange({navigation}: Pick<NavigatorEffectProps, 'navigation'>): void {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const reset = useEffectEvent(() => {
        if (navigationRef.isReady()) {
            navigation.dispatch(CommonActions.reset(navigation.getState()));
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: the layout is what the reset waits for
    useEffect(() => reset(), [shouldUseNarrowLayout]);
}
