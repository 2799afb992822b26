import {Directory, File as LocalFile, Paths} from 'expo-file-system';
import {CONST} from '@/CONST';
import type {FileRecord, KeptFile} from './types';

const KEPT = `${CONST.RECEIPTS_UPLOAD_PATH}/kept-`;

/** Where files wait for their upload. Pickers and the camera leave theirs in the cache, which the system empties when it needs room. */
export const getReceiptsUploadFolderPath = (): string => `${Paths.document.uri.replace(/\/$/, '')}${CONST.RECEIPTS_UPLOAD_PATH}`;

/** iOS moves the folders of an app when it is updated, so a kept file is found by its name. */
export function openFile(path: string): LocalFile {
    return path.includes(KEPT) ? new LocalFile(getReceiptsUploadFolderPath(), path.slice(path.lastIndexOf('/') + 1)) : new LocalFile(path);
}

/** Under another name until it is whole: the app may be ended at any time. */
async function copyWhole(original: LocalFile, address: string): Promise<void> {
    new Directory(getReceiptsUploadFolderPath()).create({intermediates: true, idempotent: true});
    const part = new LocalFile(`${address}.part`);
    await original.copy(part);
    part.moveSync(new LocalFile(address));
}

export function isKeptFile(value: unknown): value is KeptFile {
    return typeof value === 'object' && value !== null && 'source' in value && typeof value.source === 'string' && value.source.includes(KEPT);
}

/** Copies a file to where it is safe until it has been sent. Gives nothing for what is no file. */
export function keepFile(value: unknown, id: string): {record: KeptFile; saving: Promise<void>} | undefined {
    const {uri, source, name, type = ''}: FileRecord = typeof value === 'object' && value !== null ? value : {};
    const origin = [source, uri].find((path) => typeof path === 'string' && path.startsWith('file:'));
    if (!origin || isKeptFile(value) || !new LocalFile(origin).exists) {
        return undefined;
    }
    const original = new LocalFile(origin);
    const address = `${getReceiptsUploadFolderPath()}/kept-${id}`;
    return {record: {source: address, uri: address, name: name ?? original.name, type, origin}, saving: copyWhole(original, address)};
}

/** @param isStillWanted It didn't get through. Then it has to be found at its first address, by whoever sends it again. */
export async function dropKeptFile({source, origin}: KeptFile, isStillWanted = false): Promise<void> {
    const kept = openFile(source);
    if (!kept.exists) {
        return;
    }
    const original = isStillWanted && origin ? new LocalFile(origin) : undefined;
    if (original && !original.exists) {
        original.parentDirectory.create({intermediates: true, idempotent: true});
        kept.moveSync(original);
    } else {
        kept.delete();
    }
}
