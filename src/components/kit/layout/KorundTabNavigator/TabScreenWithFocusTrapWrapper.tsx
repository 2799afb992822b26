/*
 * Takes the route's name from the navigation context and registers the container's element under
 * it, which lets the tab navigator look up the element of its active page.
 */
import {NavigationRouteContext} from '@react-navigation/core';
import {type ReactNode, use, useCallback} from 'react';
import {FocusTrapContainerElement} from '@/components/kit/wrappers/FocusTrap';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useTabPageRegistry} from '@/hooks/navigation/useTabPageRegistry';

/** Stands around the page of a tab and tells the navigator which element it is. */
export function TabScreenWithFocusTrapWrapper({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const registerTabPage = useTabPageRegistry();
    // Reading the context directly gives undefined outside a route, where `useRoute` would throw.
    // In that case nothing is registered.
    const name = use(NavigationRouteContext)?.name;
    const report = useCallback((element: Element | null) => name !== undefined && registerTabPage(name, element), [registerTabPage, name]);
    return (
        <FocusTrapContainerElement onContainerElementChanged={report} style={[styles.w100, styles.h100]}>
            {children}
        </FocusTrapContainerElement>
    );
}
