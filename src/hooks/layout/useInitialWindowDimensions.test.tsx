/*
 * Replaces the toolkit's Dimensions by fixed sizes and a captured listener, then feeds the hook
 * three changes in a row and reads the height it reports after each.
 */
import {act, renderHook} from '@testing-library/react';
import {Dimensions} from 'react-native';
import {useInitialWindowDimensions} from './useInitialWindowDimensions';

type Sizes = {window: {width: number; height: number}; screen: {width: number; height: number}};

const PORTRAIT = {width: 400, height: 900};
const LANDSCAPE = {width: 900, height: 400};

test('only a keyboard makes a window shorter without a trace', () => {
    let change: (sizes: Sizes) => void = () => {};
    jest.spyOn(Dimensions, 'get').mockImplementation((name) => ({...(name === 'window' ? {width: 400, height: 800} : PORTRAIT), scale: 1, fontScale: 1}));
    // Keeps the hook's own listener, so that the test can announce a new size by calling it.
    jest.spyOn(Dimensions, 'addEventListener').mockImplementation((_type, listener: unknown) => {
        change = listener as typeof change;
        return {remove: () => {}} as ReturnType<typeof Dimensions.addEventListener>;
    });
    const {result} = renderHook(() => useInitialWindowDimensions());
    const getHeightAfter = (sizes: Sizes) => {
        act(() => change(sizes));
        return result.current.initialHeight;
    };

    // The steps build on each other: 500 on the same screen is ignored, 850 exceeds the kept 800
    // and is taken, and 350 is taken although it is shorter, because the screen turned.
    expect(getHeightAfter({window: {width: 400, height: 500}, screen: PORTRAIT})).toBe(800);
    expect(getHeightAfter({window: {width: 400, height: 850}, screen: PORTRAIT})).toBe(850);
    expect(getHeightAfter({window: {width: 900, height: 350}, screen: LANDSCAPE})).toBe(350);
});
