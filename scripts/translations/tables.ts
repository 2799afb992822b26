import type {TranslationLeaf} from '../../src/languages/types';

/** A language by full keys: `workspace.people.makeAdmin` to its text. */
export type FlatTable = ReadonlyMap<string, TranslationLeaf>;

type TableNode = TranslationLeaf | {readonly [name: string]: TableNode};

/** Puts every text of a nested table under its full key. */
export function flattenTable(table: object): FlatTable {
    const flat = new Map<string, TranslationLeaf>();
    const walk = (node: object, prefix: string) => {
        for (const [name, child] of Object.entries(node) as Array<[string, TableNode]>) {
            if (typeof child === 'object') {
                walk(child, `${prefix}${name}.`);
            } else {
                flat.set(prefix + name, child);
            }
        }
    };
    walk(table, '');
    return flat;
}
