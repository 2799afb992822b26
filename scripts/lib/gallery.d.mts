/**
 * Gives TypeScript callers the types of the gallery's build and server.
 */
export function buildGallery(): Promise<{code: number; output: string}>;
export function serveGallery(port?: number): Promise<{address: string; close: () => void}>;
