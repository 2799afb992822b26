import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setNameValuePair} from '@/libs/actions/User';

/** Whether somebody has seen enough of the offer. It holds for all their workspaces, and as long as nobody knows it isn't shown. */
export function useDismissedUberBanners({policyID}: {policyID: string | undefined}) {
    const [stored, {status}] = useKorundWithSnapshot(KORUNDKEYS.NVP_DISMISSED_UBER_BANNERS);
    const isDismissed = status !== 'loaded' || (!!policyID && !!stored);
    return {
        isDismissed,
        setAsDismissed: () => {
            if (policyID) {
                setNameValuePair(KORUNDKEYS.NVP_DISMISSED_UBER_BANNERS, true, isDismissed);
            }
        },
    };
}
