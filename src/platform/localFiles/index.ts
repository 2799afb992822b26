import {File as LocalFile} from 'expo-file-system';

/** What the network layer of the phone takes as a file: it reads the content itself while sending. */
export type UploadFile = {uri: string; name: string; type: string};

/** A file as a record that can be stored. */
export type KeptFile = {source: string; uri: string; name: string; type: string};

type FileRecord = {uri?: string; source?: string; name?: string; type?: string};

const UNKNOWN_TYPE = 'application/octet-stream';

function nameOf(path: string): string {
    return path.split('/').pop() ?? '';
}

/** True when a regular file lies under the path. Fails when the file system does. */
export async function isExistingFile(path: string): Promise<boolean> {
    return new LocalFile(path).exists;
}

/** The file of a stored record as it can be put into a form. */
export async function toUploadFile({uri, source, name, type}: FileRecord): Promise<UploadFile | undefined> {
    const path = uri ?? source;
    return path ? {uri: path, name: name ?? nameOf(path), type: type ?? UNKNOWN_TYPE} : undefined;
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
        const file = {uri: local.uri, name: fileName || nameOf(path), type: local.type || UNKNOWN_TYPE};
        onSuccess(file);
        return file;
    } catch (error) {
        onFailure(error);
        return undefined;
    }
}

/** Files of a phone lie on its disk already. */
export function keepFile(_file: unknown, _id: string): {record: KeptFile; saving: Promise<void>} | undefined {
    return undefined;
}

export function isKeptFile(_value: unknown): _value is KeptFile {
    return false;
}

export function dropKeptFile(_file: KeptFile): Promise<void> {
    return Promise.resolve();
}
