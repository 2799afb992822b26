export function clearSelectedText(): void {
    getSelection()?.removeAllRanges();
}
