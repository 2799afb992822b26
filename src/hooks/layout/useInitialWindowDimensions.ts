/*
 * Reads window and screen once at the first render, then listens for changes and decides for each
 * whether to take the new sizes or keep the old ones. The screen's size is stored only for that
 * comparison and isn't returned.
 */
import {useEffect, useState} from 'react';
import {Dimensions, type ScaledSize} from 'react-native';

type Sizes = {initialWidth: number; initialHeight: number; screenWidth: number; screenHeight: number};

const readSizes = (window: ScaledSize, screen: ScaledSize): Sizes => ({
    initialWidth: window.width,
    initialHeight: window.height,
    screenWidth: screen.width,
    screenHeight: screen.height,
});

/** The window's size without what the on-screen keyboard takes: a window that only becomes shorter keeps its first height. */
export function useInitialWindowDimensions(): {initialWidth: number; initialHeight: number} {
    const [sizes, setSizes] = useState(() => readSizes(Dimensions.get('window'), Dimensions.get('screen')));

    useEffect(() => {
        const subscription = Dimensions.addEventListener('change', ({window, screen}: {window: ScaledSize; screen: ScaledSize}) => {
            // The listener is added once, so it compares with the state passed in here; sizes from
            // its closure would stay those of the first render. Returning the previous object
            // leaves the state unchanged.
            setSizes((previous) => {
                const hasScreenChanged = screen.width !== previous.screenWidth || screen.height !== previous.screenHeight;
                return hasScreenChanged || window.height > previous.initialHeight ? readSizes(window, screen) : previous;
            });
        });
        return () => subscription.remove();
    }, []);

    return {initialWidth: sizes.initialWidth, initialHeight: sizes.initialHeight};
}
