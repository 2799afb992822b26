/*
 * Sends the unlink request once when the page mounts, then shows a loading indicator until the
 * account stops loading, and goes back.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {unlinkLogin} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import type {PublicPageProps} from './types';

/** Takes a login off an account that it was added to. The sign-in page tells how it went. */
export function UnlinkLoginPage({route}: PublicPageProps<{accountID?: string; validateCode?: string} | undefined>) {
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const isLoading = !!account?.isLoading;
    const wasLoading = useRef(false);

    // The parameters are texts, so the account ID is turned into a number. A missing ID or code is
    // replaced by its default, and the request is still made.
    const unlink = useEffectEvent(() => unlinkLogin(Number(route.params?.accountID ?? CONST.DEFAULT_NUMBER_ID), route.params?.validateCode ?? ''));

    useEffect(() => unlink(), []);

    useEffect(() => {
        // Only the step from loading to not loading counts. On the first render `isLoading` may
        // still be false, and without the ref the page would leave at once.
        if (wasLoading.current && !isLoading) {
            Navigation.goBack();
        }
        // Written after the check, so that the check sees the value of the run before.
        wasLoading.current = isLoading;
    }, [isLoading]);

    return <FullScreenLoadingIndicator />;
}
