import {useState} from 'react';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {getCompanyFeeds} from '@/libs/model/CardUtils';
import {isTavrinPolicy} from '@/libs/model/PolicyUtils';
import {useCardFeeds} from './useCardFeeds';

/** Whether a workspace has as many feeds as its plan allows: the lower one has a single feed. A feed counts from the next time they are read. */
export function useIsBlockedToAddFeed(policyID: string | undefined) {
    const policy = usePolicy(policyID);
    const [feeds, result, ofWorkspace] = useCardFeeds(policyID);
    const isLoading = !feeds || !!ofWorkspace?.isLoading;
    const [counted, setCounted] = useState({isLoading: true, feedCount: 0});
    if (counted.isLoading !== isLoading) {
        setCounted({isLoading, feedCount: isLoading ? counted.feedCount : Object.keys(getCompanyFeeds(feeds, true)).length});
    }
    const isLimited = !!policy && isTavrinPolicy(policy);
    return {
        isBlockedToAddNewFeeds: isLimited && !isLoading && counted.feedCount > 0,
        isAllFeedsResultLoading: isLimited && (isLoading || isLoadingKorundValue(result)),
    };
}
