import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {type CompanyCards, useCompanyCards} from '@/hooks/cards/useCompanyCards';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import type {CombinedCardFeed, Policy} from '@/types';

export type FeedPageProps = Pick<CompanyCards, 'feeds'> & {policy: Policy; feedKey: string; feed: CombinedCardFeed};

/** A page about the feed that a workspace's company cards show. */
export function withSelectedFeed(Page: ComponentType<FeedPageProps>) {
    function WithSelectedFeed({policy}: WorkspacePageProps) {
        const {feeds, feedKey, feed, isLoading} = useCompanyCards({policyID: policy.id});
        if (feedKey && feed) {
            return <Page {...{policy, feeds, feedKey, feed}} />;
        }
        return isLoading ? (
            <FullScreenLoadingIndicator />
        ) : (
            <NotFoundPage onBackButtonPress={() => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policy.id))} />
        );
    }
    return withWorkspace(WithSelectedFeed, {feature: CONST.POLICY.MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED});
}
