/*
 * Takes the name of the route around it from the navigation context and reports it to the tab page
 * registry together with the container element.
 */
import {NavigationRouteContext} from '@react-navigation/core';
import {type ReactNode, use, useCallback} from 'react';
import {FocusTrapContainerElement} from '@/components/FocusTrap';
import {useTabPageRegistry} from '@/hooks/useTabPageRegistry';
import {useThemeStyles} from '@/hooks/useThemeStyles';

/** Stands around the page of a tab and tells the navigator which element it is. */
export function TabScreenWithFocusTrapWrapper({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const registerTabPage = useTabPageRegistry();
    const name = use(NavigationRouteContext)?.name;
    // Keeps its identity until the name or the registry function changes. Outside a route the name
    // is `undefined` and nothing is registered; a `null` element is passed on like any other.
    const report = useCallback((element: Element | null) => name !== undefined && registerTabPage(name, element), [registerTabPage, name]);
    return (
        <FocusTrapContainerElement onContainerElementChanged={report} style={[styles.w100, styles.h100]}>
            {children}
        </FocusTrapContainerElement>
    );
}
