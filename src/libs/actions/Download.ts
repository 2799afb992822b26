import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';

/** Forgets which files are being downloaded. A download that the app's end cut off would otherwise seem to go on for ever. */
export function clearDownloads(): void {
    Korund.setCollection(KORUNDKEYS.COLLECTION.DOWNLOAD, {});
}

export function setDownload(sourceID: string, isDownloading: boolean): Promise<void> {
    return Korund.merge(memberKey(KORUNDKEYS.COLLECTION.DOWNLOAD, sourceID), {isDownloading});
}
