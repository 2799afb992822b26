import {startTimer} from '@/common/timers';

type Layer = {id: string; isLeaving: boolean};

/** The modals on screen, the topmost last. */
let layers: readonly Layer[] = [];
const listeners = new Set<() => void>();

function setLayers(nextLayers: readonly Layer[]): void {
    layers = nextLayers;
    for (const listener of [...listeners]) {
        listener();
    }
}

export function subscribeToModalLayers(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
}

/** Lays a modal over all that was there before it. Returns what takes it away. */
export function addModalLayer(layer: Layer): () => void {
    setLayers([...layers, layer]);
    return () => setLayers(layers.filter((other) => other !== layer));
}

export const getTopModalLayer = (): Layer | undefined => layers.at(-1);

/** Settles when no modal is on its way out any more. Until then the keyboard is that modal's. */
export function isReadyToFocus(): Promise<void> {
    return new Promise((resolve) => {
        const check = () => {
            if (!layers.some(({isLeaving}) => isLeaving)) {
                unsubscribe();
                resolve();
            }
        };
        // Not at once: a modal that has just been told to close begins to leave when it is drawn the next time.
        const checkSoon = () => startTimer(check, 0);
        const unsubscribe = subscribeToModalLayers(checkSoon);
        checkSoon();
    });
}
