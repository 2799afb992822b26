import type {KorundKey} from '@/korund/types';
import type {RecordStore} from '../records/RecordStore';

/** By each old name the one that came after it. */
type Renamings = Readonly<Record<string, string>>;

type Renamed = {previousCategoryName?: string; previousTagName?: string};

/** The categories of a workspace, or the tags of one level. */
type List = 'categories' | number;

/** No device has a record under this key. */
const getKey = (policyID: string, list: List) => `renamed_${policyID}_${list}` as KorundKey<Renamings>;

/** Saved searches and links go on naming a category or a tag as it was called when they were made. */
export function noteRenaming(store: RecordStore, policyID: string, list: List, oldName: string, newName: string): void {
    const key = getKey(policyID, list);
    // A name that is in use again leads nowhere.
    const {[newName]: _inUse, ...earlier} = store.get(key) ?? {};
    store.set(key, {...earlier, [oldName]: newName});
}

/** All that each entry was ever called, unless something else is called that by now. The entries themselves know one earlier name. */
export function listFormerNames(store: RecordStore, policyID: string, list: List, entries: Readonly<Record<string, Renamed>> = {}): Map<string, string[]> {
    const known = Object.entries(entries).map(
        ([name, {previousCategoryName, previousTagName}]) => [previousCategoryName ?? previousTagName ?? '', name] as const,
    );
    const renamings = new Map([...known, ...Object.entries(store.get(getKey(policyID, list)) ?? {})]);
    const follow = (name: string): string => {
        const next = Object.hasOwn(entries, name) ? undefined : renamings.get(name);
        return next === undefined ? name : follow(next);
    };
    const formerNames = [...renamings.keys()].filter((name) => name && !Object.hasOwn(entries, name));
    return Map.groupBy(formerNames, follow);
}
