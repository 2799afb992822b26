import {useLayoutEffect, useSyncExternalStore} from 'react';
import type {Animated} from 'react-native';

type Progress = Animated.Value | Animated.AnimatedInterpolation<number>;
type Layer = {progress: Progress};

let layers: readonly Layer[] = [];
const listeners = new Set<() => void>();

function change(newLayers: readonly Layer[]): void {
    layers = newLayers;
    for (const listener of listeners) {
        listener();
    }
}

/** Tells what lies outside the navigator that a panel or dialog dims the window, and how far. */
export function useDimWindow(progress: Progress, isDimming: boolean): void {
    useLayoutEffect(() => {
        if (isDimming) {
            const layer = {progress};
            change([...layers, layer]);
            return () => change(layers.filter((other) => other !== layer));
        }
    }, [progress, isDimming]);
}

const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
};
const getLayers = () => layers;

/** Each dims as far as its panel or dialog has come in. */
export const useDimmingLayers = () => useSyncExternalStore(subscribe, getLayers, getLayers);
