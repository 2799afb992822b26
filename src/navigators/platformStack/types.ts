import type {
    NavigationAction,
    ParamListBase,
    Router,
    StackActionHelpers,
    StackNavigationState,
    StackRouterOptions,
    useNavigationBuilder,
} from '@react-navigation/core';
import type {NativeStackNavigationEventMap, NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {StackNavigationEventMap, StackNavigationOptions} from '@react-navigation/stack';
import type {ComponentType, ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {StateRoute} from '@/libs/Navigation/helpers/state';

export const InternalPlatformAnimations = {
    SLIDE_FROM_RIGHT: 'slide_from_right',
    NONE: 'none',
    FADE: 'fade',
} as const;

export type PlatformAnimation = (typeof InternalPlatformAnimations)[keyof typeof InternalPlatformAnimations];

/** How a screen is shown. `native` applies where the system itself draws the stack, `web` where the stack is drawn as cards. */
export type PlatformStackScreenOptions = {
    title?: string;
    headerShown?: boolean;
    animation?: PlatformAnimation;
    animationTypeForReplace?: 'push' | 'pop';
    gestureEnabled?: boolean;
    /** Closes the on-screen keyboard when the screen is left. */
    keyboardHandlingEnabled?: boolean;
    /** What lies beneath stays visible and in place, as under a panel or a dialog. */
    isTransparent?: boolean;
    /** For a panel that covers the window all the same: where the system draws the stack, it comes and goes like any page. */
    coversWindow?: boolean;
    /** The screen does not lie in the stack but beside it, as a list beside the page that was opened from it. */
    besideStackStyle?: StyleProp<ViewStyle>;
    native?: NativeStackNavigationOptions;
    web?: StackNavigationOptions;
};

export type PlatformStackEventMap = StackNavigationEventMap & NativeStackNavigationEventMap;

export type PlatformStackState = StackNavigationState<ParamListBase>;

/** What a split navigator tells its router. Other navigators leave it out. */
export type SplitNavigatorProps = {
    /** The first screen of the split: the list or menu of its area. */
    sidebarScreen?: string;
    /** Shown beside the sidebar when no other page is open. */
    defaultCentralScreen?: string;
    /** Screens that stay in the state when others are taken out of it. */
    persistentScreens?: readonly string[];
    /** The navigator's own route in the root stack. */
    parentRoute?: StateRoute;
};

export type PlatformRouterOptions = StackRouterOptions & SplitNavigatorProps;
export type PlatformRouterFactory = (options: PlatformRouterOptions) => Router<PlatformStackState, NavigationAction>;

type BuilderResult = ReturnType<
    typeof useNavigationBuilder<PlatformStackState, PlatformRouterOptions, StackActionHelpers<ParamListBase>, PlatformStackScreenOptions, PlatformStackEventMap>
>;

export type PlatformStackNavigation = BuilderResult['navigation'];
export type PlatformStackDescriptors = BuilderResult['descriptors'];
export type PlatformStackDescriptor = PlatformStackDescriptors[string];

export type PlatformStackViewProps = {
    /** With the routes that are worth drawing. */
    state: PlatformStackState;
    allRoutes: PlatformStackState['routes'];
    navigation: PlatformStackNavigation;
    descriptors: PlatformStackDescriptors;
    describe: BuilderResult['describe'];
};

export type NavigatorEffectProps = SplitNavigatorProps & {navigation: PlatformStackNavigation; state: PlatformStackState};

type RouteOptions = PlatformStackScreenOptions | ((args: {route: {key: string; name: string; params?: object}}) => PlatformStackScreenOptions);

type Listeners = {[Event in 'blur' | 'focus' | 'beforeRemove' | 'transitionEnd' | 'state']?: () => void};

export type PlatformNavigatorProps = SplitNavigatorProps & {
    id?: string;
    children: ReactNode;
    screenOptions?: RouteOptions;
    screenListeners?: Listeners;
};

export type PlatformScreenProps = {
    name: string;
    options?: RouteOptions;
    listeners?: Listeners;
    initialParams?: object;
} & ({component: ComponentType<{route: {key: string; name: string; params?: object}}> | ComponentType} | {getComponent: () => ComponentType});

/** The pair of elements with which a navigator is written down. */
export type PlatformNavigator = {
    Navigator: ComponentType<PlatformNavigatorProps>;
    Screen: ComponentType<PlatformScreenProps>;
};
