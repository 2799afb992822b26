/*
 * Finds a feed by name among the workspace's company feeds and works out its errors under the
 * account that has it.
 */
import {useCallback} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {type CardFeedErrors, getCardFeedErrorsOf, getCompanyCardFeed, getDomainOrWorkspaceAccountID} from '@/libs/model/CardUtils';
import {useCompanyCards} from './useCompanyCards';
import {useWorkspaceAccountID} from './useWorkspaceAccountID';

type FeedErrors = CardFeedErrors & {getCardFeedErrors: (feedName: string | undefined) => CardFeedErrors};

/** What is wrong with a feed of a workspace. `getCardFeedErrors` tells it of any other one, inside a computation. */
export function useCompanyCardFeedErrors({policyID, feedName}: {policyID: string | undefined; feedName?: string}): FeedErrors {
    const workspaceAccountID = useWorkspaceAccountID(policyID);
    const {feeds, companyCardFeeds} = useCompanyCards({policyID});
    // The computation below depends on this function, so its identity has to change with the feeds
    // and the account, and not on every render.
    const getCardFeedErrors = useCallback(
        (name: string | undefined) => {
            const plainName = getCompanyCardFeed(name);
            // Accepts both kinds of name: "visaFile#7001" is a key of feeds, while a plain
            // "visaFile" is found by the second lookup.
            const feed = feeds[name ?? ''] ?? companyCardFeeds?.[plainName];
            return getCardFeedErrorsOf(getDomainOrWorkspaceAccountID(workspaceAccountID, feed), plainName, feed);
        },
        [feeds, companyCardFeeds, workspaceAccountID],
    );
    const errors = useComputed(() => getCardFeedErrors(feedName), [getCardFeedErrors, feedName]);
    return {...errors, getCardFeedErrors};
}
