import {File, Paths} from 'expo-file-system';

export type CacheFile = {path: string; remove: () => Promise<void>};

/** What lies in the folder of the app that the system may empty at any time. */
export async function listCacheFiles(): Promise<CacheFile[]> {
    return Paths.cache.list().map((entry) => ({path: entry.uri, remove: async () => entry.delete()}));
}

/** A file that has gone already is no failure. */
export async function removeCacheFile(path: string): Promise<void> {
    const file = new File(path.startsWith('/') ? `file://${path}` : path);
    if (file.exists) {
        file.delete();
    }
}

/** Gives the address of the new file. */
export async function saveToCache(name: string, answer: Response): Promise<string> {
    const file = new File(Paths.cache, name);
    file.create({overwrite: true});
    await file.write(new Uint8Array(await answer.arrayBuffer()));
    return file.uri;
}

/** Gives the address of the new file. */
export async function createCacheFile(name: string, content: Uint8Array<ArrayBuffer>): Promise<string> {
    const file = new File(Paths.cache, name);
    file.create({overwrite: true});
    await file.write(content);
    return file.uri;
}
