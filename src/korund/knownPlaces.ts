/**
 * What a write brings about is told when its answer has come, and by then an entry that it has changed may be gone. Merged as usual, the
 * change would make an entry of its own: a category without a name.
 */

type Fields = Readonly<Record<string, unknown>>;

/** A change all of whose places are there. */
const EVERYWHERE = 99;

function isRecord(value: unknown): value is Fields {
    return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** People name categories as they like, also "constructor", which every object inherits. */
const getOwn = (record: Fields, field: string) => (Object.hasOwn(record, field) ? record[field] : undefined);

/** Whether a change does nothing but remove fields. An empty record removes nothing: somebody wants it to be there. */
function isRemoval(patch: unknown): boolean {
    if (!isRecord(patch)) {
        return patch === null || patch === undefined;
    }
    const changes = Object.values(patch);
    return changes.length > 0 && changes.every(isRemoval);
}

/** How many levels of a change lie in records that are there: 0 when it makes a record, 1 when it makes entries of one. */
export function measureKnownDepth(record: unknown, patch: unknown): number {
    if (!isRecord(record) || !isRecord(patch)) {
        return 0;
    }
    let depth = EVERYWHERE;
    for (const field of Object.keys(patch)) {
        const change = patch[field];
        if (isRecord(change) && !isRemoval(change)) {
            depth = Math.min(depth, 1 + measureKnownDepth(getOwn(record, field), change));
        }
    }
    return depth;
}

/** The part of a change that doesn't bring back what has gone. Nothing when there is none. Without a depth nothing counts as gone. */
export function withoutGone(record: unknown, patch: unknown, knownDepth: number | undefined): unknown {
    if (!isRecord(patch) || knownDepth === undefined) {
        return patch;
    }
    if (!isRecord(record)) {
        return knownDepth > 0 || isRemoval(patch) ? undefined : patch;
    }
    let kept: Record<string, unknown> | undefined;
    for (const field of Object.keys(patch)) {
        const change = patch[field];
        const rest = withoutGone(getOwn(record, field), change, Math.max(knownDepth - 1, 0));
        if (rest !== change) {
            kept ??= {...patch};
            kept[field] = rest;
        }
    }
    return kept ?? patch;
}
