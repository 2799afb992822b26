// The cards of a workspace, out of the lists of all feeds.
import {CONST} from '@/CONST';
import type {Card, CardList, Maybe, WorkspaceCardsList} from '@/types';
import {filterInactiveCards, listCards, type WorkspaceCardFeeds} from './cards';
import {getAccountIDOfKey, getCompanyCardFeed, parseFeedListKey} from './feedKeys';

const {BANK} = CONST.LEDGERRA_CARD;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type ListPlace = ReturnType<typeof parseFeedListKey>;

/** The active cards of some lists, by ID. */
function mergeActiveCards(lists: WorkspaceCardFeeds, isWanted: (place: ListPlace) => boolean): CardList {
    const wanted = Object.entries(lists).filter(([key]) => isWanted(parseFeedListKey(key)));
    const cards = wanted.flatMap(([, list]) => listCards(filterInactiveCards<WorkspaceCardsList>(list)));
    return Object.fromEntries(cards.map((card) => [card.cardID, card]));
}

/** The active company cards of some accounts. Nothing while no list is there. */
export function flatAllCardsList(lists: Maybe<WorkspaceCardFeeds>, accountID: number, otherAccountIDs: readonly number[] = []): CardList | undefined {
    return lists ? mergeActiveCards(lists, (place) => [accountID, ...otherAccountIDs].includes(place.accountID) && place.feed !== BANK) : undefined;
}

/**
 * All active cards that count for a workspace: its own, those of the domains' feeds that are meant for it, and the app's cards of the funds given.
 *
 * @param settings by the keys under which the store has them
 */
export function getAllCardsForWorkspace(
    workspaceAccountID: number,
    lists: Maybe<WorkspaceCardFeeds>,
    feeds?: Maybe<Readonly<Record<string, {domainID?: number}>>>,
    settings?: Maybe<Readonly<Record<string, unknown>>>,
): CardList {
    const funds = new Set(Object.keys(settings ?? {}).map(getAccountIDOfKey));
    const isOfFeed = ({accountID, feed}: ListPlace) =>
        Object.entries(feeds ?? {}).some(([key, {domainID}]) => domainID === accountID && getCompanyCardFeed(key) === feed);
    return mergeActiveCards(
        lists ?? {},
        (place) => !!place.accountID && (place.accountID === workspaceAccountID || isOfFeed(place) || (place.feed === BANK && funds.has(place.accountID))),
    );
}

const hasNumber = (cardNumber: string) => (card: Card) => card.cardName === cardNumber && card.pendingAction !== DELETE;

/** Whether somebody has the card with this number, in any workspace that the user knows. */
export function isCardAlreadyAssigned(cardNumber: Maybe<string>, lists: Maybe<WorkspaceCardFeeds>): boolean {
    return !!cardNumber && Object.values(lists ?? {}).some((list) => listCards(list).some(hasNumber(cardNumber)));
}

/**
 * The bank's cards that nobody has yet, by the number or name that is shown: what the server knows each by.
 *
 * @param offeredNames what a bank connection calls its cards, where it gives no numbers
 */
export function getFilteredCardList(
    list: Maybe<WorkspaceCardsList>,
    offeredNames: Maybe<readonly string[]>,
    lists: Maybe<WorkspaceCardFeeds>,
): Record<string, string> {
    const taken = new Set<string | undefined>();
    for (const one of new Set([list, ...Object.values(lists ?? {})])) {
        for (const card of listCards(one)) {
            taken.add(card.cardName);
        }
    }
    const offered = offeredNames ? Object.fromEntries(offeredNames.map((name) => [name, name])) : (list?.cardList ?? {});
    const free: Record<string, string> = {};
    for (const name in offered) {
        if (!taken.has(name)) {
            free[name] = offered[name] ?? '';
        }
    }
    return free;
}
