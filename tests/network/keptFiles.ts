/** Gives the devices of a test file the place where a browser keeps the files of waiting writes, so that these outlive a restart. */
export function keepFilesAsBrowsersDo(): void {
    const files = new Map<string, Blob>();
    const cache = {
        put: async (address: string, response: Response) => void files.set(address, await response.blob()),
        match: async (address: string) => (files.has(address) ? new Response(files.get(address)) : undefined),
        delete: async (address: string) => files.delete(address),
    };
    Object.assign(globalThis, {caches: {open: async () => cache, match: cache.match}, location: new URL('http://localhost')});
}
