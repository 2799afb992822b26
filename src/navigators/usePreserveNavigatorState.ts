import {useEffect} from 'react';
import {preserveNavigatorState} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import type {ReadableState, StateRoute} from '@/libs/Navigation/helpers/state';

/** Keeps a navigator's state for the time in which it is not on the screen. */
export function usePreserveNavigatorState(state: ReadableState, parentRoute?: StateRoute): void {
    const key = parentRoute?.key;
    useEffect(() => {
        if (key) {
            preserveNavigatorState(key, state);
        }
    }, [key, state]);
}
