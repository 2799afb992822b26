import type {TranslationLeaf} from './types';

/** The text under a full key, such as `workspace.people.makeAdmin`, of a nested table. */
export function findText(table: object, key: string): TranslationLeaf | undefined {
    let node: unknown = table;
    for (const name of key.split('.')) {
        if (typeof node !== 'object' || node === null || !Object.hasOwn(node, name)) {
            return undefined;
        }
        node = (node as Readonly<Record<string, unknown>>)[name];
    }
    return typeof node === 'object' ? undefined : (node as TranslationLeaf | undefined);
}
