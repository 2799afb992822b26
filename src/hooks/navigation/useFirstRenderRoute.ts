import {useEffect, useRef} from 'react';
import {Navigation} from '@/libs/Navigation';

type FocusExceptions = readonly string[] | ((firstRoute: string) => boolean);

/**
 * Remembers on which page a component was first shown, and tells whether the user is on it again.
 *
 * @param focusExceptions further pages that count as the first one, or a function that decides it
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useFirstRenderRoute(focusExceptions?: FocusExceptions, shouldConsiderParams = false): {readonly isFocused: boolean; readonly value: string} {
    const firstRoute = useRef('');
    const getRoute = shouldConsiderParams ? Navigation.getActiveRoute : Navigation.getActiveRouteWithoutParams;

    useEffect(() => {
        Navigation.isNavigationReady().then(() => {
            firstRoute.current ||= getRoute();
        });
    }, [getRoute]);

    return {
        get isFocused() {
            const currentRoute = getRoute();
            const isException = typeof focusExceptions === 'function' ? focusExceptions(firstRoute.current) : !!focusExceptions?.includes(currentRoute);
            return isException || currentRoute === firstRoute.current;
        },
        get value() {
            return firstRoute.current;
        },
    };
}
