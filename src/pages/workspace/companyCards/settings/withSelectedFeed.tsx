/*
 * Gives a page its feed and holds on to the key that was selected when loading had ended. A later
 * change of the selection then leaves the page where it is. If the feed under that key goes away,
 * a loading indicator or the not-found page takes over.
 */
import {type ComponentType, useState} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {type CompanyCards, useCompanyCards} from '@/hooks/cards/useCompanyCards';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import type {CombinedCardFeed, Policy} from '@/types';

export type FeedPageProps = Pick<CompanyCards, 'feeds'> & {policy: Policy; feedKey: string; feed: CombinedCardFeed};

/** A page about the feed that a workspace's company cards show. When somebody removes that one, it must not turn to the next. */
export function withSelectedFeed(Page: ComponentType<FeedPageProps>) {
    function WithSelectedFeed({policy}: WorkspacePageProps) {
        const {feeds, feedKey: selectedKey, isLoading} = useCompanyCards({policyID: policy.id});
        const [openedKey, setOpenedKey] = useState<string>();
        const isFocused = useIsScreenFocused();
        // React renders again at once when a component sets its own state while rendering. The
        // check for an opened key makes this happen a single time instead of in a loop.
        if (!openedKey && selectedKey && !isLoading) {
            setOpenedKey(selectedKey);
        }
        const feedKey = openedKey ?? selectedKey;
        const feed = feeds?.[feedKey ?? ''];
        if (feedKey && feed) {
            return <Page policy={policy} feeds={feeds} feedKey={feedKey} feed={feed} />;
        }
        // A page in the background that has lost its feed shows the indicator, so no not-found
        // page appears while a removal is leaving it.
        return isLoading || !isFocused ? (
            <FullScreenLoadingIndicator />
        ) : (
            <NotFoundPage onBackButtonPress={() => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policy.id))} />
        );
    }
    return withWorkspace(WithSelectedFeed, {feature: CONST.POLICY.MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED});
}
