import type {NavigationProp, ParamListBase} from '@react-navigation/core';
import {useEffect} from 'react';
import {workspaceOrDomainSplitsWithoutEnteringAnimation} from '@/libs/Navigation/rootRouter';
import {InternalPlatformAnimations} from './platformStack';

/** A tab changes without a slide, but the workspace that it opened slides out when it is left. */
export function useEnableBackAnimationWhenOpenedFromTabBar(navigation: NavigationProp<ParamListBase> | undefined, routeKey: string): void {
    useEffect(() => {
        // The event belongs to the stacks; this type knows only the events of every navigator
        const unsubscribe = navigation?.addListener('transitionEnd' as never, () => {
            unsubscribe?.();
            if (workspaceOrDomainSplitsWithoutEnteringAnimation.has(routeKey)) {
                navigation.setOptions({animation: InternalPlatformAnimations.SLIDE_FROM_RIGHT});
            }
        });
        return unsubscribe;
    }, [navigation, routeKey]);
}
