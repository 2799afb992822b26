import {AppState} from 'react-native';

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
