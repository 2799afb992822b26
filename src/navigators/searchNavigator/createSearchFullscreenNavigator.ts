import {createNavigatorFactory} from '@react-navigation/core';
import {createPlatformStackNavigatorComponent, defaultPlatformStackScreenOptions, type NavigatorEffectProps, type PlatformNavigator} from '../platformStack';
import {TabBarSpacerWrapper} from '../TabBarSpacerWrapper';
import {useNavigationResetOnLayoutChange} from '../useNavigationResetOnLayoutChange';
import {usePreserveNavigatorState} from '../usePreserveNavigatorState';
import {SearchFullscreenRouter} from './SearchFullscreenRouter';

function useCustomEffects({navigation, state, parentRoute}: NavigatorEffectProps): void {
    useNavigationResetOnLayoutChange({navigation});
    usePreserveNavigatorState(state, parentRoute);
}

const SearchFullscreenNavigator = createPlatformStackNavigatorComponent('SearchFullscreenNavigator', {
    createRouter: SearchFullscreenRouter,
    useCustomEffects,
    defaultScreenOptions: defaultPlatformStackScreenOptions,
    NavigationContentWrapper: TabBarSpacerWrapper,
});

export const createSearchFullscreenNavigator: () => PlatformNavigator = createNavigatorFactory(SearchFullscreenNavigator);
