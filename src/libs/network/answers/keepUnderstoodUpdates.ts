import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD} from '@/korund';
import {Log} from '@/libs/base/Log';
import {findCollectionOf} from '@/libs/base/toMemberID';

const METHODS: ReadonlySet<unknown> = new Set(Object.values(METHOD));

const {COLLECTION: _collections, DERIVED, FORMS, ...plainKeys} = KORUNDKEYS;
const KEYS: ReadonlySet<string> = new Set<string>([...Object.values(plainKeys), ...Object.values(FORMS), ...Object.values(DERIVED)]);

function isKorundUpdate(update: unknown): update is KorundUpdate {
    if (!isRecord(update) || typeof update.key !== 'string' || !METHODS.has(update.korundMethod) || !('value' in update)) {
        return false;
    }
    const collection = findCollectionOf(update.key);
    if (update.korundMethod === METHOD.MERGE_COLLECTION) {
        return collection === update.key && isRecord(update.value);
    }
    return KEYS.has(update.key) || (!!collection && collection !== update.key);
}

/** In a change of messages the record and the message itself have to be there. */
const DEPTH_OF_MESSAGES = 2;

/**
 * The server also tells of changes to messages that this device has never loaded. Only a whole message makes an entry: a piece of one has
 * neither a date nor an author.
 */
function withoutPieces(update: KorundUpdate): KorundUpdate[] {
    const {key, korundMethod, value} = update;
    if (korundMethod !== METHOD.MERGE || !key.startsWith(KORUNDKEYS.COLLECTION.REPORT_ACTIONS) || !isRecord(value)) {
        return [update];
    }
    const isPiece = ([, action]: [string, unknown]) => isRecord(action) && !action.created;
    const entries = Object.entries(value);
    const pieces = entries.filter(isPiece);
    if (pieces.length === 0) {
        return [update];
    }
    const rest = entries.filter((entry) => !isPiece(entry));
    return [
        ...(rest.length > 0 ? [{...update, value: Object.fromEntries(rest)}] : []),
        {...update, value: Object.fromEntries(pieces), knownDepth: DEPTH_OF_MESSAGES},
    ];
}

/** The changes of a list from the server that this version of the app understands. The rest is counted in the log, not shown there. */
export function keepUnderstoodUpdates(updates: unknown, source: string): KorundUpdate[] {
    if (!Array.isArray(updates)) {
        Log.hmmm('[KorundUpdateManager] Ignoring updates that are no list', {source});
        return [];
    }
    const known = updates.filter(isKorundUpdate);
    if (known.length < updates.length) {
        Log.hmmm('[KorundUpdateManager] Ignoring updates that this version does not know', {source, ignored: updates.length - known.length});
    }
    return known.flatMap(withoutPieces);
}
