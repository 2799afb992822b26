/** A browser's own tools profile a page. No page can do that to itself without being slower for everybody. */
export const startProfiling = (): Promise<boolean> => Promise.resolve(false);

export const stopProfiling = (_fileName: string): Promise<string | undefined> => Promise.resolve(undefined);
