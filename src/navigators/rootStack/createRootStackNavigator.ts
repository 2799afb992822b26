/*
 * Assembles the root stack from the shared platform navigator: its own router, a reset when the
 * layout changes, the tab bar as extra content and a wrapper around the pages. The router keeps
 * the navigation state, while a function derives from it the state that is drawn.
 */
import {createNavigatorFactory} from '@react-navigation/core';
import {getRenderedRootState, RootStackRouter} from '@/libs/Navigation/rootRouter';
import {createPlatformStackNavigatorComponent, defaultPlatformStackScreenOptions, type PlatformNavigator, type PlatformStackState} from '../platformStack';
import {useNavigationResetOnLayoutChange} from '../useNavigationResetOnLayoutChange';
import {RootContentWrapper} from './RootContentWrapper';
import {RootNavigatorExtraContent} from './RootNavigatorExtraContent';

/**
 * Affects drawing only: the state that the router holds is not replaced by the result.
 */
const useCustomRootStackNavigatorState = ({state}: {state: PlatformStackState}) => getRenderedRootState(state);

const RootStackNavigator = createPlatformStackNavigatorComponent('RootStackNavigator', {
    createRouter: RootStackRouter,
    defaultScreenOptions: defaultPlatformStackScreenOptions,
    useCustomEffects: useNavigationResetOnLayoutChange,
    useCustomState: useCustomRootStackNavigatorState,
    ExtraContent: RootNavigatorExtraContent,
    NavigationContentWrapper: RootContentWrapper,
});

/** The stack of the signed-in app: full-screen areas, and the panels and dialogs above them. */
export const createRootStackNavigator: () => PlatformNavigator = createNavigatorFactory(RootStackNavigator);
