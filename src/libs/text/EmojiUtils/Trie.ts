export type TrieNode<MetaData> = {name: string; metaData: MetaData};

/** Finds words by their beginning. They are kept in order and not in a tree, which would be an object for every letter. */
export class Trie<MetaData> {
    private readonly nodes = new Map<string, TrieNode<MetaData>>();

    private sortedWords: string[] | undefined;

    /** @param fill adds the words, which happens when the first one is looked for */
    constructor(private fill?: (trie: Trie<MetaData>) => void) {}

    private getNodes(): ReadonlyMap<string, TrieNode<MetaData>> {
        const {fill} = this;
        this.fill = undefined;
        fill?.(this);
        return this.nodes;
    }

    add(word: string, metaData: MetaData): void {
        this.nodes.set(word, {name: word, metaData});
        this.sortedWords = undefined;
    }

    update(word: string, metaData: MetaData): void {
        if (this.getNodes().has(word)) {
            this.nodes.set(word, {name: word, metaData});
        }
    }

    search(word: string): TrieNode<MetaData> | undefined {
        return this.getNodes().get(word);
    }

    /** The shortest words first: they are closest to what was typed. */
    getAllMatchingWords(prefix: string, limit: number): Array<TrieNode<MetaData>> {
        const nodes = this.getNodes();
        this.sortedWords ??= [...nodes.keys()].sort();
        const words = this.sortedWords;
        let start = 0;
        for (let after = words.length; start < after; ) {
            const middle = Math.floor((start + after) / 2);
            if ((words[middle] ?? '') < prefix) {
                start = middle + 1;
            } else {
                after = middle;
            }
        }
        let end = start;
        while (words[end]?.startsWith(prefix)) {
            end += 1;
        }
        return words
            .slice(start, end)
            .sort((first, second) => first.length - second.length)
            .slice(0, limit)
            .flatMap((word) => nodes.get(word) ?? []);
    }
}
