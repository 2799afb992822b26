type Field = {
    value?: unknown;
    selectionStart?: number | null;
    selectionEnd?: number | null;
    setSelectionRange?: (start: number, end: number) => void;
    isFocused?: () => boolean;
};

/**
 * Notes where the caret stands in a field whose text is about to change by itself. Browsers would put it at the end, phones leave it.
 *
 * @returns what puts it back; at the end of the text it stays there
 */
export function keepSelection(input: object | undefined): (() => void) | undefined {
    const field: Field | undefined = input;
    const {value, selectionStart: start, selectionEnd: end} = field ?? {};
    if (!field?.isFocused?.() || typeof value !== 'string' || typeof start !== 'number' || typeof end !== 'number') {
        return;
    }
    return () => {
        const length = typeof field.value === 'string' ? field.value.length : 0;
        const move = (position: number) => (position === value.length ? length : Math.min(position, length));
        field.setSelectionRange?.(move(start), move(end));
    };
}
