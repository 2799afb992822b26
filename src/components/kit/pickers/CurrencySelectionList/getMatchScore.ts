/** How well a text answers a search: 3 is the text itself, 0 no match at all. */
export function getMatchScore(value: string, searchText: string): 0 | 1 | 2 | 3 {
    const [text, wanted] = [value.toLowerCase(), searchText.toLowerCase()];
    if (text === wanted) {
        return 3;
    }
    if (text.startsWith(wanted)) {
        return 2;
    }
    return text.includes(wanted) ? 1 : 0;
}
