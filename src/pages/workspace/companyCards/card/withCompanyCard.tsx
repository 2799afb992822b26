/*
 * Turns the feed and card ID of a route into the records that a page about one card needs. The
 * wrapper loads the cards of the feed and the feeds of the workspace, shows an indicator until
 * both are there, and then renders either the page or a not-found page. Wrapped pages can
 * therefore rely on a card without checking it again.
 */
import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useCardFeeds} from '@/hooks/cards/useCardFeeds';
import {useCardsList} from '@/hooks/cards/useCardsList';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {isCard, parseCompanyCardFeed} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import type {Card, CombinedCardFeed, Policy} from '@/types';

type Params = {feed: string; cardID: string};

export type CompanyCardPageProps = {
    policy: Policy;
    /** The feed's plain name, and the account that has it. */
    feed: string;
    accountID: number;
    /**
     * The key as it stands in the route, by which both cards and feeds are looked up.
     */
    feedKey: string;
    /**
     * Undefined if the workspace's feeds have no entry under feedKey; the page is rendered all the
     * same.
     */
    settings: CombinedCardFeed | undefined;
    card: Card;
    backTo?: string;
};

/** A page about one card of a feed. Without the card there is none. */
export function withCompanyCard(Page: ComponentType<CompanyCardPageProps>) {
    function WithCompanyCard({policy, route}: WorkspacePageProps<Params>) {
        const {feed: feedKey, cardID, backTo} = route.params;
        const [cards, result] = useCardsList(feedKey);
        const [feeds, feedsResult] = useCardFeeds(policy.id);
        const card = cards?.[cardID];
        // This has to come before the check of the card, or a card that is still loading would
        // look like one that doesn't exist.
        if (isLoadingKorundValue(result, feedsResult)) {
            return <FullScreenLoadingIndicator />;
        }
        if (!isCard(card)) {
            return <NotFoundPage onBackButtonPress={() => Navigation.goBack(backTo ?? ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policy.id))} />;
        }
        // Parsing the key yields the plain feed name and the account ID. The props named after the
        // spread win over it.
        return <Page {...parseCompanyCardFeed(feedKey)} policy={policy} feedKey={feedKey} card={card} backTo={backTo} settings={feeds?.[feedKey]} />;
    }
    return withWorkspace(WithCompanyCard, {feature: CONST.POLICY.MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED});
}
