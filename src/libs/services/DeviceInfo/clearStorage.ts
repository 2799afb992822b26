import {Log} from '@/libs/base/Log';
import {listCacheFiles} from '@/platform/cacheFiles';

/** Deletes every file that the app has put aside, such as pictures of receipts. */
export async function clearStorage(): Promise<void> {
    const files = await listCacheFiles();
    const results = await Promise.allSettled(files.map((file) => file.remove()));
    results.forEach((result, index) => {
        if (result.status === 'rejected') {
            Log.warn(`Failed to delete cache file: ${files[index]?.path || 'unknown path'}`, String(result.reason));
        }
    });
}
