import {
    BaseNavigationContainer,
    createNavigatorFactory,
    type DefaultRouterOptions,
    type Router,
    StackRouter,
    TabRouter,
    useNavigationBuilder,
} from '@react-navigation/core';
import {act, render} from '@testing-library/react';
import {type ComponentType, type ReactNode, useEffect} from 'react';
import {NAVIGATORS} from '@/SCREENS';
import type {ReadableState} from '../helpers/state';
import {linkingConfig} from '../linkingConfig';
import {TAB_HOLDERS} from '../linkingConfig/tabs';
import {notifyModalClosed} from '../modalClosedEvent';
import {Navigation} from '../Navigation';
import {navigationRef} from '../navigationRef';
import {RootStackRouter} from '../rootRouter';

type PathNode = {screens?: Record<string, PathNode>};
// The routers differ in their states and actions, which the builder below passes through unread.
type AnyRouter = (options: DefaultRouterOptions) => Router<never, never>;

/** A navigator that draws nothing of its own: all of its routes are mounted, as in a stack. */
function createNavigator(router: unknown, onUnmount?: () => void) {
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each navigator, when the module loads
    function TestNavigator({children}: {children: ReactNode}) {
        const {state, descriptors, NavigationContent} = useNavigationBuilder(router as AnyRouter, {children} as never);
        useEffect(() => onUnmount, []);
        const {routes}: {routes: ReadonlyArray<{key: string}>} = state;
        return <NavigationContent>{routes.map(({key}) => (descriptors as Record<string, {render: () => ReactNode}>)[key]?.render())}</NavigationContent>;
    }
    return createNavigatorFactory(TestNavigator as never)() as unknown as {
        Navigator: ComponentType<{children: ReactNode}>;
        Screen: ComponentType<{name: string; component: ComponentType}>;
    };
}

/** Builds the navigators that the linking configuration describes, with empty pages. */
function createNavigatorComponent(screens: Record<string, PathNode>, router: unknown, onUnmount?: () => void): ComponentType {
    const {Navigator, Screen} = createNavigator(router, onUnmount);
    const components = Object.entries(screens).map(([name, node]): [string, ComponentType] => [
        name,
        node.screens
            ? createNavigatorComponent(
                  node.screens,
                  TAB_HOLDERS.has(name) ? TabRouter : StackRouter,
                  name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR ? notifyModalClosed : undefined,
              )
            : () => null,
    ]);
    return () => (
        <Navigator>
            {components.map(([name, component]) => (
                <Screen key={name} name={name} component={component} />
            ))}
        </Navigator>
    );
}

const Root = createNavigatorComponent(linkingConfig.config.screens as Record<string, PathNode>, RootStackRouter);

/** Mounts the app's navigators at a path. Returns what unmounts them. */
export function renderNavigation(path: string): () => void {
    const {unmount} = render(
        <BaseNavigationContainer
            ref={navigationRef}
            initialState={linkingConfig.getStateFromPath(path) as never}
            onStateChange={Navigation.setIsNavigationReady}
        >
            <Root />
        </BaseNavigationContainer>,
    );
    act(() => Navigation.setIsNavigationReady());
    return unmount;
}

/** Mounts the app's navigators at a path, and goes on from there to each of the routes. */
export async function renderNavigationThrough(path: string, ...routes: string[]): Promise<void> {
    renderNavigation(path);
    for (const route of routes) {
        await act(async () => Navigation.navigate(route));
    }
}

/** The names in a state, each navigator with its screens. */
export function outline(state: ReadableState | undefined): unknown[] {
    return (state?.routes ?? []).map((route) => (route.state ? [route.name, ...outline(route.state)] : route.name));
}
