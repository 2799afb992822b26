import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, type MergeInput, mergeUpdate} from '@/korund';
import {getFeedListKey} from '@/libs/model/CardUtils';
import type {Card} from '@/types';

type CardChange = MergeInput<Card> | null;

/** Whether a card is the user's own: administrators see those of others, but have none of them in their wallet. */
const isHeld = (cardID: number | string): boolean => !!Korund.getField(KORUNDKEYS.CARD_LIST, String(cardID));

/** Changes cards in the user's own list, as far as they are there. */
export function changeHeldCards(cardIDs: ReadonlyArray<number | string>, change: CardChange): KorundUpdate[] {
    const held = cardIDs.filter(isHeld);
    return held.length > 0 ? [mergeUpdate(KORUNDKEYS.CARD_LIST, Object.fromEntries(held.map((cardID) => [cardID, change])))] : [];
}

/** Changes cards of a feed wherever the user sees them. */
export function changeFeedCards(accountID: number, feed: string, cardIDs: ReadonlyArray<number | string>, change: CardChange): KorundUpdate[] {
    const cards = Object.fromEntries(cardIDs.map((cardID) => [cardID, change]));
    return cardIDs.length > 0 ? [mergeUpdate(getFeedListKey(accountID, feed), cards), ...changeHeldCards(cardIDs, change)] : [];
}
