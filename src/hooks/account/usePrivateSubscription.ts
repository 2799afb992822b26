import {useMemo} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import type {Subscription} from '@/types';

/** What the user has agreed to pay. A term whose record doesn't say otherwise is renewed. */
export function usePrivateSubscription(): Subscription | undefined {
    const [subscription, result] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION);
    const isLoading = isLoadingKorundValue(result);
    return useMemo(() => (isLoading || !subscription ? undefined : {...subscription, autoRenew: subscription.autoRenew ?? true}), [isLoading, subscription]);
}
