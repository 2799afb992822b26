const ENTITIES: Readonly<Record<string, string>> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#039;'};

/**
 * A text with markup. What callers pass (names, addresses, links) is encoded here, so that nobody's workspace name can change
 * the markup. Texts whose values are markup themselves are written as plain template texts and say so.
 */
export function html(texts: TemplateStringsArray, ...values: ReadonlyArray<string | number>): string {
    return texts.reduce(
        (written, text, index) => written + String(values[index - 1] ?? '').replace(/[&<>"']/g, (character) => ENTITIES[character] ?? '') + text,
    );
}
