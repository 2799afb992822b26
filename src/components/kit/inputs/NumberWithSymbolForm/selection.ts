export type Selection = {start: number; end: number};

/** Keeps the caret before what stood behind it, also where that has lost the marks of its groups. */
export function getNewSelection(textBehind: string, newText: string): Selection {
    let caret = newText.length;
    for (const character of [...textBehind].reverse()) {
        if (newText[caret - 1] === character) {
            caret--;
        }
    }
    return {start: caret, end: caret};
}
