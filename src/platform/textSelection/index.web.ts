export function clearSelectedText(): void {
    getSelection()?.removeAllRanges();
}

/** While a row is held with a finger, the browser would begin to select its text. */
export function setTextSelectionBlocked(isBlocked: boolean): void {
    document.body.style.userSelect = isBlocked ? 'none' : '';
}
