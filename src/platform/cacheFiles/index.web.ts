export type CacheFile = {path: string; remove: () => Promise<void>};

/** A browser looks after its own cache. */
export async function listCacheFiles(): Promise<CacheFile[]> {
    return [];
}
