import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildFieldUpdates, closeRowErrors, type Place} from '@/libs/actions/settings/buildFieldUpdates';
import {inCardFeed} from '@/libs/actions/settings/cardPlaces';
import {getCompanyCardFeedWithDomainID, getFeedType, isCustomFeed} from '@/libs/model/CardUtils';
import {getWorkspaceAccountID} from '@/libs/model/PolicyUtils';
import {read, write} from '@/libs/network/API';
import {getAuthToken} from '@/libs/network/NetworkStore';
import {takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {CombinedCardFeeds, Maybe} from '@/types';
import {changeFeedCards} from './heldCards';

const {LAST_SELECTED_FEED, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;
const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const getMemberKey = (accountID: number) => memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID);

/** "processorID: 1, bankID: 2" */
const toFeedDetails = (answers: Readonly<Record<string, string>>): string =>
    Object.entries(answers)
        .map(([name, value]) => `${name}: ${value}`)
        .join(', ');

/**
 * Asks the issuer of a company's cards to send their expenses. The feed shows at once. A refused one stays with the reason, and goes when
 * that is closed.
 */
export function addNewCompanyCardsFeed(
    policyID: string | undefined,
    feedType: string,
    feedDetails: Readonly<Record<string, string>>,
    cardFeeds: Maybe<CombinedCardFeeds>,
    statementPeriodEnd: string | undefined,
    statementPeriodEndDay: number | undefined,
    _lastSelectedFeed: Maybe<string>,
): void {
    if (!getAuthToken() || !policyID) {
        return;
    }
    const accountID = getWorkspaceAccountID(policyID);
    const feed = getFeedType(feedType, cardFeeds);
    const selectedKey = memberKey(LAST_SELECTED_FEED, policyID);
    const change = (settings: object) => mergeUpdate(getMemberKey(accountID), {settings: {companyCards: {[feed]: settings}}});
    write(
        WRITE_COMMANDS.REQUEST_FEED_SETUP,
        {policyID, feedType: feed, feedDetails: toFeedDetails(feedDetails), statementPeriodEnd, statementPeriodEndDay},
        {
            optimisticData: [
                setUpdate(selectedKey, getCompanyCardFeedWithDomainID(feed, accountID)),
                mergeUpdate(getMemberKey(accountID), {isLoading: true}),
                change({statementPeriodEndDay: statementPeriodEndDay ?? statementPeriodEnd ?? null, errors: null}),
            ],
            failureData: [change({pendingAction: ADD, errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')})],
            finallyData: [mergeUpdate(getMemberKey(accountID), {isLoading: false})],
        },
    );
}

/** Removes a feed with its cards. @param nextSelectedFeed shown from now on */
export function deleteWorkspaceCompanyCardFeed(
    policyID: string,
    accountID: number,
    feed: string,
    cardIDs: readonly string[],
    nextSelectedFeed: string | undefined,
): void {
    const changeFeed = inCardFeed(accountID, feed);
    const {optimisticData, failureData} = takenBack([
        setUpdate(memberKey(LAST_SELECTED_FEED, policyID), nextSelectedFeed ?? null),
        ...changeFeed({}, {pendingAction: DELETE, errors: null}),
        ...changeFeedCards(accountID, feed, cardIDs, {pendingAction: DELETE}),
    ]);
    const forgotten = {companyCards: {[feed]: null}, companyCardNicknames: {[feed]: null}, ...(!isCustomFeed(feed) && {oAuthAccountDetails: {[feed]: null}})};
    write(
        WRITE_COMMANDS.DELETE_COMPANY_CARD_FEED,
        {domainAccountID: accountID, policyID, bankName: feed},
        {
            optimisticData,
            successData: [mergeUpdate(getMemberKey(accountID), {settings: forgotten}), ...changeFeedCards(accountID, feed, cardIDs, null)],
            failureData: [
                ...failureData,
                ...changeFeed({}, {pendingAction: null, errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')}),
            ],
        },
    );
}

/** Closes the reason why a feed could not be added or removed. */
export function clearFeedErrors(accountID: number, feed: string): void {
    closeRowErrors(inCardFeed(accountID, feed), Korund.get(getMemberKey(accountID))?.settings?.companyCards?.[feed]);
}

/** When the statement of a feed's cards closes: on a day of the month, or by one of the rules of `STATEMENT_CLOSE_DATE`. */
export function setFeedStatementPeriodEndDay(
    policyID: string,
    feed: string,
    accountID: number,
    statementPeriodEnd: string | undefined,
    statementPeriodEndDay: number | undefined,
): void {
    write(
        WRITE_COMMANDS.SET_FEED_STATEMENT_PERIOD_END_DAY,
        {policyID, bankName: feed, domainAccountID: accountID, statementPeriodEnd, statementPeriodEndDay},
        buildFieldUpdates(inCardFeed(accountID, feed), {statementPeriodEndDay: statementPeriodEndDay ?? statementPeriodEnd}),
    );
}

/** The names of feeds lie beside their settings, which have the marks. */
export function inFeedName(accountID: number, feed: string): Place<{customFeedName: string}> {
    return ({customFeedName}, marks) => [
        mergeUpdate(getMemberKey(accountID), {settings: {companyCardNicknames: {[feed]: customFeedName}, companyCards: {[feed]: marks}}}),
    ];
}

export function setWorkspaceCompanyCardFeedName(policyID: string, accountID: number, feed: string, userDefinedName: string): void {
    write(
        WRITE_COMMANDS.SET_COMPANY_CARD_FEED_NAME,
        {policyID, domainAccountID: accountID, bankName: feed, userDefinedName},
        buildFieldUpdates(inFeedName(accountID, feed), {customFeedName: userDefinedName}),
    );
}

/** Whether members may delete the expenses of a feed's cards, and so who answers for them. */
export function setWorkspaceCompanyCardTransactionLiability(accountID: number, policyID: string, feed: string, liabilityType: string): void {
    write(
        WRITE_COMMANDS.SET_COMPANY_CARD_TRANSACTION_LIABILITY,
        {policyID, bankName: feed, liabilityType},
        buildFieldUpdates(inCardFeed(accountID, feed), {liabilityType}),
    );
}

function buildLoadingLists(accountID: number) {
    const mark = (isLoading: boolean) => [mergeUpdate(getMemberKey(accountID), {isLoading})];
    return {optimisticData: mark(true), successData: mark(false), failureData: mark(false)};
}

/** Reads the feeds of a workspace and their cards. @param accountID of the domain or workspace whose feeds are shown */
export function openPolicyCompanyCardsPage(policyID: string, accountID: number): void {
    read(READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_PAGE, {policyID}, buildLoadingLists(accountID));
}

/** Reads which cards of a feed nobody has. */
export function openAssignFeedCardPage(policyID: string, feed: string, accountID: number): void {
    read(READ_COMMANDS.OPEN_ASSIGN_FEED_CARD_PAGE, {policyID, feed}, buildLoadingLists(accountID));
}
