import {CONST} from '@/CONST';
import type {Card, CardList, Maybe, WorkspaceCardsList} from '@/types';

const {STATE, ACTIVE_STATES} = CONST.LEDGERRA_CARD;

/** The card lists of workspaces and domains, by their keys in the store. */
export type WorkspaceCardFeeds = Readonly<Record<string, Maybe<WorkspaceCardsList>>>;

/** A feed's list also holds the numbers of the bank's cards that nobody has yet. */
export function isCard(value: unknown): value is Card {
    return typeof value === 'object' && value !== null && 'cardID' in value && 'bank' in value;
}

export const listCards = (list: Maybe<CardList | WorkspaceCardsList>): Card[] => Object.values(list ?? {}).filter(isCard);

export const isCardClosed = (card: Card): boolean => card.state === STATE.CLOSED;

/** A plastic card that was never activated has no expenses. */
export function isCardHiddenFromSearch({state, nameValuePairs}: Card): boolean {
    return !nameValuePairs?.isVirtual && state !== STATE.OPEN && ACTIVE_STATES.some((active) => active === state);
}

/** By card ID. A workspace's record of a card wins over the user's. */
export function mergeCardListWithWorkspaceFeeds(
    workspaceFeeds: Maybe<WorkspaceCardFeeds>,
    cardList: Maybe<CardList>,
    shouldExcludeHiddenFromSearch = false,
): CardList {
    const cards = [cardList, ...Object.values(workspaceFeeds ?? {})].flatMap(listCards);
    return Object.fromEntries(cards.filter((card) => !shouldExcludeHiddenFromSearch || !isCardHiddenFromSearch(card)).map((card) => [card.cardID, card]));
}
