import {AccessibilityInfo} from 'react-native';

const listeners = new Set<() => void>();
let isActive = false;
let isWatching = false;

function setActive(nextIsActive: boolean) {
    if (nextIsActive !== isActive) {
        isActive = nextIsActive;
        for (const listener of listeners) {
            listener();
        }
    }
}

/** All pressables ask, so there is one subscription for them together. */
export const screenReaderStatus = {
    subscribe: (listener: () => void): (() => void) => {
        if (!isWatching) {
            isWatching = true;
            AccessibilityInfo.isScreenReaderEnabled().then(setActive, () => setActive(false));
            AccessibilityInfo.addEventListener('screenReaderChanged', setActive);
        }
        listeners.add(listener);
        return () => listeners.delete(listener);
    },
    isActive: () => isActive,
};
