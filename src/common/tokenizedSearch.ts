const WHITE_SPACE = /\s+/;

/** The items in whose texts every typed word occurs, in their order. Capitals don't matter; accents do. */
export function tokenizedSearch<Item>(items: readonly Item[], query: string, getTexts: (item: Item) => readonly string[]): readonly Item[] {
    const words = query.toLowerCase().split(WHITE_SPACE).filter(Boolean);
    if (words.length === 0) {
        return items;
    }
    return items.filter((item) => {
        // A word holds no blank, so none is found across two texts.
        const text = getTexts(item).join(' ').toLowerCase();
        return words.every((word) => text.includes(word));
    });
}
