import {scanQuery} from './scan';

/** One value of a filter. Start and length cover it as it is written, with its quotes. */
export type SearchAutocompleteRange = {key: string; value: string; start: number; length: number};

export type SearchAutocompleteResult = {
    /** In the order of the text. Bare words have none. */
    ranges: SearchAutocompleteRange[];
    /** The value that is being typed at the end of the text, which may be empty still. */
    autocomplete?: SearchAutocompleteRange & {/** The values before it in the same list. */ listed: string[]};
};

/** Takes any text, also one that is half typed. */
export function parseForAutocomplete(text: string): SearchAutocompleteResult {
    const segments = scanQuery(text);
    const ranges = segments.flatMap(({key, head, values}) => (head ? values.map(({value, start, length}) => ({key, value, start, length})) : []));
    const last = segments.at(-1);
    if (!last?.head) {
        return {ranges};
    }
    const listed = last.values.map(({value}) => value);
    if (last.awaitsValueAt !== undefined) {
        return {ranges, autocomplete: {key: last.key, value: '', start: last.awaitsValueAt, length: 0, listed}};
    }
    const range = ranges.at(-1);
    return range && range.start + range.length === text.length ? {ranges, autocomplete: {...range, listed: listed.slice(0, -1)}} : {ranges};
}
