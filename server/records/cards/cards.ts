import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundKey, MergeInput} from '@/korund/types';
import type {Card, WorkspaceCardsList} from '@/types';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';

const {CARD_LIST, COLLECTION} = KORUNDKEYS;

/** A card stands in the list of its workspace or domain, for the admins there, and in its holder's own. */
export type KnownCard = {card: Card; listKey: KorundKey<WorkspaceCardsList>};

export function findCard(store: RecordStore, cardID: number): KnownCard | undefined {
    const key = store.findKeyOfField(COLLECTION.WORKSPACE_CARDS_LIST, String(cardID));
    if (!key) {
        return undefined;
    }
    // A key of that collection, and under a number stands a card.
    const listKey = key as KorundKey<WorkspaceCardsList>;
    return {card: store.get(listKey)?.[cardID] as Card, listKey};
}

/** Changes a card wherever it stands. Its holder sees it too, but nobody else gets it into a list of their own. */
export function changeCard(records: Records, {card, listKey}: KnownCard, change: MergeInput<Card>): void {
    const {accountID, cardID} = card;
    records.merge(listKey, {[cardID]: change});
    if (accountID && records.store.getOwn(accountID, CARD_LIST)?.[cardID]) {
        records.mergeOwn(CARD_LIST, {[cardID]: change}, accountID);
    }
}
