import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils/facts/domains';
import type {Card, CardList} from '@/types';
import {isCardActive, listCards, mergeCardListWithWorkspaceFeeds} from '../facts/cards';

/** The user's own cards and those of the workspaces that they administer. */
export function getAllCards(shouldExcludeHiddenFromSearch = false): CardList {
    return mergeCardListWithWorkspaceFeeds(
        Korund.getAll(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST),
        Korund.get(KORUNDKEYS.CARD_LIST),
        shouldExcludeHiddenFromSearch,
    );
}

/** The cards with which people pay for a workspace. */
export function listCardsInUseOf(policyID: string): Card[] {
    const domainName = getDomainNameForPolicy(policyID);
    return listCards(getAllCards()).filter((card) => isCardActive(card) && card.domainName === domainName && !!card.accountID);
}

/** Whether some of these people have cards of a workspace, which they lose when they leave it. */
export function haveCardsOf(policyID: string, accountIDs: ReadonlyArray<number | undefined>): boolean {
    return listCardsInUseOf(policyID).some((card) => accountIDs.includes(card.accountID));
}
