/*
 * Sifts a list of updates from the server before it reaches the store. Each entry must have a
 * known method, a value and a key that fits the method; others are dropped without spoiling the
 * rest.
 */
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD} from '@/korund';
import {Log} from '@/libs/base/Log';
import {findCollectionOf} from '@/libs/base/toMemberID';

const METHODS: ReadonlySet<unknown> = new Set(Object.values(METHOD));

/**
 * These groups are objects, not keys, so they are taken out and spread separately. Collections are
 * left to `findCollectionOf`.
 */
const {COLLECTION: _collections, DERIVED, FORMS, ...plainKeys} = KORUNDKEYS;
const KEYS: ReadonlySet<string> = new Set<string>([...Object.values(plainKeys), ...Object.values(FORMS), ...Object.values(DERIVED)]);

function isKorundUpdate(update: unknown): update is KorundUpdate {
    if (!isRecord(update) || typeof update.key !== 'string' || !METHODS.has(update.korundMethod) || !('value' in update)) {
        return false;
    }
    const collection = findCollectionOf(update.key);
    if (update.korundMethod === METHOD.MERGE_COLLECTION) {
        // Merging a collection needs the bare collection key, while the other methods need a plain
        // key or a member's key, with an ID behind the collection.
        return collection === update.key && isRecord(update.value);
    }
    return KEYS.has(update.key) || (!!collection && collection !== update.key);
}

/** The changes of a list from the server that this version of the app understands. The rest is counted in the log, not shown there. */
export function keepKnownUpdates(updates: unknown, source: string): KorundUpdate[] {
    if (!Array.isArray(updates)) {
        Log.hmmm('[KorundUpdateManager] Ignoring updates that are no list', {source});
        return [];
    }
    const known = updates.filter(isKorundUpdate);
    if (known.length < updates.length) {
        Log.hmmm('[KorundUpdateManager] Ignoring updates that this version does not know', {source, ignored: updates.length - known.length});
    }
    return known;
}
