/*
 * Keeps rows that have dropped out of a list on screen until their fade is over. The hook compares
 * the new rows with the list it showed last, puts the missing ones back at their old indexes and
 * names them in leavingKeys. A timer as long as the animation then cuts the list down to the plain
 * rows, while LeavingRow draws the fade.
 */
import type {ReactNode} from 'react';
import {useEffect, useState} from 'react';
import Animated, {ReduceMotion, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {SearchListItem} from '@/types';

const {EXITING_ANIMATION_DURATION} = CONST.SEARCH;
/** When more go at once it is another list, and not some rows that are done. */
const MOST_LEAVING = 10;
const RISE = 16;
const NONE: ReadonlySet<string> = new Set();

function keepLeaving(shown: readonly SearchListItem[], rows: readonly SearchListItem[]) {
    const staying = new Set(rows.map(({keyForList}) => keyForList));
    const leaving = shown.flatMap((row, index) => (staying.has(row.keyForList) ? [] : [{row, index}]));
    if (leaving.length === 0 || leaving.length > MOST_LEAVING) {
        return {rows, shown: rows, leavingKeys: NONE};
    }
    const all = [...rows];
    // The indexes come from the old list in ascending order, so each insertion restores the
    // positions that later ones count on. With [a, b, c, d] shown and [a, d] new, b goes in at 1
    // and c at 2.
    for (const {row, index} of leaving) {
        all.splice(index, 0, row);
    }
    return {rows, shown: all, leavingKeys: new Set(leaving.map(({row}) => row.keyForList))};
}

/** Keeps a row that has left the results in its place while it fades. An animation on unmounting would also run for rows that are scrolled away. */
export function useLeavingRows(rows: readonly SearchListItem[]): {shown: readonly SearchListItem[]; leavingKeys: ReadonlySet<string>} {
    const [state, setState] = useState({rows, shown: rows, leavingKeys: NONE});
    // Rows are compared by identity, so a caller must pass the same array while nothing has
    // changed. A new array on each render would set state without end.
    const current = state.rows === rows ? state : keepLeaving(state.shown, rows);
    if (current !== state) {
        setState(current);
    }
    // Another change during a fade makes a new state, which clears this timer and starts a full
    // one. Rows still fading are part of state.shown and are carried over.
    useEffect(() => {
        const end = () => setState({rows: state.rows, shown: state.rows, leavingKeys: NONE});
        const timer = state.leavingKeys === NONE ? undefined : setTimeout(end, EXITING_ANIMATION_DURATION);
        return () => clearTimeout(timer);
    }, [state]);
    return current;
}

export function LeavingRow({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const gone = useSharedValue(0);
    useEffect(() => gone.set(withTiming(1, {duration: EXITING_ANIMATION_DURATION, reduceMotion: ReduceMotion.System})), [gone]);
    const fading = useAnimatedStyle(() => ({opacity: 1 - gone.get(), transform: [{translateY: -RISE * gone.get()}]}));
    return <Animated.View style={[styles.pointerEventsNone, fading]}>{children}</Animated.View>;
}
