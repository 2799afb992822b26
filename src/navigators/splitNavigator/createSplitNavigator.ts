import {createNavigatorFactory} from '@react-navigation/core';
import {createPlatformStackNavigatorComponent, defaultPlatformStackScreenOptions, type NavigatorEffectProps, type PlatformNavigator} from '../platformStack';
import {useNavigationResetOnLayoutChange} from '../useNavigationResetOnLayoutChange';
import {usePreserveNavigatorState} from '../usePreserveNavigatorState';
import {SidebarSpacerWrapper} from './SidebarSpacerWrapper';
import {SplitRouter} from './SplitRouter';
import {useCustomSplitNavigatorState} from './useCustomSplitNavigatorState';

function useCustomEffects({navigation, state, parentRoute}: NavigatorEffectProps): void {
    useNavigationResetOnLayoutChange({navigation});
    usePreserveNavigatorState(state, parentRoute);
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
