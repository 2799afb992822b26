import {readRefusedFile} from '@/platform/localFiles';
import {fetchFile} from './fetchFile';
import type {Download, DownloadOutcome} from './types';

export {RefusedDownload} from './fetchFile';
export type {Download, DownloadOutcome};

/** Some browsers read the file only after they have asked the person. */
const KEPT_MS = 60_000;

export async function saveDownload(download: Download): Promise<DownloadOutcome> {
    // The address of a refused receipt may be of an earlier page.
    const localFile = download.isLocal ? await readRefusedFile(download.url) : undefined;
    const content = localFile ?? (await (await fetchFile(download)).blob());
    // Without its own type: a browser that shows the file instead of saving it would run its scripts as the app's.
    const address = URL.createObjectURL(new Blob([content], {type: 'application/octet-stream'}));
    const link = document.createElement('a');
    link.href = address;
    link.download = download.fileName;
    link.click();
    setTimeout(() => URL.revokeObjectURL(address), KEPT_MS);
    return 'handedOver';
}
