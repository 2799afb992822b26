import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {addAppStateListener, getAppState} from '@/platform/appState';

const describe = (state: string) => ({
    isForeground: state === CONST.APP_STATE.ACTIVE,
    isInactive: state === CONST.APP_STATE.INACTIVE,
    isBackground: state === CONST.APP_STATE.BACKGROUND,
});

/** Whether the app is in front of its user. `onAppStateChange` hears of each change; hand over the same function each time. */
export function useAppState({onAppStateChange}: {onAppStateChange?: (state: string) => void} = {}) {
    const [appState, setAppState] = useState(() => describe(getAppState()));
    useEffect(
        () =>
            addAppStateListener((state) => {
                setAppState(describe(state));
                onAppStateChange?.(state);
            }),
        [onAppStateChange],
    );
    return appState;
}
