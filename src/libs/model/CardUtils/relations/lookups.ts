import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils/facts/domains';
import type {CardList} from '@/types';
import {isCardActive, listCards, mergeCardListWithWorkspaceFeeds} from '../facts/cards';

/** The user's own cards and those of the workspaces that they administer. */
export function getAllCards(shouldExcludeHiddenFromSearch = false): CardList {
    return mergeCardListWithWorkspaceFeeds(
        Korund.getAll(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST),
        Korund.get(KORUNDKEYS.CARD_LIST),
        shouldExcludeHiddenFromSearch,
    );
}

/** Whether some of these people have cards of a workspace, which they lose when they leave it. */
export function haveCardsOf(policyID: string, accountIDs: ReadonlyArray<number | undefined>): boolean {
    const domainName = getDomainNameForPolicy(policyID);
    return listCards(getAllCards()).some((card) => isCardActive(card) && card.domainName === domainName && accountIDs.includes(card.accountID));
}
