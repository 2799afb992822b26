/** The amount behind values that a comma between its thousands has parted: "1" and "200.50" were "1,200.50". Nothing for other values. */
export function joinThousands(values: readonly string[]): string | undefined {
    return values.length > 1 && /^-?\d{1,3}(,\d{3})+(\.\d*)?$/.test(values.join(',')) ? values.join('') : undefined;
}
