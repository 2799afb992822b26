/*
 * Puts a memory around the top tab navigator. The stored tab is read first, checked against the
 * names of the children and passed on as the route to open; each later selection is written back
 * under the same id. Pages report their elements through a context by route name, and the name of
 * the active route picks the one that is told to the focus trap callback.
 */
import {type ComponentType, useCallback, useEffect, useState} from 'react';
import type {TabOptions, TabSelectorProps} from '@/components/kit/layout/TabSelector';
import {TabPageRegistryContext} from '@/hooks/navigation/useTabPageRegistry';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {setSelectedTab} from '@/libs/actions/Tab';
import {createTopTabNavigator, type TopTabNavigatorProps} from './createTopTabNavigator';
import {getTabNames} from './getTabNames';

/**
 * The navigator below and the screens that callers put into it come from this one pair.
 */
export const TopTab = createTopTabNavigator();

/**
 * `id` becomes required because it is part of the storage key. `onActiveRouteChange` is left out
 * because the component needs it for itself.
 */
export type KorundTabNavigatorProps = TabOptions &
    Omit<TopTabNavigatorProps, 'id' | 'initialRouteName' | 'tabBar' | 'onActiveRouteChange'> & {
        /** The navigator's name, under which its tab is remembered. */
        id: string;
        /** Opens when no tab is remembered. */
        defaultSelectedTab?: string;
        /**
         * A component here, whereas the inner navigator takes a function. The wrapper below turns
         * one into the other.
         */
        tabBar: ComponentType<TabSelectorProps>;
        onTabBarFocusTrapContainerElementChanged?: (element: Element | null) => void;
        onActiveTabFocusTrapContainerElementChanged?: (element: Element | null) => void;
        /** Pages are made when they are first shown. */
        lazyLoadEnabled?: boolean;
    };

/** Pages with tabs above them. The tab that was chosen last opens the next time. */
export function KorundTabNavigator({
    id,
    defaultSelectedTab,
    tabBar: TabBar,
    children,
    onTabBarFocusTrapContainerElementChanged,
    onActiveTabFocusTrapContainerElementChanged,
    onTabSelected,
    shouldShowLabelWhenInactive = true,
    shouldShowProductTrainingTooltip,
    renderProductTrainingTooltip,
    equalWidth = false,
    lazyLoadEnabled = false,
    screenOptions,
    ...navigatorProps
}: KorundTabNavigatorProps) {
    // Navigators with the same id share one remembered tab.
    const [storedTab, {status}] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.SELECTED_TAB, id));
    const [pageElements, setPageElements] = useState<Readonly<Record<string, Element | null>>>({});
    const [activeTab, setActiveTab] = useState<string>();
    // Each call builds on the current record, so pages that register in quick succession don't
    // overwrite each other. The function stays the same one, since pages make their own callbacks
    // depend on it.
    const registerTabPage = useCallback((name: string, element: Element | null) => setPageElements((current) => ({...current, [name]: element})), []);

    // Undefined means that the active page has not registered yet, and nothing is reported. Null
    // is a report like any other and is passed on.
    const activeElement = activeTab === undefined ? undefined : pageElements[activeTab];
    useEffect(() => {
        if (activeElement !== undefined) {
            onActiveTabFocusTrapContainerElementChanged?.(activeElement);
        }
    }, [activeElement, onActiveTabFocusTrapContainerElementChanged]);

    // The router reads the initial route only when it sets up its state. If it were drawn before
    // the store has answered, the remembered tab would come too late. The hooks stand above this
    // return so that they run in every render.
    if (status === 'loading') {
        return null;
    }
    const tabNames = getTabNames(children);
    // The order is the precedence: with 'gone' stored and 'scan' as default, 'scan' opens if only
    // that is a page. If neither is, the result is undefined and the router begins with the first
    // route.
    const initialRouteName = [storedTab, defaultSelectedTab].find((name) => name !== undefined && tabNames.includes(name));

    return (
        <TabPageRegistryContext value={registerTabPage}>
            <TopTab.Navigator
                {...navigatorProps}
                id={id}
                initialRouteName={initialRouteName}
                screenOptions={{lazy: lazyLoadEnabled, ...screenOptions}}
                onActiveRouteChange={setActiveTab}
                onTabSelected={(name) => {
                    // Runs when the tab changes, not for the tab that opens first, so a default is
                    // not stored merely by being shown.
                    setSelectedTab(id, name);
                    onTabSelected?.(name);
                }}
                tabBar={(barProps) => (
                    <TabBar
                        onFocusTrapContainerElementChanged={onTabBarFocusTrapContainerElementChanged}
                        shouldShowLabelWhenInactive={shouldShowLabelWhenInactive}
                        shouldShowProductTrainingTooltip={shouldShowProductTrainingTooltip}
                        renderProductTrainingTooltip={renderProductTrainingTooltip}
                        equalWidth={equalWidth}
                        {...barProps}
                    />
                )}
            >
                {children}
            </TopTab.Navigator>
        </TabPageRegistryContext>
    );
}
