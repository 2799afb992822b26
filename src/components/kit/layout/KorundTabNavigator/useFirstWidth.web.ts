import {type RefObject, useLayoutEffect} from 'react';
import type {ScrollViewInstance} from 'react-native';

/** A browser tells the layout a frame late, and the first page would come only then. So it is measured before anything is drawn. */
export function useFirstWidth(scrollView: RefObject<ScrollViewInstance | null>, onMeasured: (width: number) => void): void {
    // biome-ignore lint/correctness/useExhaustiveDependencies: later changes are told as a layout
    useLayoutEffect(() => {
        const width = scrollView.current?.getBoundingClientRect().width;
        if (width) {
            onMeasured(width);
        }
    }, []);
}
