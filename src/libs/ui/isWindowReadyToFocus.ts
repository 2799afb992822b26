import {Visibility} from '@/platform/visibility';

/** Settles when the app is on the screen: a field that is focused in the background gets no keyboard. */
export function isWindowReadyToFocus(): Promise<void> {
    if (Visibility.isVisible()) {
        return Promise.resolve();
    }
    return new Promise((resolve) => {
        const stopListening = Visibility.onVisibilityChange(() => {
            if (Visibility.isVisible()) {
                stopListening();
                resolve();
            }
        });
    });
}
