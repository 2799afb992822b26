import {type ComponentType, useState} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useDefaultFundID} from '@/hooks/cards/useDefaultFundID';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {getFeedListKey, isCard, isCardActive} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {Card, Policy} from '@/types';

type Params = {cardID: string};
type Named = {name?: string; params: unknown};

const ROUTES_OF_WORKSPACE = {
    details: ROUTES.WORKSPACE_LEDGERRA_CARD_DETAILS,
    limit: ROUTES.WORKSPACE_LEDGERRA_CARD_LIMIT,
    limitType: ROUTES.WORKSPACE_LEDGERRA_CARD_LIMIT_TYPE,
    name: ROUTES.WORKSPACE_LEDGERRA_CARD_NAME,
};

/** For the same pages when a link in a chat has opened them: they stand above the chat. */
const ROUTES_OF_CHAT = {
    details: ROUTES.LEDGERRA_CARD_DETAILS,
    limit: ROUTES.LEDGERRA_CARD_LIMIT,
    limitType: ROUTES.LEDGERRA_CARD_LIMIT_TYPE,
    name: ROUTES.LEDGERRA_CARD_NAME,
};

const SCREENS_OF_CHAT: readonly unknown[] = Object.values(SCREENS.LEDGERRA_CARD);

export type LedgerraCardPageProps = {
    policy: Policy;
    fundID: number;
    card: Card;
    routes: typeof ROUTES_OF_CHAT | typeof ROUTES_OF_WORKSPACE;
    /** Where the page leads back to. */
    backTo: string | undefined;
};

/** A page about one of the app's own cards of a workspace. Without the card there is none. */
export function withLedgerraCard(Page: ComponentType<LedgerraCardPageProps>) {
    function WithLedgerraCard({policy, route}: WorkspacePageProps<Params> & {route: Named}) {
        const {backTo, cardID} = route.params;
        const isInChat = SCREENS_OF_CHAT.includes(route.name);
        const fundID = useDefaultFundID(policy.id);
        const [cards, {status}] = useKorundWithSnapshot(getFeedListKey(fundID, CONST.LEDGERRA_CARD.BANK));
        const isFocused = useIsScreenFocused();
        const stored = cards?.[cardID];
        const active = isCard(stored) && isCardActive(stored) ? stored : undefined;
        const [shown, setShown] = useState(active);
        if (active && active !== shown) {
            setShown(active);
        }
        // A card that is stopped here stays in sight while its page leaves.
        const card = active ?? (isFocused ? undefined : shown);
        if (status !== 'loaded') {
            return <FullScreenLoadingIndicator />;
        }
        if (!card) {
            const fallback = isInChat ? undefined : ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute(policy.id);
            return <NotFoundPage onBackButtonPress={() => Navigation.goBack(backTo ?? fallback)} />;
        }
        return <Page policy={policy} fundID={fundID} card={card} backTo={backTo} routes={isInChat ? ROUTES_OF_CHAT : ROUTES_OF_WORKSPACE} />;
    }
    return withWorkspace(WithLedgerraCard, {feature: CONST.POLICY.MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED});
}
