import type {FileRecord, KeptFile} from './types';

export type {KeptFile} from './types';

/** What a form of the browser takes as a file. */
export type UploadFile = File;

function isBlob(value: unknown): value is Blob {
    return typeof Blob !== 'undefined' && value instanceof Blob;
}

const KEPT_FILES = 'kept-files';
const REFUSED_FILES = 'refused-files';

/** The cache takes no address of a file in memory as a key. */
const getRefusedKey = (address: string) => `${globalThis.location.origin}/${REFUSED_FILES}/${encodeURIComponent(address)}`;

/** The files that this page has put there. It has them also when the browser has no room for them. */
const filesOfThisPage = new Map<string, Blob>();

function isKeptAddress(address: string): boolean {
    return address.startsWith(`${globalThis.location?.origin}/${KEPT_FILES}/`);
}

/** The address under which a file travels as a plain record. The queue can keep what lies behind it without waiting. */
export function createFileAddress(file: Blob): string {
    const address = URL.createObjectURL(file);
    filesOfThisPage.set(address, file);
    return address;
}

/** Takes over a file that has its address from somewhere else, so that the queue can keep it too. */
export async function adoptFileAddress(address: string): Promise<void> {
    filesOfThisPage.set(address, await readBlob(address));
}

function findFile(value: unknown): Blob | undefined {
    if (isBlob(value)) {
        return value;
    }
    const {uri, source, name = '', type}: FileRecord = typeof value === 'object' && value !== null ? value : {};
    const file = isKeptFile(value) ? undefined : filesOfThisPage.get(uri ?? source ?? '');
    return file && new File([file], name, {type: type || file.type});
}

/** Keeps a file for longer than the page is open, and for the other windows. Gives nothing for what is no file. */
export function keepFile(value: unknown, id: string): {record: KeptFile; saving: Promise<void>} | undefined {
    const file = findFile(value);
    if (!file || typeof caches === 'undefined') {
        return undefined;
    }
    // Stands for no page: only the browser's own cache knows it.
    const address = `${globalThis.location.origin}/${KEPT_FILES}/${id}`;
    filesOfThisPage.set(address, file);
    const saving = caches.open(KEPT_FILES).then((cache) => cache.put(address, new Response(file)));
    const {uri, source}: FileRecord = typeof value === 'object' && value !== null ? value : {};
    return {record: {source: address, uri: address, name: file instanceof File ? file.name : '', type: file.type, origin: source ?? uri}, saving};
}

export function isKeptFile(value: unknown): value is KeptFile {
    return typeof value === 'object' && value !== null && 'source' in value && typeof value.source === 'string' && isKeptAddress(value.source);
}

/** @param isStillWanted It didn't get through. Then it has to be found at its first address, which may be of an earlier page, by whoever sends it again. */
export async function dropKeptFile({source, origin}: KeptFile, isStillWanted = false): Promise<void> {
    if (isStillWanted && origin) {
        const file = await readBlob(source);
        filesOfThisPage.set(origin, file);
        await (await caches.open(REFUSED_FILES)).put(getRefusedKey(origin), new Response(file));
    } else if (origin) {
        await forgetRefusedFile(origin);
    }
    filesOfThisPage.delete(source);
    await (await caches.open(KEPT_FILES)).delete(source);
}

/** By its first address. Never fails: a browser may deny its cache to a page. */
export async function readRefusedFile(address: string): Promise<Blob | undefined> {
    const reading = globalThis.caches?.match(getRefusedKey(address), {cacheName: REFUSED_FILES});
    return reading?.then((answer) => answer?.blob()).catch(() => undefined);
}

/** Nobody will send it again. */
export async function forgetRefusedFile(address: string): Promise<void> {
    await (await globalThis.caches?.open(REFUSED_FILES))?.delete(getRefusedKey(address));
}

export async function forgetRefusedFiles(): Promise<void> {
    await globalThis.caches?.delete(REFUSED_FILES);
}

/** A browser has no paths: files lie behind the addresses that it gives to them while the page is open, or behind those of kept ones. */
async function readBlob(address: string): Promise<Blob> {
    const ownFile = filesOfThisPage.get(address) ?? (await readRefusedFile(address));
    if (ownFile) {
        return ownFile;
    }
    const answer = isKeptAddress(address) ? await (await caches.open(KEPT_FILES)).match(address) : await fetch(address);
    if (!answer?.ok) {
        throw new Error('There is no file at this address any more.');
    }
    return answer.blob();
}

/** True when a file can be read at the address. Fails when the browser refuses. */
export async function isExistingFile(address: string): Promise<boolean> {
    const file = await readBlob(address);
    // A copied window has files of the one that it was copied from, which may be closed before they are sent.
    if (address.startsWith('blob:')) {
        filesOfThisPage.set(address, file);
    }
    return true;
}

/** The file of a stored record as it can be put into a form. */
export async function toUploadFile(record: FileRecord): Promise<UploadFile | undefined> {
    const address = record.uri ?? record.source;
    const name = record.name ?? '';
    if (isBlob(record)) {
        return new File([record], name, {type: record.type});
    }
    if (!address) {
        return undefined;
    }
    const blob = await readBlob(address);
    return new File([blob], name, {type: record.type ?? blob.type});
}

/** Reads a file that was chosen earlier. Gives nothing when it is gone. */
export async function readFileAsync(
    address: string,
    fileName: string,
    onSuccess: (file: UploadFile) => void = () => {},
    onFailure: (error: unknown) => void = () => {},
): Promise<UploadFile | undefined> {
    try {
        const blob = await readBlob(address);
        const file = new File([blob], fileName, {type: blob.type});
        onSuccess(file);
        return file;
    } catch (error) {
        onFailure(error);
        return undefined;
    }
}

export async function readFirstBytes(address: string, count: number): Promise<Uint8Array> {
    return new Uint8Array(await (await readBlob(address)).slice(0, count).arrayBuffer());
}

export async function readBytes(address: string): Promise<Uint8Array> {
    return new Uint8Array(await (await readBlob(address)).arrayBuffer());
}
