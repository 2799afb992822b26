import type {VectorAsset} from './icons/types';

type LoadedAsset = {default: VectorAsset};

/**
 * Fetches a chunk of drawings when the first of them is wanted and keeps it. Everybody who asks meanwhile waits for the
 * same load; a load that failed leaves nothing behind, so the next request tries again.
 */
export function createChunkLoader<Chunk>(
    chunkName: string,
    assetName: string,
    importChunk: () => Promise<Chunk>,
    getAsset: (chunk: Chunk, name: string) => VectorAsset | undefined,
) {
    let loadedChunk: Chunk | null = null;
    let pendingLoad: Promise<Chunk> | null = null;

    function loadChunk(): Promise<Chunk> {
        if (loadedChunk !== null) {
            return Promise.resolve(loadedChunk);
        }
        pendingLoad ??= importChunk().then(
            (chunk) => {
                loadedChunk = chunk;
                return chunk;
            },
            (error: unknown) => {
                pendingLoad = null;
                throw new Error(`Failed to load ${chunkName} chunk: ${error instanceof Error ? error.message : String(error)}`);
            },
        );
        return pendingLoad;
    }

    function findAsset(chunk: Chunk, name: string): LoadedAsset {
        const asset = getAsset(chunk, name);
        if (!asset) {
            throw new Error(`${assetName} "${name}" not found`);
        }
        return {default: asset};
    }

    async function loadMissingAsset(name: string): Promise<LoadedAsset> {
        try {
            return findAsset(await loadChunk(), name);
        } catch (error) {
            console.error(`Failed to load ${assetName}: ${name}`, error);
            throw error;
        }
    }

    /** At once when the chunk is there, else as a promise. */
    function loadAsset(name: string): LoadedAsset | Promise<LoadedAsset> {
        if (loadedChunk === null) {
            return loadMissingAsset(name);
        }
        try {
            return findAsset(loadedChunk, name);
        } catch (error) {
            return Promise.reject(error);
        }
    }

    return {loadChunk, getChunk: () => loadedChunk, loadAsset};
}

export type {LoadedAsset};
