/** The text form of any value. What is absent has none. */
export function SafeString(value: unknown): string {
    if (value === null || value === undefined) {
        return '';
    }
    return typeof value === 'object' ? JSON.stringify(value) : String(value);
}
