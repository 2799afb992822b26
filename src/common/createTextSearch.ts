import {StringUtils} from './StringUtils';

const WHITE_SPACE = /\s+/;
const SEPARATOR = '\u0000';

/**
 * Finds the items in whose text every typed word occurs, whatever its capitals and accents. For lists of thousands that are searched with each
 * letter: the texts are prepared once, when the first letter comes, and a longer search looks only at what the shorter one has found.
 */
export function createTextSearch<Item>(items: readonly Item[], getText: (item: Item) => string): (query: string) => readonly Item[] {
    let texts: readonly string[] | undefined;
    let last: {query: string; indexes: readonly number[]} | undefined;

    const prepare = () => {
        // Phones leave their script engine for this work, which costs more than the work itself. So all texts go in one.
        const prepared = StringUtils.normalize(items.map(getText).join(SEPARATOR)).split(SEPARATOR);
        return prepared.length === items.length ? prepared : items.map((item) => StringUtils.normalize(getText(item)));
    };

    return (typed) => {
        const query = StringUtils.normalize(typed).trim();
        if (!query) {
            return items;
        }
        texts ??= prepare();
        const prepared = texts;
        const words = query.split(WHITE_SPACE);
        const candidates = last && query.startsWith(last.query) ? last.indexes : prepared.map((_text, index) => index);
        const indexes = candidates.filter((index) => words.every((word) => prepared[index]?.includes(word)));
        last = {query, indexes};
        return indexes.map((index) => items[index] as Item);
    };
}
