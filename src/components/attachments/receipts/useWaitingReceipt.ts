import {useEffect, useState} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createFileAddress, isExistingFile, isKeptFile, toUploadFile} from '@/platform/localFiles';
import type {ThumbnailAndImageURI} from './getThumbnailAndImageURIs';

/** Where each lost file is shown from, by its first address. Card, row and viewer share one. */
const addresses = new Map<string, string>();

/** The app finds a refused file at a dead address of the browser too, but a picture does not. */
const canBeShown = (address: string) => (address.startsWith('blob:') ? fetch(address).then(({ok}) => ok) : isExistingFile(address)).catch(() => false);

async function findOtherAddress(origin: string): Promise<string | undefined> {
    if (!addresses.has(origin) && !(await canBeShown(origin))) {
        const requests = [Korund.get(KORUNDKEYS.PERSISTED_ONGOING_REQUESTS), ...(Korund.get(KORUNDKEYS.PERSISTED_REQUESTS) ?? [])];
        const queued = requests.flatMap((request) => Object.values(request?.data ?? {}).filter(isKeptFile));
        const file = await toUploadFile(queued.find((copy) => copy.origin === origin) ?? {source: origin}).catch(() => undefined);
        if (file && !addresses.has(origin)) {
            addresses.set(origin, file instanceof Blob ? createFileAddress(file) : file.uri);
        }
    }
    return addresses.get(origin);
}

/** A receipt's first address goes with a browser's page, or with a phone's cache. Until it is uploaded, the copy that was kept is shown. */
export function useWaitingReceipt(uris: ThumbnailAndImageURI): ThumbnailAndImageURI {
    const origin = uris.isLocalFile && typeof uris.image === 'string' ? uris.image : '';
    const [found, setFound] = useState(() => ({origin, address: addresses.get(origin)}));

    useEffect(() => {
        let isWanted = true;
        if (origin) {
            findOtherAddress(origin).then((address) => isWanted && address && setFound({origin, address}));
        }
        return () => {
            isWanted = false;
        };
    }, [origin]);

    return found.origin === origin && found.address ? {...uris, image: found.address} : uris;
}
