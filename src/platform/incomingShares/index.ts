import {Directory, File, Paths} from 'expo-file-system';
import {clearSharedPayloads, getResolvedSharedPayloadsAsync, getSharedPayloads, type SharePayload} from 'expo-sharing';
import {Linking} from 'react-native';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import type {ShareTempFile} from '@/types';
import {isShareLink} from './shareLink';

const {HEIC, TXT} = CONST.SHARE_FILE_MIMETYPE;

/** Android: served by another app. Before the name may stand the number of a user. */
const OF_ANOTHER_APP = /^content:\/\/(?:\d+@)?(?!com\.ledgerra\.app\b)[\w.-]+\//i;
/** iOS: the copy that the app's own extension has made. */
const OF_THE_EXTENSION = /^file:\/\/.*\/Library\/Caches\/expo-sharing\/[\w-]+\/[^/]+$/;

/** The other app names the address, and could name a private file of this one. */
const isSafeToRead = (address: string): boolean => OF_ANOTHER_APP.test(address) || OF_THE_EXTENSION.test(address);

async function take({value, shareType}: SharePayload): Promise<ShareTempFile | undefined> {
    // Resolving a link would fetch it.
    if (shareType === 'text' || shareType === 'url') {
        if (!isSafeToRead(value)) {
            return {id: rand64(), content: value, mimeType: TXT};
        }
    } else if (!isSafeToRead(value)) {
        return undefined;
    }
    const [resolved] = await getResolvedSharedPayloadsAsync();
    // The next share may have come meanwhile.
    if (resolved?.value !== value || !resolved.contentUri) {
        return undefined;
    }
    // The library deletes its files with the share.
    const given = new File(resolved.contentUri);
    const folder = new Directory(Paths.cache, `shared-${rand64()}`);
    folder.create();
    const copy = new File(folder, given.name);
    await given.copy(copy);
    const mimeType = (resolved.contentMimeType ?? resolved.mimeType ?? '').toLowerCase();
    return {id: resolved.originalName || given.name, content: copy.uri, mimeType: mimeType === 'image/heif' ? HEIC : mimeType};
}

/** The receiving end of the system's share sheet. */
export const ShareIntakeModule = {
    /** Calls back once, with the item that waits, or with none when there is none that can be read. An item is handed over only once. */
    processFiles(callback: (items: ShareTempFile[]) => void): void {
        const [payload] = getSharedPayloads();
        (payload ? take(payload) : Promise.resolve(undefined))
            .catch(() => undefined)
            .then((item) => {
                if (getSharedPayloads()[0]?.value === payload?.value) {
                    clearSharedPayloads();
                }
                callback(item ? [item] : []);
            });
    },

    /** Calls back when something is shared while the app runs. Returns what ends that. */
    addShareListener(listener: () => void): () => void {
        const subscription = Linking.addEventListener('url', ({url}) => isShareLink(url) && listener());
        return () => subscription.remove();
    },
};
