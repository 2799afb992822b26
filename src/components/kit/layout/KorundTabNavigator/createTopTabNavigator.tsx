/*
 * Builds a navigator from the library's tab router, with a tab bar above a pager. The router's
 * index is the one truth about the chosen tab: a page reached by swiping is dispatched as a jump,
 * and the new index then moves the pager and sets off the callbacks. The bar and the pager share
 * one animated position, which the pager writes while its pages move.
 */
import {
    createNavigatorFactory,
    type ParamListBase,
    type TabActionHelpers,
    TabActions,
    type TabNavigationState,
    TabRouter,
    type TabRouterOptions,
    useNavigationBuilder,
} from '@react-navigation/core';
import {type ComponentType, type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, View} from 'react-native';
import type {TabSelectorProps} from '@/components/kit/layout/TabSelector';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Pager} from './Pager';

export type TopTabScreenOptions = {
    /** A page is made when it is first shown. */
    lazy?: boolean;
    swipeEnabled?: boolean;
};

export type TopTabEventMap = {
    tabPress: {data: undefined; canPreventDefault: true};
};

/** What the navigator gives its tab bar. */
export type TopTabBarProps = Required<Pick<TabSelectorProps, 'state' | 'navigation' | 'position'>>;

/**
 * With `never` as the parameter, listeners for any kind of event fit this type.
 */
type Listeners = Readonly<Record<string, (event: never) => void>>;

export type TopTabNavigatorProps = {
    id?: string;
    children: ReactNode;
    initialRouteName?: string;
    screenOptions?: TopTabScreenOptions;
    screenListeners?: Listeners;
    tabBar: (props: TopTabBarProps) => ReactNode;
    /** The pager has come to rest on another page, or a press has chosen one. */
    onTabSelect?: (selection: {index: number}) => void;
    /** Called with the name of the chosen tab's route. */
    onTabSelected?: (name: string) => void;
    /** At first, and whenever it changes. */
    onActiveRouteChange?: (name: string) => void;
};

function TopTabNavigator({
    id,
    children,
    initialRouteName,
    screenOptions,
    screenListeners,
    tabBar,
    onTabSelect,
    onTabSelected,
    onActiveRouteChange,
}: TopTabNavigatorProps) {
    const styles = useThemeStyles();
    // With `backBehavior: 'none'`, going back does not step through earlier tabs but is left to
    // the navigators around this one.
    const {state, descriptors, navigation, render} = useNavigationBuilder<
        TabNavigationState<ParamListBase>,
        TabRouterOptions,
        TabActionHelpers<ParamListBase>,
        TopTabScreenOptions,
        TopTabEventMap
    >(TabRouter, {id, children, initialRouteName, screenOptions, screenListeners, backBehavior: 'none'});
    // Made once and kept, since the bar and the pager hold on to it. It begins at the opening
    // index, so opening on tab 2 does not start from 0.
    const [position] = useState(() => new Animated.Value(state.index));
    const activeRoute = state.routes[state.index];
    const [visitedKeys, setVisitedKeys] = useState<readonly string[]>([]);
    // Setting state while rendering makes React render again before it draws the children. The
    // check for the key ends the repetition. Keys are only added, so a page once visited stays
    // made.
    if (activeRoute && !visitedKeys.includes(activeRoute.key)) {
        setVisitedKeys([...visitedKeys, activeRoute.key]);
    }

    // Begins at the opening index, so that opening does not count as a selection.
    const lastIndex = useRef(state.index);
    // Sees the latest routes and callbacks, though the effect below runs only for a new index.
    // Callbacks that are made anew in each render therefore cause no extra reports.
    const reportSelection = useEffectEvent((index: number) => {
        const name = state.routes[index]?.name;
        if (!name) {
            return;
        }
        // Opening on tab 1 calls only this one. Moving on to tab 2 calls this one and both
        // callbacks below.
        onActiveRouteChange?.(name);
        if (lastIndex.current !== index) {
            lastIndex.current = index;
            onTabSelect?.({index});
            onTabSelected?.(name);
        }
    });
    useEffect(() => reportSelection(state.index), [state.index]);

    const pages = state.routes.map(({key}) => {
        const descriptor = descriptors[key];
        // Only a lazy page that has never been active shows the loading indicator in place of its
        // content.
        const isWaiting = descriptor?.options.lazy && !visitedKeys.includes(key) && key !== activeRoute?.key;
        return {key, content: isWaiting ? <FullScreenLoadingIndicator shouldUseGoBackButton={false} /> : descriptor?.render()};
    });
    return render(
        <View style={styles.flex1}>
            {tabBar({state, navigation, position})}
            <Pager
                pages={pages}
                index={state.index}
                position={position}
                isSwipeEnabled={activeRoute && descriptors[activeRoute.key]?.options.swipeEnabled}
                onPageSelected={(index) => {
                    const route = state.routes[index];
                    if (route) {
                        // The target keeps the jump in this navigator, even if another one has a
                        // route with the same name.
                        navigation.dispatch({...TabActions.jumpTo(route.name), target: state.key});
                    }
                }}
            />
        </View>,
    );
}

export type TopTabScreenProps = {
    name: string;
    /** Draws the page. */
    children?: (props: {route: {key: string; name: string}}) => ReactNode;
    component?: ComponentType;
    options?: TopTabScreenOptions;
    listeners?: Listeners;
};

/**
 * The written type narrows what the factory returns to the two parts and the props used here.
 */
export const createTopTabNavigator: () => {Navigator: ComponentType<TopTabNavigatorProps>; Screen: ComponentType<TopTabScreenProps>} =
    createNavigatorFactory(TopTabNavigator);
