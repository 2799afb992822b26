import {addAppStateListener} from '../appState';

/** Whether people can see the app, and whether it is what they are typing into. */
export const Visibility = {
    isVisible: (): boolean => typeof document === 'undefined' || document.visibilityState === 'visible',
    hasFocus: (): boolean => typeof document === 'undefined' || document.hasFocus(),
    /** Calls back each time the app leaves the screen or returns to it. Returns what ends that. */
    onVisibilityChange: (callback: () => void): (() => void) => addAppStateListener(() => callback()),
};
