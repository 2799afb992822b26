export type CacheFile = {path: string; remove: () => Promise<void>};

/** A browser looks after its own cache. */
export async function listCacheFiles(): Promise<CacheFile[]> {
    return [];
}

export async function removeCacheFile(_path: string): Promise<void> {}

/** Gives the address of the new file, which ends with the page. */
export async function saveToCache(_name: string, answer: Response): Promise<string> {
    return URL.createObjectURL(await answer.blob());
}

/** Gives the address of the new file, which ends with the page. */
export async function createCacheFile(_name: string, content: Uint8Array<ArrayBuffer>): Promise<string> {
    return URL.createObjectURL(new Blob([content]));
}
