import {isExistingFile} from '@/platform/localFiles';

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
