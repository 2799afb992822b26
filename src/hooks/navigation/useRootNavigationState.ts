/*
 * Computes a value from the root navigation state at the first render, then again on each `state`
 * event, and renders anew when the result differs.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Log} from '@/libs/base/Log';
import {navigationRef} from '@/libs/Navigation';
import type {ReadableState} from '@/libs/Navigation/helpers/state';

type Selector<Value> = (state: ReadableState | undefined) => Value;

function readInitialValue<Value>(selector: Selector<Value>): Value {
    if (!navigationRef.isReady()) {
        Log.warn('[src/hooks/useRootNavigationState] NavigationRef is not ready. Returning selector value with undefined.');
        return selector(undefined);
    }
    return selector(navigationRef.getRootState());
}

/** What a function makes of the whole navigation state, kept up to date. */
export function useRootNavigationState<Value>(selector: Selector<Value>): Value {
    const [value, setValue] = useState(() => readInitialValue(selector));
    // The inner arrow keeps React from calling a selected function as an updater. As an effect
    // event, this uses the latest selector although the listener is added just once.
    const followState = useEffectEvent(() => setValue(() => selector(navigationRef.getRootState())));
    useEffect(() => navigationRef.addListener('state', () => followState()), []);
    return value;
}
