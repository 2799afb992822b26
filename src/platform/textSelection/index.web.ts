export function clearSelectedText(): void {
    getSelection()?.removeAllRanges();
}

/** While a row is held with a finger, the browser would begin to select its text. Without an element it is the whole page that is held. */
export function setTextSelectionBlocked(isBlocked: boolean, element: unknown = document.body): void {
    if (element instanceof HTMLElement) {
        element.style.userSelect = isBlocked ? 'none' : '';
    }
}
