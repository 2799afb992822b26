/** What had the focus when each open panel or dialog came. It gets it back. */
const openers = new Set<HTMLElement>();

/** Returns what takes the promise back. */
export function promiseFocus(opener: HTMLElement): () => void {
    openers.add(opener);
    return () => openers.delete(opener);
}

/** Whether something waits for the focus that a closing panel is about to give back. */
export const isFocusPromised = (): boolean => [...openers].some(({isConnected}) => isConnected);
