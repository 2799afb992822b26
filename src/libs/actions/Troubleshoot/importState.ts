import {isRecord} from '@/common/isRecord';
import {getKeysWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {type CollectionKey, isSaved, Korund, mergeUpdate, setUpdate} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {resetSyncForNextAccount} from '@/libs/network';
import {isDropped} from '@/libs/services/ExportKorundState/keyRules';
import {readTextFile} from '@/platform/textFiles';
import {appState} from '../App/appState';
import {KEYS_TO_PRESERVE} from '../App/reset';

type State = Readonly<Record<string, unknown>>;

const {ACCOUNT, ACTIVE_CLIENTS, CREDENTIALS, FREQUENTLY_USED_EMOJIS, IS_USING_IMPORTED_STATE, NETWORK, PREFERRED_THEME, PRESERVED_USER_SESSION, SESSION} =
    KORUNDKEYS;

/** Records that say whose state it is. Whatever else outlives a reset belongs to this device, and would still be somebody else's after the way back. */
const IMPORTED_THOUGH_KEPT: readonly string[] = [SESSION, ACCOUNT];

function isImported(key: string): boolean {
    const own = [ACTIVE_CLIENTS, FREQUENTLY_USED_EMOJIS, NETWORK, CREDENTIALS, PREFERRED_THEME, IS_USING_IMPORTED_STATE, ...getKeysWithRule('keptAtReset')];
    // What never leaves a device never comes into one: a stranger's commands would be sent in the name of this user.
    return !isDropped(key) && (IMPORTED_THOUGH_KEPT.includes(key) || !own.some((start) => key.startsWith(start)));
}

/** A list that has become a record on its way, with the keys "0", "1", "2", is a list again. */
export function transformNumericKeysToArray(value: unknown): unknown {
    if (Array.isArray(value)) {
        return value.map(transformNumericKeysToArray);
    }
    if (!isRecord(value)) {
        return value;
    }
    const entries = Object.entries(value).map(([key, content]) => [key, transformNumericKeysToArray(content)] as const);
    const isList = entries.length > 0 && entries.every(([key], index) => key === String(index));
    return isList ? entries.map(([, content]) => content) : Object.fromEntries(entries);
}

/** Fails when the text is no exported state. */
export function cleanAndTransformState(text: string): State {
    const state: unknown = JSON.parse(text);
    if (!isRecord(state)) {
        throw new Error('The file holds no state.');
    }
    return Object.fromEntries(
        Object.entries(state)
            .filter(([key]) => isImported(key))
            .map(([key, value]) => [key, transformNumericKeysToArray(value)]),
    );
}

/** Puts a state in the place of the present one, in a single turn: it reaches the disk whole or not at all. */
async function importState(state: State): Promise<void> {
    const prefixes: readonly CollectionKey<unknown>[] = Object.values(KORUNDKEYS.COLLECTION);
    const groups = new Map<CollectionKey<unknown> | undefined, Record<string, unknown>>();
    for (const [key, value] of Object.entries(state)) {
        const prefix = prefixes.find((one) => key.startsWith(one));
        const group = groups.get(prefix) ?? {};
        group[key] = value;
        groups.set(prefix, group);
    }
    const writes = [Korund.clear([...KEYS_TO_PRESERVE, IS_USING_IMPORTED_STATE])];
    for (const [prefix, records] of groups) {
        writes.push(prefix ? Korund.setCollection(prefix, records) : Korund.multiSet(records));
    }
    await Promise.all(writes);
}

/**
 * Shows the app as it was on another device, without a connection. Rejects when that fails: before anything has changed when the file is at fault,
 * and later with the banner that leads back. The user's unsent changes are lost.
 */
export async function importKorundFile(uri: string): Promise<void> {
    const state = cleanAndTransformState(await readTextFile(uri));
    const session = Korund.get(SESSION);
    // The second import must not take the first one's session for the user's own.
    const preserving = appState.isUsingImportedState() || !session ? [] : [setUpdate(PRESERVED_USER_SESSION, session)];
    // On disk before anything else: wherever this ends, the banner is there at the next start.
    await isSaved(Korund.update([...preserving, setUpdate(IS_USING_IMPORTED_STATE, true), mergeUpdate(NETWORK, {shouldForceOffline: true})]));
    if (!appState.isUsingImportedState()) {
        // Somebody has pressed the banner already, and is back.
        return;
    }
    resetSyncForNextAccount();
    await importState(state);
    Navigation.resetToHome();
}
