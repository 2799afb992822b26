const EMPTY_OBJECT = Object.freeze({});

/** True for what is absent, and for an object without fields of its own. */
export function isEmptyObject(value: unknown): boolean {
    return value === null || value === undefined || (typeof value === 'object' && Object.keys(value).length === 0);
}

/**
 * True for a map that is absent or has no entries, such as the errors of a record.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function isEmptyValueObject(value: Readonly<Record<string, unknown>> | null | undefined): boolean {
    return isEmptyObject(value);
}

/**
 * One shared empty object, so that a missing record never counts as a change.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function getEmptyObject<Record extends object>(): Partial<Record> {
    return EMPTY_OBJECT;
}
