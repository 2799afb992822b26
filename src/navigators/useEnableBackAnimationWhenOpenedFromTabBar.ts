import {NavigationContext} from '@react-navigation/core';
import {useContext, useEffect} from 'react';
import {workspaceOrDomainSplitsWithoutEnteringAnimation} from '@/libs/Navigation/rootRouter';
import {InternalPlatformAnimations} from './platformStack';

/** A tab changes without a slide, but the workspace that it opened slides out when it is left. */
export function useEnableBackAnimationWhenOpenedFromTabBar(routeKey: string): void {
    const navigation = useContext(NavigationContext);
    useEffect(() => {
        // The event belongs to the stacks; the context knows only the events of every navigator
        const unsubscribe = navigation?.addListener('transitionEnd' as never, () => {
            unsubscribe?.();
            if (workspaceOrDomainSplitsWithoutEnteringAnimation.has(routeKey)) {
                navigation.setOptions({animation: InternalPlatformAnimations.SLIDE_FROM_RIGHT});
            }
        });
        return unsubscribe;
    }, [navigation, routeKey]);
}
