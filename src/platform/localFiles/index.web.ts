/** What a form of the browser takes as a file. */
export type UploadFile = File;

type FileRecord = {uri?: string; source?: string; name?: string; type?: string};

function isBlob(value: unknown): value is Blob {
    return typeof Blob !== 'undefined' && value instanceof Blob;
}

/** A browser has no paths: files lie behind the addresses that it gives to them while the page is open. */
async function readBlob(address: string): Promise<Blob> {
    const answer = await fetch(address);
    if (!answer.ok) {
        throw new Error('There is no file at this address any more.');
    }
    return answer.blob();
}

/** True when a file can be read at the address. Fails when the browser refuses. */
export async function isExistingFile(address: string): Promise<boolean> {
    await readBlob(address);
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
