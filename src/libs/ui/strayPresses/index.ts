import {type GestureResponderEvent, Platform} from 'react-native';
import {StyleVariables} from '@/styles';
import {isOvertaken, isStrayPress} from './rule';

export {DOUBLE_PRESS_MS, isUnseenPress, noteSceneChange, whenDrawn} from './rule';

/** Phones show their windows one over another and have no one place that hears of each touch, so the controls ask. */
export function watchPresses(): void {}

/**
 * When the finger came down, which a busy app hears later. An iPhone's touches leave out the hours in which it has slept, and `performance.now()`
 * counts them: the two can't be compared.
 */
const getTime = ({timestamp}: Partial<GestureResponderEvent['nativeEvent']>) => (Platform.OS === 'android' && timestamp) || performance.now();

/** Whether a touch was meant for what was there before. Asked once for each. */
export function isStrayTouch({nativeEvent}: GestureResponderEvent, isWayBack = false): boolean {
    const {pageX: x, pageY: y}: Partial<typeof nativeEvent> = nativeEvent;
    // The press of a screen reader has no place, and always counts.
    return x !== undefined && y !== undefined && isStrayPress({at: getTime(nativeEvent), place: {x, y}, reach: StyleVariables.touchTargetSize, isWayBack});
}

/** Whether what a touch was meant for has gone before the finger was lifted. */
export function isOvertakenTouch(event: GestureResponderEvent | undefined): boolean {
    const {pageX}: Partial<GestureResponderEvent['nativeEvent']> = event?.nativeEvent ?? {};
    return pageX !== undefined && isOvertaken();
}
