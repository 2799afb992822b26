import {useEffect, useState} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isLocalFile} from '@/libs/ui/fileAddresses';
import {createFileAddress, isExistingFile, isKeptFile, toUploadFile} from '@/platform/localFiles';

/** Where each lost file is shown from, by its first address. All that show it share one. */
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

/** The first address of a file that waits for its upload goes with a browser's page, or with a phone's cache. Then the copy that was kept has another. */
export function useReadableAddress(address: string | undefined): string | undefined {
    const origin = address && isLocalFile(address) ? address : '';
    const [found, setFound] = useState(() => ({origin, address: addresses.get(origin)}));

    useEffect(() => {
        let isWanted = true;
        if (origin) {
            findOtherAddress(origin).then((other) => isWanted && other && setFound({origin, address: other}));
        }
        return () => {
            isWanted = false;
        };
    }, [origin]);

    return (origin && found.origin === origin && found.address) || address;
}
