/** What had the focus when each open panel or dialog came. It gets it back. */
const openers = new Set<HTMLElement>();

/** Returns what takes the promise back. */
export function promiseFocus(opener: HTMLElement): () => void {
    openers.add(opener);
    return () => openers.delete(opener);
}

/** Whether something waits for the focus that a closing panel is about to give back. */
export const isFocusPromised = (): boolean => [...openers].some(({isConnected}) => isConnected);

/** The control that gave the focus away last, as long as nothing else has taken it. */
let giver: HTMLElement | undefined;
const forgetGiver = () => {
    giver = undefined;
};

export const isFocusNowhere = (): boolean => !document.activeElement || document.activeElement === document.body;

/** For a pressed control that leaves the focus to what it opens. */
export function giveFocusAway(control: {blur: () => void} | null): void {
    control?.blur();
    if (typeof document !== 'undefined' && control instanceof HTMLElement) {
        giver = control;
        document.addEventListener('focusin', forgetGiver, {once: true});
    }
}

/** What the user has pressed to get where they are now. */
export function findOpener(): HTMLElement | undefined {
    const opener = isFocusNowhere() ? giver : document.activeElement;
    return opener instanceof HTMLElement ? opener : undefined;
}
