import {once} from 'node:events';
import {join} from 'node:path';
import {Worker} from 'node:worker_threads';
import type {StoredFile} from './FileStore';

export const LONGEST_SIDE = 1024;
/** A small file can claim a size that fills all memory. */
export const MOST_PIXELS = 100_000_000;
const QUALITY = 82;
/** A small file can also hold a million steps of drawing. */
const PATIENCE_MS = 10_000;
const MOST_MEMORY_MB = 512;

let thread: Worker | undefined;

async function startThread(): Promise<Worker> {
    const worker = new Worker(join(__dirname, 'previewWorker.mjs'), {
        workerData: {longestSide: LONGEST_SIDE, mostPixels: MOST_PIXELS, quality: QUALITY},
        resourceLimits: {maxOldGenerationSizeMb: MOST_MEMORY_MB},
        execArgv: [],
    });
    // Also when nothing is being drawn, an error that nobody hears would end the server.
    worker.on('error', () => {
        thread = undefined;
    });
    // Once it can draw. Loading its tools is not the file's fault.
    await once(worker, 'message');
    // It doesn't keep the server from ending.
    worker.unref();
    return worker;
}

async function draw({type, content}: Pick<StoredFile, 'content' | 'type'>, patience: number): Promise<Uint8Array | undefined> {
    thread ??= await startThread();
    const worker = thread;
    const isTooLong = AbortSignal.timeout(patience);
    worker.postMessage({type, content});
    try {
        const [preview] = await once(worker, 'message', {signal: isTooLong});
        return preview;
    } catch {
        // Nothing else ends a drawing that is under way.
        thread = undefined;
        await worker.terminate();
        return undefined;
    }
}

/** One is drawn at a time. */
let last: Promise<unknown> = Promise.resolve();

/** A JPEG of a picture or of a PDF's first page. Nothing for a file that can't be drawn, or not soon. */
export function drawPreview(file: Pick<StoredFile, 'content' | 'type'>, patience = PATIENCE_MS): Promise<Uint8Array | undefined> {
    const drawing = last.then(() => draw(file, patience)).catch(() => undefined);
    last = drawing;
    return drawing;
}
