/** Shorter ones are shared by the engine. */
const SHORT = 10;

function share(text: string, texts: Map<string, string>): string {
    const known = texts.get(text);
    if (known === undefined) {
        texts.set(text, text);
    }
    return known ?? text;
}

/**
 * Makes a value that was just parsed use one copy of equal texts. Records name the same moments, people and messages again and again, and
 * in a large account the copies would take up a fifth of their memory.
 */
export function shareTexts(value: unknown, texts: Map<string, string>): void {
    if (typeof value !== 'object' || value === null) {
        return;
    }
    const holder = value as Record<string, unknown>;
    for (const field in holder) {
        const content = holder[field];
        if (typeof content === 'string') {
            if (content.length > SHORT) {
                holder[field] = share(content, texts);
            }
        } else if (typeof content === 'object') {
            // Entries mostly repeat the ID under which they stand.
            if (field.length > SHORT) {
                share(field, texts);
            }
            shareTexts(content, texts);
        }
    }
}
