import type {Maybe} from '@/types';

/** Categories, tags and tax rates are kept by what they are called. A page that is open over one finds it under its next name too. */
export function findKey<Entry>(
    entries: Maybe<Readonly<Record<string, Entry>>>,
    key: string,
    getPreviousKey: (entry: Entry) => string | undefined,
): string | undefined {
    return Object.hasOwn(entries ?? {}, key) ? key : Object.entries(entries ?? {}).find(([, entry]) => getPreviousKey(entry) === key)?.[0];
}
