import type {KorundKey} from '@/korund/types';
import type {ConnectionName} from '@/types';
import type {RecordStore} from '../RecordStore';

// An admin can let another of their workspaces use the books of this one.

/** No device has a record under these keys. */
const KEY_START = 'copiedBooks_';

/** Which workspace has connected itself to the books that this one uses along. */
export type CopiedBooks = {policyID: string; connectionName: ConnectionName; sourceID: string};

const keyOf = (policyID: string, connectionName: ConnectionName) => `${KEY_START}${policyID}_${connectionName}` as KorundKey<CopiedBooks>;

export const listCopiedBooks = (store: RecordStore): CopiedBooks[] =>
    store.listKeys(KEY_START).flatMap((key) => store.get(key as KorundKey<CopiedBooks>) ?? []);

export function noteCopiedBooks(store: RecordStore, {policyID, connectionName, sourceID}: CopiedBooks): void {
    const origin = store.get(keyOf(sourceID, connectionName))?.sourceID ?? sourceID;
    store.set(keyOf(policyID, connectionName), {policyID, connectionName, sourceID: origin});
}

/** The workspace has a connection of its own, or none. */
export const forgetCopiedBooks = (store: RecordStore, policyID: string, connectionName: ConnectionName): void =>
    store.set(keyOf(policyID, connectionName), undefined);
