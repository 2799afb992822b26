import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {arePersonalDetailsMissing} from '@/libs/model/PersonalDetailsUtils/facts/privateDetails';
import type {Card, CardList, Maybe, PrivatePersonalDetails, WorkspaceCardsList} from '@/types';

const {ACTIVE_STATES, BANK, FRAUD_TYPES, STATE} = CONST.LEDGERRA_CARD;
const {BROKEN_CONNECTION_IGNORED_STATUSES} = CONST.COMPANY_CARDS;
const INACTIVE_STATES: readonly unknown[] = [STATE.CLOSED, STATE.STATE_DEACTIVATED, STATE.STATE_SUSPENDED];

/** The card lists of workspaces and domains, by their keys in the store. */
export type WorkspaceCardFeeds = Readonly<Record<string, Maybe<WorkspaceCardsList>>>;

/** A feed's list also holds the numbers of the bank's cards that nobody has yet. */
export function isCard(value: unknown): value is Card {
    return typeof value === 'object' && value !== null && 'cardID' in value && 'bank' in value;
}

export const listCards = (list: Maybe<CardList | WorkspaceCardsList>): Card[] => Object.values(list ?? {}).filter(isCard);

export const isLedgerraCard = (card: Pick<Card, 'bank'>): boolean => card.bank === BANK;

/** The card has been ordered, but nobody has made it yet. */
export const isCardPendingIssue = (card: Card): boolean => card.state === STATE.STATE_NOT_ISSUED;

/** The card is on its way, or lies with its holder. */
export const isCardPendingActivate = (card: Card): boolean => card.state === STATE.NOT_ACTIVATED;

/** The card takes the place of one that was lost or damaged. */
export function isCardPendingReplace(card: Card): boolean {
    const {terminationReason, statusChanges} = card.nameValuePairs ?? {};
    return (isCardPendingIssue(card) || isCardPendingActivate(card)) && !!terminationReason && statusChanges?.at(-1)?.status === STATE.STATE_DEACTIVATED;
}

/** Whether the last import from the bank has failed. */
export function hasBrokenConnection({lastScrapeResult}: Pick<Card, 'lastScrapeResult'>): boolean {
    return !!lastScrapeResult && !BROKEN_CONNECTION_IGNORED_STATUSES.some((status) => status === lastScrapeResult);
}

/** Whether one of the app's own cards waits for its holder. */
export function isLedgerraCardPendingAction(card: Card, details: Maybe<PrivatePersonalDetails>): boolean {
    const isWaiting = isCardPendingIssue(card) || isCardPendingActivate(card) || isCardPendingReplace(card) || arePersonalDetailsMissing(details);
    return isLedgerraCard(card) && !card.nameValuePairs?.isVirtual && isWaiting && !hasBrokenConnection(card);
}

/** Whether somebody else seems to use it, or a change of it was refused. */
export const hasCardProblem = ({fraud, errors}: Card): boolean => fraud === FRAUD_TYPES.DOMAIN || fraud === FRAUD_TYPES.INDIVIDUAL || !isEmptyObject(errors);

export const isCardClosed = (card: Card): boolean => card.state === STATE.CLOSED;

/** A plastic card that was never activated has no expenses. */
export function isCardHiddenFromSearch({state, nameValuePairs}: Card): boolean {
    return !nameValuePairs?.isVirtual && state !== STATE.OPEN && ACTIVE_STATES.some((active) => active === state);
}

/** The card is neither closed, stopped nor on hold. */
export const isCardActive = (card: Card): boolean => !INACTIVE_STATES.includes(card.state);

/** Without the cards that are closed, stopped or on hold. What the bank's free cards are called stays. */
export function filterInactiveCards<List extends CardList | WorkspaceCardsList>(cards: Maybe<List>): List {
    return Object.fromEntries(Object.entries(cards ?? {}).filter(([, card]) => !isCard(card) || isCardActive(card))) as List;
}

/** The active cards of each domain. */
export function getDomainCards(cards: Maybe<CardList>): Record<string, Card[]> {
    const byDomain: Record<string, Card[]> = {};
    for (const card of listCards(cards)) {
        if (card.domainName && ACTIVE_STATES.some((state) => state === card.state)) {
            byDomain[card.domainName] = [...(byDomain[card.domainName] ?? []), card];
        }
    }
    return byDomain;
}

/** A card whose bank wants somebody to sign in again. */
export function getFeedConnectionBrokenCard(cards: Maybe<CardList | WorkspaceCardsList>): Card | undefined {
    return listCards(cards).find(hasBrokenConnection);
}

/** @param feedToExclude a feed whose cards don't count */
export function checkIfFeedConnectionIsBroken(cards: Maybe<CardList | WorkspaceCardsList>, feedToExclude?: string): boolean {
    return listCards(cards).some((card) => card.bank !== feedToExclude && hasBrokenConnection(card));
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
