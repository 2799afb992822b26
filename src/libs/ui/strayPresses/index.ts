import type {GestureResponderEvent} from 'react-native';
import {StyleVariables} from '@/styles';
import {isOvertaken, isStrayPress} from './rule';

export {DOUBLE_PRESS_MS, isUnseenPress, noteSceneChange, whenDrawn} from './rule';

/** Phones show their windows one over another and have no one place that hears of each touch, so the controls ask. */
export function watchPresses(): void {}

/** Whether a touch was meant for what was there before. Asked once for each. */
export function isStrayTouch({nativeEvent}: GestureResponderEvent, isWayBack = false): boolean {
    const {pageX: x, pageY: y, timestamp: at = performance.now()}: Partial<typeof nativeEvent> = nativeEvent;
    // The press of a screen reader has no place, and always counts.
    return x !== undefined && y !== undefined && isStrayPress({at, place: {x, y}, reach: StyleVariables.touchTargetSize, isWayBack});
}

/** Whether what a touch was meant for has gone before the finger was lifted. */
export function isOvertakenTouch(event: GestureResponderEvent | undefined): boolean {
    const {pageX}: Partial<GestureResponderEvent['nativeEvent']> = event?.nativeEvent ?? {};
    return pageX !== undefined && isOvertaken();
}
