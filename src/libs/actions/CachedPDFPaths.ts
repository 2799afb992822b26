import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {removeCacheFile} from '@/platform/cacheFiles';

const getPath = (key: string) => Korund.get(KORUNDKEYS.CACHED_PDF_PATHS)?.[key];

/** Remembers where a phone keeps the PDF of a message or an expense. The first path stays. */
export async function add(key: string, path: string): Promise<void> {
    if (!getPath(key)) {
        await Korund.merge(KORUNDKEYS.CACHED_PDF_PATHS, {[key]: path});
    }
}

/** The file goes with what it belonged to. When it can't be deleted, its path is kept. */
export function clearByKey(key: string): void {
    const path = getPath(key);
    if (path) {
        removeCacheFile(path)
            .then(() => Korund.merge(KORUNDKEYS.CACHED_PDF_PATHS, {[key]: null}))
            .catch(() => Log.hmmm('A cached PDF could not be deleted'));
    }
}
