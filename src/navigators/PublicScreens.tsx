/*
 * Sets up the root stack for the signed-out state: the sign-in page, the pages that links and
 * outside sign-in flows lead to, the right-hand panel and the test tools dialog. Most pages come
 * from getPage, which gives the same guarded component for the same name, while the sign-in page
 * has its own getter and the two modals are handed over as components. Options given on a screen
 * are laid over those of the navigator, so a screen states only what differs.
 */
import {createNavigatorFactory} from '@react-navigation/core';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {RootStackRouter} from '@/libs/Navigation/rootRouter';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {DialogNavigator} from './DialogNavigator';
import {PublicRightModalNavigatorComponent} from './PublicRightModalNavigatorComponent';
import {getPage, getSignInPage} from './pages';
import {
    createPlatformStackNavigatorComponent,
    defaultPlatformStackScreenOptions,
    InternalPlatformAnimations,
    type PlatformNavigator,
    type PlatformStackScreenOptions,
} from './platformStack';
import {useRootNavigatorScreenOptions} from './rootStack';

const BACKDROP_OPACITY = 0.72;

/**
 * Shared by the navigator as a whole, by the sign-in options and by the login validation screen,
 * so a change here reaches all of them.
 */
export const publicStackScreenOptions = {
    headerShown: false,
    animationTypeForReplace: 'push',
    web: {cardStyle: {overflow: 'visible', flex: 1}},
} as const satisfies PlatformStackScreenOptions;

/**
 * The spread comes first, so that the missing animation is added to the shared options and not
 * overridden by them.
 */
const SIGN_IN_OPTIONS = {...publicStackScreenOptions, animation: InternalPlatformAnimations.NONE} as const;
/**
 * Only the swipe back is turned off; the rest still comes from the options of the navigator.
 */
const SAML_OPTIONS = {gestureEnabled: false} as const;

/** A plain stack would not know how to dismiss a modal. */
const createPublicStackNavigator: () => PlatformNavigator = createNavigatorFactory(
    createPlatformStackNavigatorComponent('PublicStackNavigator', {createRouter: RootStackRouter, defaultScreenOptions: defaultPlatformStackScreenOptions}),
);
/**
 * Kept outside the component, so that drawing PublicScreens again, for example after a change of
 * theme, keeps the same navigator and its state.
 */
const RootStack = createPublicStackNavigator();

/** The app of somebody who is not signed in. The sign-in page stands under the name of the chats, so that their paths lead to it. */
export function PublicScreens() {
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    const {rightModalNavigator, basicModalNavigator} = useRootNavigatorScreenOptions();
    const backdrop = StyleUtils.getBackgroundColorWithOpacityStyle(theme.overlay, BACKDROP_OPACITY);
    // Starts from the basic modal's options and overrides them. The native and web objects replace
    // those of the basic modal whole, since a spread doesn't merge nested objects: anything still
    // wanted from them would have to be repeated here. The fade is therefore given at the top and
    // within both.
    const testToolsOptions: PlatformStackScreenOptions = {
        ...basicModalNavigator,
        animation: InternalPlatformAnimations.FADE,
        native: {contentStyle: backdrop, animation: InternalPlatformAnimations.FADE},
        web: {cardStyle: backdrop, animation: InternalPlatformAnimations.FADE},
    };

    return (
        <RootStack.Navigator screenOptions={publicStackScreenOptions}>
            <RootStack.Screen name={NAVIGATORS.REPORTS_SPLIT_NAVIGATOR} getComponent={getSignInPage} options={SIGN_IN_OPTIONS} />
            <RootStack.Screen name={SCREENS.TRANSITION_BETWEEN_APPS} getComponent={() => getPage(SCREENS.TRANSITION_BETWEEN_APPS)} />
            <RootStack.Screen name={SCREENS.VALIDATE_LOGIN} getComponent={() => getPage(SCREENS.VALIDATE_LOGIN)} options={publicStackScreenOptions} />
            <RootStack.Screen name={SCREENS.CONNECTION_COMPLETE} getComponent={() => getPage(SCREENS.CONNECTION_COMPLETE)} />
            <RootStack.Screen name={SCREENS.BANK_CONNECTION_COMPLETE} getComponent={() => getPage(SCREENS.BANK_CONNECTION_COMPLETE)} />
            <RootStack.Screen name={SCREENS.UNLINK_LOGIN} getComponent={() => getPage(SCREENS.UNLINK_LOGIN)} />
            <RootStack.Screen name={SCREENS.SIGN_IN_WITH_APPLE_DESKTOP} getComponent={() => getPage(SCREENS.SIGN_IN_WITH_APPLE_DESKTOP)} />
            <RootStack.Screen name={SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP} getComponent={() => getPage(SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP)} />
            <RootStack.Screen name={SCREENS.SAML_SIGN_IN} getComponent={() => getPage(SCREENS.SAML_SIGN_IN)} options={SAML_OPTIONS} />
            <RootStack.Screen name={NAVIGATORS.PUBLIC_RIGHT_MODAL_NAVIGATOR} component={PublicRightModalNavigatorComponent} options={rightModalNavigator} />
            <RootStack.Screen name={NAVIGATORS.TEST_TOOLS_MODAL_NAVIGATOR} component={DialogNavigator} options={testToolsOptions} />
        </RootStack.Navigator>
    );
}
