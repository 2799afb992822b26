import {AppState} from 'react-native';
import {CONST} from '@/CONST';

/** Calls back each time the app returns to the foreground. Returns what ends it. */
export function addBecameActiveListener(listener: () => void): () => void {
    let previousState = AppState.currentState;
    const subscription = AppState.addEventListener('change', (nextState) => {
        const hasReturned = nextState === 'active' && previousState !== 'active';
        previousState = nextState;
        if (hasReturned) {
            listener();
        }
    });
    return () => subscription.remove();
}

/** "active", "inactive", "background" or another word of the system's. */
export function getAppState(): string {
    return AppState.currentState ?? CONST.APP_STATE.ACTIVE;
}

/** Calls back with each new state. Returns what ends it. */
export function addAppStateListener(listener: (state: string) => void): () => void {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
}
