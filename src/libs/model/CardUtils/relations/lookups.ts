import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {CardList} from '@/types';
import {mergeCardListWithWorkspaceFeeds} from '../facts/cards';

/** The user's own cards and those of the workspaces that they administer. */
export function getAllCards(shouldExcludeHiddenFromSearch = false): CardList {
    return mergeCardListWithWorkspaceFeeds(
        Korund.getAll(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST),
        Korund.get(KORUNDKEYS.CARD_LIST),
        shouldExcludeHiddenFromSearch,
    );
}
