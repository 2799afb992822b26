type MultilineInput = {
    value?: unknown;
    setSelectionRange?: (start: number, end: number) => void;
    scrollTop?: number;
    scrollHeight?: number;
};

/** Shows the end of what stands in a field of several lines, and puts the caret there. Phones do that by themselves. */
export function updateMultilineInputRange(input: object | null | undefined, shouldAutoFocus = true): void {
    const field: MultilineInput | null | undefined = input;
    if (!field || typeof field.value !== 'string' || !field.setSelectionRange) {
        return;
    }
    if (shouldAutoFocus) {
        field.setSelectionRange(field.value.length, field.value.length);
    }
    field.scrollTop = field.scrollHeight;
}
