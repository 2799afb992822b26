import type {StackCardInterpolationProps} from '@react-navigation/stack';
import type {ComponentType} from 'react';
import {SidebarOrderedReportsContextProvider} from '@/components/chat/sidebar/SidebarOrderedReportsContextProvider';
import {FirstStepsGate} from '@/components/shell/FirstSteps';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {ROOT_SCREENS} from '@/libs/Navigation/linkingConfig';
import {screensWithEnteringAnimation, workspaceOrDomainSplitsWithoutEnteringAnimation} from '@/libs/Navigation/rootRouter';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {SearchFullscreenNavigator, SplitAreaNavigator, WorkspacesList} from './AreaNavigators';
import {DIALOG_NAVIGATORS, DialogNavigator} from './DialogNavigator';
import {getPage} from './pages';
import {InternalPlatformAnimations, type PlatformStackScreenOptions} from './platformStack';
import {RightModalNavigator} from './rightPanel';
import {createRootStackNavigator, useModalCardStyleInterpolator, useRootNavigatorScreenOptions} from './rootStack';
import {useSignedInSession} from './session/useSignedInSession';

const RootStack = createRootStackNavigator();

const FULL_SCREEN_NAVIGATORS: ReadonlyArray<readonly [string, ComponentType]> = [
    [NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, SplitAreaNavigator],
    [NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, SplitAreaNavigator],
    [NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SearchFullscreenNavigator],
    [SCREENS.WORKSPACES_LIST, WorkspacesList],
];

const WORKSPACE_AND_DOMAIN_NAVIGATORS = [NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR];

const SINGLE_SCREENS = [...Object.keys(ROOT_SCREENS), SCREENS.NOT_FOUND].filter((name) => name !== SCREENS.WORKSPACES_LIST);

/** What lies beneath a viewer stays drawn, so that closing it returns to the same place. */
const VIEWERS: readonly string[] = [
    SCREENS.REPORT_ATTACHMENTS,
    SCREENS.REPORT_ADD_ATTACHMENT,
    SCREENS.PROFILE_AVATAR,
    SCREENS.REPORT_AVATAR,
    SCREENS.WORKSPACE_AVATAR,
    SCREENS.TRANSACTION_RECEIPT,
    SCREENS.MONEY_REQUEST_RECEIPT_PREVIEW,
    SCREENS.ERECEIPT,
];

type RouteArgs = {route: {key: string}};

/** How the areas of the root stack come in: on the narrow layout a tab changes at once, and a page slides in. */
function useFullScreenOptions() {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {splitNavigator} = useRootNavigatorScreenOptions();
    const interpolateModalCard = useModalCardStyleInterpolator();

    const withAnimation = (isAnimated: boolean): PlatformStackScreenOptions => ({
        ...splitNavigator,
        animation: isAnimated ? InternalPlatformAnimations.SLIDE_FROM_RIGHT : InternalPlatformAnimations.NONE,
        web: {
            ...splitNavigator.web,
            cardStyleInterpolator: (props: StackCardInterpolationProps) => interpolateModalCard({props, isFullScreenModal: true, animationEnabled: isAnimated}),
        },
    });

    return {
        getWorkspaceOrDomainSplitNavigatorOptions: ({route}: RouteArgs): PlatformStackScreenOptions =>
            shouldUseNarrowLayout ? {...withAnimation(!workspaceOrDomainSplitsWithoutEnteringAnimation.has(route.key)), gestureEnabled: true} : splitNavigator,
        getFullscreenNavigatorOptions: ({route}: RouteArgs): PlatformStackScreenOptions =>
            shouldUseNarrowLayout ? withAnimation(screensWithEnteringAnimation.has(route.key)) : splitNavigator,
    };
}

/** The app of somebody who is signed in. */
export function AuthScreens() {
    useSignedInSession();
    const {rightModalNavigator, basicModalNavigator, fullScreen} = useRootNavigatorScreenOptions();
    const {getFullscreenNavigatorOptions, getWorkspaceOrDomainSplitNavigatorOptions} = useFullScreenOptions();

    return (
        <SidebarOrderedReportsContextProvider>
            <RootStack.Navigator>
                {FULL_SCREEN_NAVIGATORS.map(([name, component]) => (
                    <RootStack.Screen key={name} name={name} component={component} options={getFullscreenNavigatorOptions} />
                ))}
                {WORKSPACE_AND_DOMAIN_NAVIGATORS.map((name) => (
                    <RootStack.Screen key={name} name={name} component={SplitAreaNavigator} options={getWorkspaceOrDomainSplitNavigatorOptions} />
                ))}
                {SINGLE_SCREENS.map((name) => (
                    <RootStack.Screen
                        key={name}
                        name={name}
                        getComponent={() => getPage(name)}
                        options={VIEWERS.includes(name) ? {...fullScreen, isTransparent: true} : fullScreen}
                    />
                ))}
                <RootStack.Screen name={NAVIGATORS.RIGHT_MODAL_NAVIGATOR} component={RightModalNavigator} options={rightModalNavigator} />
                {DIALOG_NAVIGATORS.map((name) => (
                    <RootStack.Screen key={name} name={name} component={DialogNavigator} options={basicModalNavigator} />
                ))}
            </RootStack.Navigator>
            <FirstStepsGate />
        </SidebarOrderedReportsContextProvider>
    );
}
