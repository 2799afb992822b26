import {Paths} from 'expo-file-system';

export type CacheFile = {path: string; remove: () => Promise<void>};

/** What lies in the folder of the app that the system may empty at any time. */
export async function listCacheFiles(): Promise<CacheFile[]> {
    return Paths.cache.list().map((entry) => ({path: entry.uri, remove: async () => entry.delete()}));
}
