import {Directory, File, Paths} from 'expo-file-system';
import {shareAsync} from 'expo-sharing';
import {fetchFile} from './fetchFile';
import type {Download, DownloadOutcome} from './types';

export {RefusedDownload} from './fetchFile';
export type {Download, DownloadOutcome};

let downloadCount = 0;

async function saveToPhotos(file: File): Promise<DownloadOutcome> {
    const {Asset, requestPermissionsAsync} = await import('expo-media-library');
    if (!(await requestPermissionsAsync(true)).granted) {
        return 'notAllowed';
    }
    await Asset.create(file.uri);
    return 'saved';
}

/** For anything but pictures and videos the person chooses the place. Such a file stays in the cache, as the chosen app may read it much later. */
export async function saveDownload(download: Download): Promise<DownloadOutcome> {
    const content = download.isLocal ? await new File(download.url).bytes() : new Uint8Array(await (await fetchFile(download)).arrayBuffer());
    // A folder for each, as two files may have one name.
    downloadCount += 1;
    const folder = new Directory(Paths.cache, `download-${Date.now()}-${downloadCount}`);
    folder.create({idempotent: true});
    let isHandedOver = false;
    try {
        const file = new File(folder, download.fileName);
        file.create({overwrite: true});
        await file.write(content);
        if (download.isMedia) {
            return await saveToPhotos(file);
        }
        await shareAsync(file.uri);
        isHandedOver = true;
        return 'handedOver';
    } finally {
        if (!isHandedOver) {
            folder.delete();
        }
    }
}
