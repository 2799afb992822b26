/** On a phone a tap elsewhere ends a selection by itself. */
export function clearSelectedText(): void {}
