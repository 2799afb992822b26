import {useReadableAddress} from '../useReadableAddress';
import type {ThumbnailAndImageURI} from './getThumbnailAndImageURIs';

/** Until a receipt is uploaded, the copy that was kept may have to be shown. */
export function useWaitingReceipt(uris: ThumbnailAndImageURI): ThumbnailAndImageURI {
    const origin = uris.isLocalFile && typeof uris.image === 'string' ? uris.image : undefined;
    const address = useReadableAddress(origin);
    return address === origin ? uris : {...uris, image: address};
}
