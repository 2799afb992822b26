/** Merging and comparing of stored values. Records are never changed in place: what did not change keeps its identity. */

type Fields = Record<string, unknown>;

/** From this many fields on, engines keep an object's fields in a table. */
export const LARGE_RECORD = 120;

function isRecord(value: unknown): value is Fields {
    return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Objects whose content isn't in their fields. Selectors return them; the disk never holds them. */
function isContainer(value: object): boolean {
    return value instanceof Set || value instanceof Map || value instanceof Date;
}

/** A copy without some fields. `delete` would leave an object that is slow to read ever after. */
function copyWithout(record: Fields, isDropped: (field: string) => boolean): Fields {
    const copy: Fields = {};
    for (const field of Object.keys(record)) {
        if (!isDropped(field)) {
            copy[field] = record[field];
        }
    }
    return copy;
}

/** Spreading a record of thousands of entries, such as the members of a workspace, takes several times as long as building it anew. */
function copyOf(record: Fields): Fields {
    const fields = Object.keys(record);
    if (fields.length <= LARGE_RECORD) {
        return {...record};
    }
    const copy: Fields = Object.create(null);
    for (const field of fields) {
        copy[field] = record[field];
    }
    return Object.setPrototypeOf(copy, Object.prototype);
}

/**
 * The value as the store keeps it: in a record a field is either there or absent, never null. The same object when there is nothing to drop.
 * Lists are left as they are, since the places in them count.
 */
function withoutEmptyFields(value: unknown): unknown {
    if (!isRecord(value)) {
        return value;
    }
    let cleaned: Fields | undefined;
    let hasEmpty = false;
    for (const field in value) {
        const old = value[field];
        if (old === null || old === undefined) {
            hasEmpty = true;
        } else if (typeof old === 'object') {
            const next = withoutEmptyFields(old);
            if (next !== old) {
                cleaned ??= {...value};
                cleaned[field] = next;
            }
        }
    }
    const result = cleaned ?? value;
    return hasEmpty ? copyWithout(result, (field) => result[field] === null || result[field] === undefined) : result;
}

/**
 * Lays `patch` over `base` at every depth. A null field is removed, a field without a value is left alone, a list replaces the old one.
 * A base that nobody else has seen may be changed itself; what lies inside it is copied all the same.
 */
export function mergeValues(base: unknown, patch: unknown, isBaseUnseen = false): unknown {
    if (!isRecord(patch)) {
        return isEqual(base, patch) ? base : patch;
    }
    if (!isRecord(base)) {
        return withoutEmptyFields(patch);
    }
    let merged = isBaseUnseen ? base : undefined;
    let hasRemoved = false;
    for (const field in patch) {
        const change = patch[field];
        if (change === undefined) {
            continue;
        }
        if (change === null) {
            hasRemoved ||= base[field] !== undefined;
        } else if (typeof change === 'object') {
            const old = base[field];
            // A server answer may name a field "__proto__"; writing it would swap the record's prototype.
            const next = field === '__proto__' ? old : mergeValues(old, change);
            if (next !== old) {
                merged ??= copyOf(base);
                merged[field] = next;
            }
        } else if (merged || change !== base[field]) {
            // Once there is a copy, writing a field costs less than comparing it.
            merged ??= {...base};
            merged[field] = change;
        }
    }
    const result = merged ?? base;
    return hasRemoved ? copyWithout(result, (field) => patch[field] === null && Object.hasOwn(patch, field)) : result;
}

/**
 * Makes the changes that led from `base` to `ours` to `theirs` too, which others have made of the same `base`. Where both have changed a field,
 * ours counts. A record that either has removed stays gone: some fields of it would be no record.
 */
export function repeatChanges(base: unknown, ours: unknown, theirs: unknown): unknown {
    if (isEqual(base, ours)) {
        return theirs;
    }
    if (!isRecord(ours) || !isRecord(theirs)) {
        return theirs === undefined && isRecord(base) && isRecord(ours) ? undefined : ours;
    }
    const before = isRecord(base) ? base : {};
    const merged = copyOf(theirs);
    const removed = new Set<string>();
    for (const field of new Set([...Object.keys(before), ...Object.keys(ours)])) {
        // People name categories as they like, also "constructor", which every object inherits.
        const [old, own, other] = [before, ours, theirs].map((record) => (Object.hasOwn(record, field) ? record[field] : undefined));
        const value = repeatChanges(old, own, other);
        if (value === undefined) {
            removed.add(field);
        } else if (value !== other && field !== '__proto__') {
            merged[field] = value;
        }
    }
    return removed.size > 0 ? copyWithout(merged, (field) => removed.has(field)) : merged;
}

/** Equal in content. Knows what selectors return too: sets and maps. */
export function isEqual(left: unknown, right: unknown): boolean {
    if (Object.is(left, right)) {
        return true;
    }
    if (typeof left !== 'object' || typeof right !== 'object' || left === null || right === null) {
        return false;
    }
    if (Array.isArray(left)) {
        return Array.isArray(right) && left.length === right.length && left.every((item, index) => isEqual(item, right[index]));
    }
    if (left instanceof Set) {
        return right instanceof Set && left.size === right.size && [...left].every((item) => right.has(item));
    }
    if (left instanceof Map) {
        return right instanceof Map && left.size === right.size && [...left].every(([key, item]) => right.has(key) && isEqual(item, right.get(key)));
    }
    if (left instanceof Date) {
        return right instanceof Date && left.getTime() === right.getTime();
    }
    if (Array.isArray(right) || isContainer(right)) {
        return false;
    }
    const leftFields = left as Fields;
    const rightFields = right as Fields;
    const fields = Object.keys(leftFields);
    return (
        fields.length === Object.keys(rightFields).length &&
        fields.every((field) => Object.hasOwn(rightFields, field) && isEqual(leftFields[field], rightFields[field]))
    );
}

/** `next` with every part that equals its counterpart in `old` replaced by that part, so that readers who compare by identity see only real changes. */
export function keepIdentity(old: unknown, next: unknown): unknown {
    if (old === next || !isRecord(old) || !isRecord(next) || isContainer(old) || isContainer(next)) {
        return isEqual(old, next) ? old : next;
    }
    const fields = Object.keys(next);
    let kept: Fields | undefined;
    let isSame = fields.length === Object.keys(old).length;
    for (const field of fields) {
        const shared = keepIdentity(old[field], next[field]);
        isSame &&= shared === old[field] && Object.hasOwn(old, field);
        if (shared !== next[field]) {
            kept ??= {...next};
            kept[field] = shared;
        }
    }
    return isSame ? old : (kept ?? next);
}

/**
 * What a record becomes when `next` replaces it: without empty fields, and with the old parts wherever nothing changed.
 * Parts that both share are not looked into, so a large record with one new field costs little.
 */
export function replaceValue(old: unknown, next: unknown): unknown {
    if (old === next) {
        return old;
    }
    if (!isRecord(old) || !isRecord(next) || isContainer(old) || isContainer(next)) {
        const cleaned = withoutEmptyFields(next);
        return isEqual(old, cleaned) ? old : cleaned;
    }
    let kept: Fields | undefined;
    let fieldCount = 0;
    let hasEmpty = false;
    let isSame = true;
    for (const field in next) {
        const given = next[field];
        if (given === null || given === undefined) {
            hasEmpty = true;
            continue;
        }
        fieldCount++;
        const value = replaceValue(old[field], given);
        isSame &&= value === old[field];
        if (value !== given) {
            kept ??= {...next};
            kept[field] = value;
        }
    }
    if (isSame && fieldCount === Object.keys(old).length) {
        return old;
    }
    const result = kept ?? next;
    return hasEmpty ? copyWithout(result, (field) => result[field] === null || result[field] === undefined) : result;
}
