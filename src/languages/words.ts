/** Joins the words that there are: payers and amounts are often left out. */
export function joinWords(...words: ReadonlyArray<string | number | undefined>): string {
    return words.filter((word) => word !== undefined && word !== '').join(' ');
}
