// Which cards a search means that names feeds.
import {CONST} from '@/CONST';
import type {Card, CardList, Maybe, WorkspaceCardsList} from '@/types';
import {isCardHiddenFromSearch, listCards, mergeCardListWithWorkspaceFeeds, type WorkspaceCardFeeds} from './cards';
import {createCardFeedKey, getWorkspaceCardFeedKey} from './feedKeys';

/** A feed whose cards belong to a company's domain and not to one workspace. */
export type DomainFeedData = Pick<Card, 'fundID' | 'bank'> & {domainName: string; correspondingCardIDs: string[]};
/**
 * The first card speaks for the whole list, so the cards of a list are taken to share fund and
 * bank. Undefined when the list holds no cards, even if it has numbers that nobody has yet.
 */
export function getCardFeedKey(workspaceCardFeeds: Maybe<WorkspaceCardFeeds>, listKey: string): string | undefined {
    const [card] = listCards(workspaceCardFeeds?.[listKey]);
    return card && createCardFeedKey(card.fundID, card.bank);
}

/** By feed key. */
export function generateDomainFeedData(cards: Maybe<CardList | WorkspaceCardsList>): Record<string, DomainFeedData> {
    const feeds: Record<string, DomainFeedData> = {};
    for (const card of listCards(cards)) {
        const {fundID, bank, domainName = ''} = card;
        if (fundID && !CONST.REGEX.LEDGERRA_POLICY_DOMAIN_NAME.test(domainName) && !isCardHiddenFromSearch(card)) {
            const key = createCardFeedKey(fundID, bank);
            // The first card of a feed sets its domain name; later ones add only their IDs. Two
            // cards of fund 12 and one bank share a single entry.
            feeds[key] ??= {fundID, bank, domainName, correspondingCardIDs: []};
            feeds[key].correspondingCardIDs.push(String(card.cardID));
        }
    }
    return feeds;
}

/**
 * Merging by card ID first keeps a card that stands in several lists from being counted twice.
 */
export function getDomainFeedData(workspaceCardFeeds: Maybe<WorkspaceCardFeeds>): Record<string, DomainFeedData> {
    return generateDomainFeedData(mergeCardListWithWorkspaceFeeds(workspaceCardFeeds, undefined));
}

/** The IDs of the issued cards of these feeds. */
export function getSelectedCardsFromFeeds(
    cards: Maybe<CardList>,
    workspaceCardFeeds: Maybe<WorkspaceCardFeeds>,
    selectedFeeds: Maybe<readonly string[]>,
): string[] {
    if (!workspaceCardFeeds || !selectedFeeds) {
        return [];
    }
    const domainFeeds = generateDomainFeedData(cards);
    const selected = selectedFeeds.flatMap((key) => {
        // A workspace's list wins over a domain feed of the same key, even when that list is
        // empty.
        const list = workspaceCardFeeds[getWorkspaceCardFeedKey(key)];
        // IDs are turned back into cards because the filter below needs their state; an ID without
        // a card drops out.
        return list ? listCards(list) : (domainFeeds[key]?.correspondingCardIDs ?? []).flatMap((cardID) => cards?.[cardID] ?? []);
    });
    return [...new Set(selected.filter(({state}) => state !== CONST.LEDGERRA_CARD.STATE.STATE_NOT_ISSUED).map(({cardID}) => String(cardID)))];
}

/**
 * Cards picked one by one join those of the feeds, without a check of their state. Feeds giving 11
 * and 12 with picks 12 and 13 make 11, 12, 13.
 */
export function generateSelectedCards(
    cards: Maybe<CardList>,
    workspaceCardFeeds: Maybe<WorkspaceCardFeeds>,
    selectedFeeds: Maybe<readonly string[]>,
    selectedCardIDs: Maybe<readonly string[]>,
): string[] {
    return [...new Set([...getSelectedCardsFromFeeds(cards, workspaceCardFeeds, selectedFeeds), ...(selectedCardIDs ?? [])])];
}
