import {Log} from '@/libs/base/Log';
import {isExistingFile, isKeptFile, readFileAsync, toUploadFile} from '@/platform/localFiles';

type FileRecord = {source?: string; uri?: string; name?: string; type?: string};

function isRecord(value: unknown): value is Record<string, unknown> {
    return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function isFileRecord(value: unknown): value is FileRecord & {source: string} {
    return isRecord(value) && typeof value.source === 'string' && value.source !== '';
}

/** On a phone a file is a record with its address, which the form takes where a browser's takes a `Blob`. */
function isFile(value: unknown): value is Blob {
    return value instanceof Blob || (isRecord(value) && typeof value.uri === 'string');
}

function isAddressOnly(value: unknown): value is FileRecord {
    return isRecord(value) && !(value instanceof Blob) && typeof value.uri === 'string' && !isFileRecord(value);
}

function decodePath(path: string): string {
    try {
        return decodeURIComponent(path);
    } catch {
        return path;
    }
}

/** Whether a regular file lies under a local path. Never fails. */
export async function checkFileExists(path: string | undefined): Promise<boolean> {
    if (!path) {
        return false;
    }
    try {
        return await isExistingFile(decodePath(path));
    } catch {
        return false;
    }
}

/** A plain object reaches the server as "[object Object]": the caller has forgotten to write it as JSON. */
function validateFormDataParameter(command: string, key: string, value: unknown): void {
    const isPlainObject = isRecord(value) && Object.getPrototypeOf(value) === Object.prototype && !('uri' in value);
    if (isPlainObject) {
        Log.warn(`[API] The parameter "${key}" of ${command} is an object. Send it as JSON text instead.`);
    }
}

/** The file as a form takes it, or nothing when it is gone: the command is worth sending without it. */
async function toFormValue(key: string, value: unknown, initiatedOffline: boolean): Promise<unknown> {
    if (isKeptFile(value)) {
        // A full disk has taken no copy.
        const source = (await checkFileExists(value.source)) ? value.source : value.origin;
        return (await checkFileExists(source)) ? toUploadFile({...value, source, uri: source}) : undefined;
    }
    if (key === 'receipt' && isFileRecord(value)) {
        return (await checkFileExists(value.source)) ? toUploadFile(value) : undefined;
    }
    // Between choosing the file and this moment the app may have been closed, so the file is read from disk again.
    if (key === 'file' && initiatedOffline && isFileRecord(value)) {
        return readFileAsync(value.source, value.uri ?? '');
    }
    // Pictures that the app has cut itself, and papers, are known only by their addresses. Without its papers a command isn't worth sending.
    if (isAddressOnly(value)) {
        const file = toUploadFile(value);
        return key === 'file' ? file.catch(() => undefined) : file;
    }
    return value;
}

/** A list of plain values is parted by commas. One of records would say nothing that way. */
function toText(value: unknown): string {
    return Array.isArray(value) && value.some(isRecord) ? JSON.stringify(value) : String(value);
}

/** The multipart form of a command. Fields stand in the order of the parameters. */
export async function prepareRequestPayload(command: string, data: Readonly<Record<string, unknown>>, initiatedOffline: boolean): Promise<FormData> {
    const form = new FormData();
    for (const [key, given] of Object.entries(data)) {
        const value = given === undefined ? undefined : await toFormValue(key, given, initiatedOffline);
        if (value === undefined) {
            continue;
        }
        validateFormDataParameter(command, key, value);
        // A browser's form writes everything but a file as text. That of the phones keeps what it is given, and sending it fails.
        form.append(key, isFile(value) ? value : toText(value));
    }
    return form;
}
