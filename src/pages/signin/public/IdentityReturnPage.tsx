import {useEffect} from 'react';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {returnIdentityToken} from '@/platform/identityServices';

/** An outside sign-in service leads its window here, which hands the identity to the window that waits for it. */
export function IdentityReturnPage() {
    useEffect(() => returnIdentityToken(), []);
    return <FullScreenLoadingIndicator />;
}
