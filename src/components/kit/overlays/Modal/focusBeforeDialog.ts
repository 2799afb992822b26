/** Buttons give the focus away right before they open something. */
const GIVEN_AWAY_WITHIN_MS = 500;

let lastLeft: {element: HTMLElement; at: number} | undefined;
let isWatching = false;

/** Remembers which control had the focus last. Called by every modal before it opens for the first time. Phones have no such focus. */
export function watchFocus(): void {
    if (isWatching || typeof document === 'undefined') {
        return;
    }
    isWatching = true;
    document.addEventListener('focusout', ({target}) => {
        lastLeft = target instanceof HTMLElement ? {element: target, at: Date.now()} : undefined;
    });
}

/** Where the focus belongs once a dialog that opens now has closed. A field that was left for good is none of it: its keyboard would rise. */
export function getFocusBeforeDialog(): HTMLElement | undefined {
    const focused = document.activeElement;
    if (focused instanceof HTMLElement && focused !== document.body) {
        return focused;
    }
    const isJustLeft = !!lastLeft && Date.now() - lastLeft.at < GIVEN_AWAY_WITHIN_MS;
    return isJustLeft && !lastLeft?.element.matches('input, textarea, [contenteditable="true"]') ? lastLeft?.element : undefined;
}
