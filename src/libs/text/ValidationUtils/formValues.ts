/** The values of a form as they are checked and sent: texts without the blanks around them. */
export function prepareValues(values: Readonly<Record<string, unknown>>): Record<string, unknown> {
    return Object.fromEntries(Object.entries(values).map(([inputID, value]) => [inputID, typeof value === 'string' ? value.trim() : value]));
}
