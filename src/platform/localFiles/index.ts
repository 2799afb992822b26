import {File as LocalFile} from 'expo-file-system';
import {openFile} from './keptFiles';
import type {FileRecord} from './types';

export {dropKeptFile, isKeptFile, keepFile} from './keptFiles';
export type {KeptFile} from './types';

/** What the network layer of the phone takes as a file. It asks for the content while sending. */
export type UploadFile = {uri: string; name: string; type: string; bytes: () => Promise<Uint8Array>};

const UNKNOWN_TYPE = 'application/octet-stream';

function nameOf(path: string): string {
    return path.split('/').pop() ?? '';
}

function describeFile(uri: string, name: string, type: string | undefined): UploadFile {
    return {uri, name, type: type || UNKNOWN_TYPE, bytes: () => openFile(uri).bytes()};
}

/** True when a regular file lies under the path. Fails when the file system does. */
export async function isExistingFile(path: string): Promise<boolean> {
    return openFile(path).exists;
}

/** The file of a stored record as it can be put into a form. */
export async function toUploadFile({uri, source, name, type}: FileRecord): Promise<UploadFile | undefined> {
    const path = uri ?? source;
    return path ? describeFile(path, name ?? nameOf(path), type) : undefined;
}

/** Reads a file that was chosen earlier, perhaps before the app was closed. Gives nothing when it is gone. */
export async function readFileAsync(
    path: string,
    fileName: string,
    onSuccess: (file: UploadFile) => void = () => {},
    onFailure: (error: unknown) => void = () => {},
): Promise<UploadFile | undefined> {
    try {
        const local = new LocalFile(path);
        if (!local.exists) {
            throw new Error(`There is no file at the path of "${fileName}" any more.`);
        }
        const file = describeFile(local.uri, fileName || nameOf(path), local.type);
        onSuccess(file);
        return file;
    } catch (error) {
        onFailure(error);
        return undefined;
    }
}

/** A refused file needs no place of its own: it is back at its first address, in the cache, which signing out empties. */
export const readRefusedFile = async (_address: string): Promise<Blob | undefined> => undefined;

export async function forgetRefusedFile(_address: string): Promise<void> {}

export async function forgetRefusedFiles(): Promise<void> {}

export function adoptFileAddress(_address: string): Promise<void> {
    return Promise.resolve();
}

/** Files come as paths here: nothing is dropped or pasted. */
export function createFileAddress(_file: Blob): string {
    throw new Error('A file of the phone has its path for an address.');
}

export async function readFirstBytes(path: string, count: number): Promise<Uint8Array> {
    const handle = new LocalFile(path).open();
    try {
        return await handle.readBytes(count);
    } finally {
        handle.close();
    }
}

export async function readBytes(path: string): Promise<Uint8Array> {
    return openFile(path).bytes();
}
