/** On a phone a tap elsewhere ends a selection by itself. */
export function clearSelectedText(): void {}

/** A long press selects no text on a phone unless the text allows it. */
export function setTextSelectionBlocked(_isBlocked: boolean, _element?: unknown): void {}

/** A phone keeps what is marked to itself. */
export function getCurrentSelection(): string {
    return '';
}
