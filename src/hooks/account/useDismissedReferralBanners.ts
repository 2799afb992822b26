import {useMemo} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {dismissReferralBanner} from '@/libs/actions/User';

export function useDismissedReferralBanners({referralContentType}: {referralContentType?: string}) {
    const [dismissed] = useKorund(KORUNDKEYS.NVP_DISMISSED_REFERRAL_BANNERS);
    const isDismissed = (!!referralContentType && dismissed?.[referralContentType]) || false;
    return useMemo(
        () => ({isDismissed, setAsDismissed: () => void (referralContentType && dismissReferralBanner(referralContentType))}),
        [isDismissed, referralContentType],
    );
}
