import {KORUNDKEYS} from '@/KORUNDKEYS';

const COLLECTIONS: ReadonlySet<string> = new Set<string>(Object.values(KORUNDKEYS.COLLECTION));

/** The collection that a key belongs to or names. */
export function findCollectionOf(key: string): string | undefined {
    for (let end = key.length; end > 0; end--) {
        if (key[end - 1] === '_' && COLLECTIONS.has(key.slice(0, end))) {
            return key.slice(0, end);
        }
    }
    return undefined;
}

/** An ID that is there, and nothing for an empty one. */
export function getNonEmptyStringKorundID(id: string | null | undefined): string | undefined {
    return id || undefined;
}

/**
 * The ID in the key of a record in a collection. Both the collection's name and the ID may hold a "_".
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function extractCollectionItemID(key: string): string {
    return key.slice(findCollectionOf(key)?.length);
}

/** The ID of a record in a collection. Without one it names a record that never is, since a key without an ID is that of the whole collection. */
export function toMemberID(id: string | undefined): string {
    return getNonEmptyStringKorundID(id) ?? '-1';
}
