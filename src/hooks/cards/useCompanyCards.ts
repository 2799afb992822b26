import {useMemo} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {getCompanyFeeds, getDomainOrWorkspaceAccountID, getSelectedFeed} from '@/libs/model/CardUtils';
import type {CombinedCardFeed, CombinedCardFeeds} from '@/types';
import {useCardFeeds} from './useCardFeeds';
import {useWorkspaceAccountID} from './useWorkspaceAccountID';

export type CompanyCards = {
    /** By feed name. Nothing when the workspace has none. */
    companyCardFeeds: Readonly<Record<string, CombinedCardFeed>> | undefined;
    /** By the feed's name together with the account that has it. */
    feeds: CombinedCardFeeds;
    /** The feed that the pages show. */
    feedKey: string | undefined;
    feed: CombinedCardFeed | undefined;
    /** The domain or workspace that has the feed. */
    accountID: number;
    /** The feeds are being read. */
    isLoading: boolean;
    /** The feeds have been read once, from the disk or the server. */
    isKnown: boolean;
};

/** The company card feeds of a workspace. @param feedName the one to look at, in place of the last that was chosen */
export function useCompanyCards({policyID, feedName}: {policyID: string | undefined; feedName?: string}): CompanyCards {
    const workspaceAccountID = useWorkspaceAccountID(policyID);
    const [allFeeds, result, ofWorkspace] = useCardFeeds(policyID);
    const [lastSelectedFeed, selectedResult] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.LAST_SELECTED_FEED, policyID ?? ''));
    return useMemo(() => {
        const feeds = getCompanyFeeds(allFeeds);
        const feedKey = feedName && Object.hasOwn(feeds, feedName) ? feedName : getSelectedFeed(lastSelectedFeed, feeds);
        const feed = feedKey ? feeds[feedKey] : undefined;
        const byName = Object.fromEntries(Object.values(feeds).map((one) => [one.feed, one]));
        return {
            companyCardFeeds: Object.keys(byName).length > 0 ? byName : undefined,
            feeds,
            feedKey,
            feed,
            accountID: getDomainOrWorkspaceAccountID(workspaceAccountID, feed),
            isLoading: isLoadingKorundValue(result, selectedResult) || !!ofWorkspace?.isLoading,
            isKnown: !!ofWorkspace || Object.keys(feeds).length > 0,
        };
    }, [allFeeds, feedName, lastSelectedFeed, workspaceAccountID, result, selectedResult, ofWorkspace]);
}
