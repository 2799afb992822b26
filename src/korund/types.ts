/** The types that everybody who reads or writes the store shares. A key knows the type of its value. */

declare const keyValue: unique symbol;
declare const memberValue: unique symbol;

/** The key of one record. Made by the key table or by `memberKey`, never by joining strings. */
export type KorundKey<Value> = string & {readonly [keyValue]: Value};

/** The common beginning of the keys of many records of one kind. Ends with "_". */
export type CollectionKey<Value> = string & {readonly [memberValue]: Value};

/** A whole collection as subscribers get it: member key to record. */
export type Collection<Value> = Readonly<Record<string, Value>>;

/** What a merge takes: any part of the record, at every depth. `null` removes the field. Lists are replaced whole. */
export type MergeInput<Value> = Value extends readonly unknown[]
    ? Value
    : Value extends object
      ? {[Field in keyof Value]?: MergeInput<Value[Field]> | null}
      : Value;

/** The words of the web API's own update lists. Requests that wait on disk hold them, so they never change. */
export const METHOD = {
    SET: 'set',
    MERGE: 'merge',
    MERGE_COLLECTION: 'mergecollection',
} as const;

export type KorundMethod = (typeof METHOD)[keyof typeof METHOD];

/** One change to the store, as optimistic data, success data, failure data and the server's answers hold it. */
export type KorundUpdate = {
    korundMethod: KorundMethod;
    key: string;
    value: unknown;
    /**
     * For a merge that waits: this many levels of it lie in records that were there when it was made. Where one has gone since, the merge says
     * nothing of it.
     */
    knownDepth?: number;
    /** For a record that each window has for itself: a name by which one of them knows that the change is meant for it. Whoever applies it looks at this first; the store doesn't. */
    awaitedBy?: string;
};

/** The key of one member: `memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID)`. */
export function memberKey<Value>(collection: CollectionKey<Value>, memberID: string | number): KorundKey<Value> {
    return `${collection}${memberID}` as KorundKey<Value>;
}

/** Replaces a record; `null` removes it. */
export function setUpdate<Value>(key: KorundKey<Value>, value: Value | null): KorundUpdate {
    return {korundMethod: METHOD.SET, key, value};
}

/** Merges into a record at every depth; a `null` field is removed. */
export function mergeUpdate<Value>(key: KorundKey<Value>, value: MergeInput<Value> | null): KorundUpdate {
    return {korundMethod: METHOD.MERGE, key, value};
}

/** Merges into many members of one collection. The keys of `value` are member keys. */
export function mergeCollectionUpdate<Value>(collection: CollectionKey<Value>, value: Record<string, MergeInput<Value> | null>): KorundUpdate {
    return {korundMethod: METHOD.MERGE_COLLECTION, key: collection, value};
}
