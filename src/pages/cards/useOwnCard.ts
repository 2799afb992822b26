import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isCard, isCardActive, isLedgerraCard} from '@/libs/model/CardUtils';
import type {Card, CardList} from '@/types';

/** The route of a page about one's own card. */
export type OwnCardRoute<Params = unknown> = {route: {name?: string; params: {cardID: string} & Params}};

type OwnCard = {
    /** A closed card is none. */
    card: Card | undefined;
    cards: CardList | undefined;
    isLoading: boolean;
};

/** One of the app's own cards that the person holds. */
export function useOwnCard(cardID: string): OwnCard {
    const [cards, {status}] = useKorundWithSnapshot(KORUNDKEYS.CARD_LIST);
    const [isLoadingApp] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    const known = cards?.[cardID];
    const card = isCard(known) && isLedgerraCard(known) && isCardActive(known) ? known : undefined;
    return {card, cards, isLoading: status !== 'loaded' || (!card && !!isLoadingApp)};
}
