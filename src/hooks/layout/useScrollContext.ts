import {createContext, type RefObject, useContext} from 'react';

type Scrollable = {scrollTo: (target: {y: number; animated?: boolean}) => void};

export type ScrollContextValue = {
    contentOffsetY: number;
    scrollViewRef: RefObject<Scrollable | null> | null;
};

/** The page around an input, so that the input can bring itself into view. Provided by `ScrollViewWithContext`. */
export const ScrollContext = createContext<ScrollContextValue>({contentOffsetY: 0, scrollViewRef: null});

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function useScrollContext(): ScrollContextValue {
    return useContext(ScrollContext);
}
