/** Takes the line break that opens a text, the one that closes it, and the indentation that all of its lines share. */
export function dedent(text: string): string {
    const lines = text
        .replace(/^\n/, '')
        .replace(/\n[ \t]*$/, '')
        .split('\n');
    const indentations = lines.filter((line) => line.trim()).map((line) => line.length - line.trimStart().length);
    const shared = Math.min(...indentations, Number.MAX_SAFE_INTEGER);
    return lines.map((line) => line.slice(Math.min(shared, line.length - line.trimStart().length))).join('\n');
}
