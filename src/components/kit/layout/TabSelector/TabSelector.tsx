/*
 * Turns the state of a navigator into a row of tabs, and a press on a tab into navigation. The
 * names of the routes become tab descriptions for TabSelectorBase, which hands back the name of a
 * pressed tab. The chosen tab is not stored here: it changes when the navigator passes in a new
 * state.
 */
import {TabActions} from '@react-navigation/core';
import {useMemo} from 'react';
import {FocusTrapContainerElement} from '@/components/kit/wrappers/FocusTrap';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getIconTitleAndTestID, TAB_ICONS} from './getIconTitleAndTestID';
import {type TabOptions, TabSelectorBase} from './TabSelectorBase';
import type {TabPosition} from './tabLooks';

export type TabNavigatorState = {
    key: string;
    index: number;
    routes: readonly {key: string; name: string}[];
};

/** What the bar needs of its navigator. */
export type TabNavigatorHandle = {
    emit: (event: {type: 'tabPress'; target: string; canPreventDefault: true}) => {defaultPrevented: boolean};
    dispatch: (action: {type: string; payload?: object; target?: string}) => void;
};

export type TabSelectorProps = TabOptions & {
    state: TabNavigatorState;
    navigation: TabNavigatorHandle;
    /** Gets the name of a pressed tab. */
    onTabPress?: (name: string) => void;
    position?: TabPosition;
    onFocusTrapContainerElementChanged?: (element: Element | null) => void;
};

const doNothing = () => {};

/** The tabs above the pages of a navigator. Their icons and texts follow from the names of its routes. */
export function TabSelector({state, navigation, onTabPress = doNothing, position, onFocusTrapContainerElementChanged, ...options}: TabSelectorProps) {
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(TAB_ICONS);
    const {routes} = state;
    // The route name serves as the tab's key, which is how a press finds its route again. A name
    // without an entry makes the lookup throw while rendering.
    const tabs = useMemo(() => routes.map(({name}) => ({key: name, ...getIconTitleAndTestID(icons, name, translate)})), [routes, icons, translate]);
    const selectedRoute = routes[state.index];

    const pressTab = (name: string) => {
        const route = routes.find((candidate) => candidate.name === name);
        // An unknown name or the tab that is already open ends here, with no event and no
        // callback.
        if (!route || route.key === selectedRoute?.key) {
            return;
        }
        // Listeners of the target route hear of the press first and may prevent the jump, so this
        // has to come before the dispatch.
        const event = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true});
        if (!event.defaultPrevented) {
            // The target binds the jump to this navigator, so that a nested or outer one with a
            // route of the same name does not take it.
            navigation.dispatch({...TabActions.jumpTo(name), target: state.key});
        }
        // Called whether or not a listener prevented the jump.
        onTabPress(name);
    };

    return (
        <FocusTrapContainerElement onContainerElementChanged={onFocusTrapContainerElementChanged}>
            <TabSelectorBase {...options} tabs={tabs} activeTabKey={selectedRoute?.name ?? ''} onTabPress={pressTab} position={position} />
        </FocusTrapContainerElement>
    );
}
