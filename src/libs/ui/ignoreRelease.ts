import {type GestureResponderEvent, Platform} from 'react-native';

/** For what a long press opens. When the finger lifts, a browser may still make a tap of it, which would land on what has just opened. */
export function ignoreRelease(event: GestureResponderEvent | undefined): void {
    const original = event?.nativeEvent;
    if (Platform.OS !== 'web' || !original || !('type' in original) || !String(original.type).startsWith('touch')) {
        return;
    }
    const listening = new AbortController();
    const options = {capture: true, signal: listening.signal};
    const onRelease = (release: Event) => {
        if (release.cancelable) {
            release.preventDefault();
        }
        listening.abort();
    };
    document.addEventListener('touchend', onRelease, options);
    document.addEventListener('touchstart', () => listening.abort(), options);
}
