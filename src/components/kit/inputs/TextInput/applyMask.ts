const SLOTS: Readonly<Record<string, RegExp>> = {9: /\d/, A: /\p{L}/u, '*': /[\p{L}\d]/u};

/** Puts what was typed into the places of a mask: "1225" with "99/99" is "12/25". What fits nowhere is left out. */
export function applyMask(text: string, mask: string): string {
    const typed = [...text];
    let result = '';
    let fixedText = '';
    for (const place of mask) {
        const slot = SLOTS[place];
        if (!slot) {
            fixedText += place;
            if (typed[0] === place) {
                typed.shift();
            }
            continue;
        }
        while (typed.length > 0 && !slot.test(typed[0] ?? '')) {
            typed.shift();
        }
        const character = typed.shift();
        if (character === undefined) {
            return result;
        }
        // Fixed characters come with the next typed one, so that they can be deleted again.
        result += fixedText + character;
        fixedText = '';
    }
    return result + fixedText;
}
