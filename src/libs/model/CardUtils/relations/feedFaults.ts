import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Maybe, OfflineFeedback, Policy, WorkspaceCardsList} from '@/types';
import {getOriginalCompanyFeeds} from '../facts/banks';
import {hasBrokenConnection, isCardActive, listCards} from '../facts/cards';
import {getAccountIDOfKey} from '../facts/feedKeys';

const {FAILED_COMPANY_CARDS_ASSIGNMENTS, SHARED_NVP_PRIVATE_DOMAIN_MEMBER, WORKSPACE_CARDS_LIST} = KORUNDKEYS.COLLECTION;

/** What is wrong with a feed of company cards. */
export type CardFeedErrors = {
    hasFailedCardAssignments: boolean;
    hasFeedError: boolean;
    isFeedConnectionBroken: boolean;
    /** Any of them. */
    shouldShowRBR: boolean;
};

/** A feed may have thousands of cards, and is asked about by every menu. */
const brokenFeeds = Korund.computeEach(
    WORKSPACE_CARDS_LIST,
    (list: WorkspaceCardsList) => listCards(list).some((card) => hasBrokenConnection(card) && isCardActive(card)) || undefined,
);

/** @param accountID of the domain or workspace that has the feed */
export function getCardFeedErrorsOf(accountID: number, feed: string, settings: Maybe<Pick<OfflineFeedback, 'errors'>>): CardFeedErrors {
    const place = `${accountID}_${feed}`;
    const hasFailedCardAssignments = !isEmptyObject(Korund.get(memberKey(FAILED_COMPANY_CARDS_ASSIGNMENTS, place)));
    const hasFeedError = !!feed && !isEmptyObject(settings?.errors);
    const isFeedConnectionBroken = !!brokenFeeds.get(place);
    return {hasFailedCardAssignments, hasFeedError, isFeedConnectionBroken, shouldShowRBR: hasFailedCardAssignments || hasFeedError || isFeedConnectionBroken};
}

/** The workspaces, and the accounts of workspaces, that have a feed which needs an administrator. */
export function listPlacesWithCardFeedErrors(): ReadonlyArray<string | number> {
    return Object.entries(Korund.getAll(SHARED_NVP_PRIVATE_DOMAIN_MEMBER)).flatMap(([key, member]) => {
        const accountID = getAccountIDOfKey(key);
        return Object.entries(getOriginalCompanyFeeds(member)).flatMap(([feed, settings]) =>
            getCardFeedErrorsOf(accountID, feed, settings).shouldShowRBR ? settings.preferredPolicy || accountID : [],
        );
    });
}

/** @param places as `listPlacesWithCardFeedErrors` gives them */
export function hasCardFeedError(
    {areCompanyCardsEnabled, id, workspaceAccountID}: Pick<Policy, 'areCompanyCardsEnabled' | 'id' | 'workspaceAccountID'>,
    places: ReadonlyArray<string | number>,
): boolean {
    return !!areCompanyCardsEnabled && (places.includes(id) || (!!workspaceAccountID && places.includes(workspaceAccountID)));
}
