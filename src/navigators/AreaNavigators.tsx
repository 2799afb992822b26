import {NavigationContext, useRoute} from '@react-navigation/core';
import {useContext, useState} from 'react';
import {DOMAIN_SPLIT_SCREENS, REPORTS_SPLIT_SCREENS, SEARCH_SCREENS, SETTINGS_SPLIT_SCREENS, WORKSPACE_SPLIT_SCREENS} from '@/libs/Navigation/linkingConfig';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {FreezeWrapper} from './FreezeWrapper';
import {getPage} from './pages';
import {InternalPlatformAnimations, type PlatformNavigator} from './platformStack';
import {createSearchFullscreenNavigator} from './searchNavigator';
import {createSplitNavigator, useSplitNavigatorScreenOptions} from './splitNavigator';
import {TabBarSpacerWrapper} from './TabBarSpacerWrapper';
import {useEnableBackAnimationWhenOpenedFromTabBar} from './useEnableBackAnimationWhenOpenedFromTabBar';

type Area = {
    Split: PlatformNavigator;
    screens: object;
    sidebarScreen: string;
    defaultCentralScreen: string;
};

/** The areas with a sidebar, by the names of their routes. */
const AREAS: ReadonlyMap<string, Area> = new Map([
    [
        NAVIGATORS.REPORTS_SPLIT_NAVIGATOR,
        {Split: createSplitNavigator(), screens: REPORTS_SPLIT_SCREENS, sidebarScreen: SCREENS.HOME, defaultCentralScreen: SCREENS.REPORT},
    ],
    [
        NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR,
        {
            Split: createSplitNavigator(),
            screens: SETTINGS_SPLIT_SCREENS,
            sidebarScreen: SCREENS.SETTINGS.ROOT,
            defaultCentralScreen: SCREENS.SETTINGS.PROFILE.ROOT,
        },
    ],
    [
        NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR,
        {
            Split: createSplitNavigator(),
            screens: WORKSPACE_SPLIT_SCREENS,
            sidebarScreen: SCREENS.WORKSPACE.INITIAL,
            defaultCentralScreen: SCREENS.WORKSPACE.PROFILE,
        },
    ],
    [
        NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR,
        {Split: createSplitNavigator(), screens: DOMAIN_SPLIT_SCREENS, sidebarScreen: SCREENS.DOMAIN.INITIAL, defaultCentralScreen: SCREENS.DOMAIN.SAML},
    ],
]);

/** The navigator of an area with a sidebar. Its route tells which area it is. */
export function SplitAreaNavigator() {
    const route = useRoute();
    const options = useSplitNavigatorScreenOptions();
    useEnableBackAnimationWhenOpenedFromTabBar(useContext(NavigationContext), route.key);
    const area = AREAS.get(route.name);
    if (!area) {
        return null;
    }
    const {Split, screens, sidebarScreen, defaultCentralScreen} = area;
    return (
        <FreezeWrapper>
            <Split.Navigator
                sidebarScreen={sidebarScreen}
                defaultCentralScreen={defaultCentralScreen}
                persistentScreens={[sidebarScreen]}
                parentRoute={route}
                screenOptions={options.centralScreen}
            >
                {Object.keys(screens).map((name) => (
                    <Split.Screen
                        key={name}
                        name={name}
                        getComponent={() => getPage(name)}
                        options={name === sidebarScreen ? options.sidebarScreen : options.centralScreen}
                    />
                ))}
            </Split.Navigator>
        </FreezeWrapper>
    );
}

const SearchStack = createSearchFullscreenNavigator();

export function SearchFullscreenNavigator() {
    const {centralScreen} = useSplitNavigatorScreenOptions();
    return (
        <FreezeWrapper>
            <SearchStack.Navigator parentRoute={useRoute()} screenOptions={centralScreen}>
                {Object.keys(SEARCH_SCREENS).map((name) => (
                    <SearchStack.Screen
                        key={name}
                        name={name}
                        getComponent={() => getPage(name)}
                        options={name === SCREENS.SEARCH.ROOT ? {animation: InternalPlatformAnimations.NONE} : undefined}
                    />
                ))}
            </SearchStack.Navigator>
        </FreezeWrapper>
    );
}

/** The workspaces tab has no navigator of its own: its pages are areas themselves. */
export function WorkspacesList() {
    const [Page] = useState(() => getPage(SCREENS.WORKSPACES_LIST));
    return (
        <TabBarSpacerWrapper>
            <Page />
        </TabBarSpacerWrapper>
    );
}
