import {createNavigatorFactory} from '@react-navigation/core';
import {useEffect, useRef} from 'react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {Navigation} from '@/libs/Navigation';
import {createPlatformStackNavigatorComponent, defaultPlatformStackScreenOptions, type NavigatorEffectProps, type PlatformNavigator} from '../platformStack';
import {useNavigationResetOnLayoutChange} from '../useNavigationResetOnLayoutChange';
import {usePreserveNavigatorState} from '../usePreserveNavigatorState';
import {SidebarSpacerWrapper} from './SidebarSpacerWrapper';
import {SplitRouter} from './SplitRouter';
import {useCustomSplitNavigatorState} from './useCustomSplitNavigatorState';

/** Pages that were chosen one after the other beside the sidebar are no way back: when the window has become narrow, back leads to the sidebar. */
function usePopToSidebarAfterNarrowing(): void {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const wasWide = useRef(false);
    useEffect(() => {
        Navigation.setShouldPopToSidebar(shouldUseNarrowLayout && wasWide.current);
        wasWide.current = !shouldUseNarrowLayout;
    }, [shouldUseNarrowLayout]);
}

function useCustomEffects({navigation, state, parentRoute}: NavigatorEffectProps): void {
    useNavigationResetOnLayoutChange({navigation});
    usePreserveNavigatorState(state, parentRoute);
    usePopToSidebarAfterNarrowing();
}

const SplitNavigator = createPlatformStackNavigatorComponent('SplitNavigator', {
    createRouter: SplitRouter,
    useCustomEffects,
    defaultScreenOptions: defaultPlatformStackScreenOptions,
    useCustomState: useCustomSplitNavigatorState,
    NavigationContentWrapper: SidebarSpacerWrapper,
});

/** An area with a sidebar: a stack on the narrow layout, the sidebar with its pages beside it on the wide one. */
export const createSplitNavigator: () => PlatformNavigator = createNavigatorFactory(SplitNavigator);
