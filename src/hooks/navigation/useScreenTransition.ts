import {NavigationContext} from '@react-navigation/core';
import {useContext, useEffect, useEffectEvent} from 'react';

/** What the wrapper and its screens use of a screen's navigation object. Objects made for tests and modals may lack the listeners. */
export type ScreenNavigation = {
    addListener?: (type: never, callback: never) => () => void;
    isFocused?: () => boolean;
};

type Listen = (type: string, callback: (event: {data?: {closing?: boolean}}) => void) => () => void;

/** `addListener` knows only the events of its own navigator; those asked for here are common to all that have transitions. */
function getListen(navigation: ScreenNavigation | undefined): Listen | undefined {
    return navigation?.addListener ? (type, callback) => (navigation.addListener as unknown as Listen)(type, callback) : undefined;
}

/**
 * Calls back when the screen has finished opening, or after a while where no end of a transition is reported.
 * A transition that takes longer than that is reported a second time.
 */
export function useScreenTransitionEnd(onEnd: () => void, timeoutMs: number, givenNavigation?: ScreenNavigation): void {
    const context = useContext(NavigationContext);
    const navigation = givenNavigation ?? context;
    const reportEnd = useEffectEvent(onEnd);

    useEffect(() => {
        const timer = setTimeout(() => reportEnd(), timeoutMs);
        const stopListening = getListen(navigation)?.('transitionEnd', (event) => {
            if (event.data?.closing) {
                return;
            }
            clearTimeout(timer);
            reportEnd();
        });
        return () => {
            clearTimeout(timer);
            stopListening?.();
        };
    }, [navigation, timeoutMs]);
}

/** Calls back when the screen is about to go. It goes whatever the callback does. */
export function useBeforeScreenRemoval(onRemove: () => void, isActive: boolean, givenNavigation?: ScreenNavigation): void {
    const context = useContext(NavigationContext);
    const navigation = givenNavigation ?? context;
    const reportRemoval = useEffectEvent(onRemove);

    useEffect(() => (isActive ? getListen(navigation)?.('beforeRemove', () => reportRemoval()) : undefined), [navigation, isActive]);
}
