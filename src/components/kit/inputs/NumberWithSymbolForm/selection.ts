export type Selection = {start: number; end: number};

/** Keeps the caret behind what was typed, whatever became of it. */
export function getNewSelection({end}: Selection, previousLength: number, newLength: number): Selection {
    const caret = Math.max(0, Math.min(end + newLength - previousLength, newLength));
    return {start: caret, end: caret};
}
