import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD} from '@/korund';
import {Log} from '@/libs/Log';

const METHODS: ReadonlySet<unknown> = new Set(Object.values(METHOD));

const {COLLECTION, DERIVED, FORMS, ...plainKeys} = KORUNDKEYS;
const KEYS: ReadonlySet<string> = new Set<string>([...Object.values(plainKeys), ...Object.values(FORMS), ...Object.values(DERIVED)]);
const COLLECTIONS: ReadonlySet<string> = new Set<string>(Object.values(COLLECTION));

function isKnownKey(key: string): boolean {
    if (KEYS.has(key)) {
        return true;
    }
    // Prefixes end with "_", and some have more than one.
    for (let end = key.indexOf('_') + 1; end > 0; end = key.indexOf('_', end) + 1) {
        if (COLLECTIONS.has(key.slice(0, end))) {
            return true;
        }
    }
    return false;
}

function isKorundUpdate(value: unknown): value is KorundUpdate {
    return (
        typeof value === 'object' &&
        value !== null &&
        'key' in value &&
        typeof value.key === 'string' &&
        isKnownKey(value.key) &&
        'korundMethod' in value &&
        METHODS.has(value.korundMethod) &&
        'value' in value
    );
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
