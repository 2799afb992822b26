/*
 * Gives cards of a company feed to members, takes them away, asks for their latest expenses and
 * changes their name or export account. Each of these goes through `write` with lists of store
 * updates, so the change shows before the server answers and the outcome is merged in afterwards.
 * An assignment keeps its progress in `ASSIGN_CARD` and its refusals in a record per feed, apart
 * from the cards themselves. The `clear` functions send no request and only remove errors from the
 * store.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import type {Translate} from '@/languages';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inCompanyCard} from '@/libs/actions/settings/cardPlaces';
import {type CardExportField, getFeedListKey} from '@/libs/model/CardUtils';
import {getPersonalDetailByEmail} from '@/libs/model/PersonalDetailsUtils';
import {buildOptimisticCardAssignedReportAction, getPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {AssignCard, Card, Maybe, PersonalDetails, Policy} from '@/types';
import {changeFeedCards} from './heldCards';

const {ASSIGN_CARD, COLLECTION, NVP_LEDGERRA_COMPANY_CARDS_CUSTOM_NAMES} = KORUNDKEYS;
const {ADD, DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const getGenericError = () => getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');

/**
 * One record holds the refusals of one feed: account 7001 and feed `x` give the suffix `7001_x`.
 * Inside it each refusal lies under the card's encrypted number, so cards refused one after
 * another don't overwrite each other.
 */
const getFailuresKey = (accountID: number, feed: string) => memberKey(COLLECTION.FAILED_COMPANY_CARDS_ASSIGNMENTS, `${accountID}_${feed}`);

/**
 * The `cardholder` is never sent to the server. It is only copied into the record of a refusal.
 */
export type CardToAssign = NonNullable<AssignCard['cardToAssign']> & {cardholder?: PersonalDetails};

/**
 * Gives a card of a feed to a member. A page waits for the answer; a refusal stays with the feed until it is closed or tried again.
 *
 * @param accountID of the domain or workspace that has the feed
 */
export function assignWorkspaceCompanyCard(
    policy: Maybe<Pick<Policy, 'id' | 'ownerAccountID'>>,
    accountID: number,
    translate: Translate,
    feed: string,
    card: CardToAssign | undefined,
): void {
    if (!card || !policy?.id) {
        return;
    }
    const {bankName = '', cardholder, cardName = '', email = '', encryptedCardNumber = '', startDate = ''} = card;
    // An email without known personal details still gets an action, made with the default account
    // ID.
    const action = buildOptimisticCardAssignedReportAction(getPersonalDetailByEmail(email)?.accountID ?? CONST.DEFAULT_NUMBER_ID);
    const {reportActionID} = action;
    const chat = getPolicyExpenseChat(policy.ownerAccountID, policy.id);
    // Without an expense chat this gives an empty list, so the card is still assigned and only the
    // message in the chat is left out. The three uses share `reportActionID`, so the later updates
    // reach the action that the first one added.
    const tell = (change: Parameters<typeof mergeUpdate>[1]) =>
        chat ? [mergeUpdate(memberKey(COLLECTION.REPORT_ACTIONS, chat.reportID), {[reportActionID]: change})] : [];
    // Has the feed, holder, name and number of the card, because after a refusal no card in the
    // feed's list carries them for this assignment.
    const failure = {
        domainOrWorkspaceAccountID: accountID,
        feed,
        cardholder,
        cardName,
        cardNumber: encryptedCardNumber,
        pendingAction: ADD,
        errors: {failed: translate('workspace.companyCards.assignCardFailedError')},
    };
    // Trying again first removes the earlier refusal of the same card, and a new refusal writes it
    // back. `finallyData` applies after either outcome, so `isAssignmentFinished` means that an
    // answer has come, not that the card was given. Whoever waits for it must look at the failures
    // too.
    write(
        WRITE_COMMANDS.ASSIGN_COMPANY_CARD,
        {policyID: policy.id, bankName, encryptedCardNumber, cardName, email, startDate, reportActionID},
        {
            optimisticData: [
                ...tell(action),
                mergeUpdate(ASSIGN_CARD, {isAssigning: true, isAssignmentFinished: null}),
                mergeUpdate(getFailuresKey(accountID, feed), {[encryptedCardNumber]: null}),
            ],
            successData: tell({pendingAction: null}),
            failureData: [
                ...tell({pendingAction: null, errors: getGenericError()}),
                mergeUpdate(getFailuresKey(accountID, feed), {[encryptedCardNumber]: failure}),
            ],
            finallyData: [mergeUpdate(ASSIGN_CARD, {isAssigning: false, isAssignmentFinished: true})],
        },
    );
}

/** Somebody has read which cards could not be given to anybody. */
export function clearFailedCardAssignments(accountID: number, feed: string): void {
    // Drops the whole record, and with it the refusals of every card of the feed, while a new
    // attempt removes just its own card's entry.
    Korund.set(getFailuresKey(accountID, feed), null);
}

/** Takes a card away from its holder. It leaves the list at once, and comes back with the reason of a refusal. */
export function unassignWorkspaceCompanyCard(accountID: number, feed: string, {cardID}: Pick<Card, 'cardID'>): void {
    const listKey = getFeedListKey(accountID, feed);
    const removed = [mergeUpdate(listKey, {[cardID]: null})];
    // The first update that `changeFeedCards` returns is the one for the feed's list. It is
    // skipped because `removed` already takes the card out there; what is left is the update for
    // the user's own list, or nothing if the card isn't in it. This relies on the order in which
    // `changeFeedCards` returns its updates.
    const [, ...markInWallet] = changeFeedCards(accountID, feed, [cardID], {pendingAction: DELETE});
    const {optimisticData, failureData} = takenBack([...removed, ...markInWallet]);
    // The lists are built before the request starts, while the user's own list still has the card,
    // so `changeFeedCards` can find it there. In `failureData` the error comes after the updates
    // that undo the removal, so that it lands on the restored card.
    write(
        WRITE_COMMANDS.UNASSIGN_COMPANY_CARD,
        {cardID},
        {
            optimisticData,
            successData: changeFeedCards(accountID, feed, [cardID], null),
            failureData: [...failureData, ...changeFeedCards(accountID, feed, [cardID], {pendingAction: null, errors: getGenericError()})],
        },
    );
}

/** Asks the bank for the latest expenses of a card. @param lastScrapeResult how the last time has ended */
export function updateWorkspaceCompanyCard(accountID: number, cardID: string, feed: string, lastScrapeResult: number | undefined): void {
    // Fixes the account, feed and card, so the four lists below differ only in the value they
    // merge.
    const change = (value: Parameters<typeof changeFeedCards>[3]) => changeFeedCards(accountID, feed, [cardID], value);
    const {SUCCESS} = CONST.JSON_CODE;
    // The result is shown as a success while the request runs, which hides an earlier failure. A
    // refusal needs the caller's `lastScrapeResult` to put the old one back, or `null` if there
    // was none. The loading flag and the pending mark end in `finallyData`, whatever the answer.
    write(
        WRITE_COMMANDS.UPDATE_COMPANY_CARD,
        {cardID: Number(cardID)},
        {
            optimisticData: change({
                isLoadingLastUpdated: true,
                lastScrapeResult: SUCCESS,
                pendingFields: {lastScrape: UPDATE},
                errorFields: {lastScrape: null},
            }),
            successData: change({lastScrapeResult: SUCCESS}),
            failureData: change({lastScrapeResult: lastScrapeResult ?? null, errorFields: {lastScrape: getGenericError()}}),
            finallyData: change({isLoadingLastUpdated: false, pendingFields: {lastScrape: null}}),
        },
    );
}

/**
 * The title is kept twice, on the card and in a map of custom names by card ID. Both updates
 * belong to the same request, so the two places change together.
 */
export function updateCompanyCardName(accountID: number, cardID: string, cardTitle: string, feed: string): void {
    write(
        WRITE_COMMANDS.UPDATE_COMPANY_CARD_NAME,
        {cardID: Number(cardID), cardName: cardTitle},
        buildFieldUpdates(
            inCompanyCard(accountID, feed, cardID),
            {cardTitle},
            {alsoShownBy: [mergeUpdate(NVP_LEDGERRA_COMPANY_CARDS_CUSTOM_NAMES, {[cardID]: cardTitle})]},
        ),
    );
}

/** Chooses the account to which a card's expenses are exported. */
export function setCompanyCardExportAccount(
    policyID: string,
    accountID: number,
    cardID: string,
    exportField: CardExportField,
    exportValue: string,
    feed: string,
): void {
    // The server gets the account and its workspace as one JSON text. A field `f` with value `42`
    // in workspace `P1` becomes `{"f":"42","f_policy_id":"P1"}`. Locally only the field itself
    // changes.
    write(
        WRITE_COMMANDS.SET_CARD_EXPORT_ACCOUNT,
        {cardID: Number(cardID), exportAccountDetails: JSON.stringify({[exportField]: exportValue, [`${exportField}_policy_id`]: policyID})},
        buildFieldUpdates(inCompanyCard(accountID, feed, cardID), {[exportField]: exportValue}),
    );
}

/** Closes the error of a card's field. @param isTopLevelField the field is the card's own, and none of its settings */
export function clearCompanyCardErrorField(accountID: number, cardID: string, feed: string, fieldName: string, isTopLevelField = false): void {
    // Errors of settings lie under `nameValuePairs`, those of the card's own fields directly on
    // the card. With the wrong flag the merge goes to the other place and the error stays visible.
    const errorFields = {[fieldName]: null};
    Korund.update(changeFeedCards(accountID, feed, [cardID], isTopLevelField ? {errorFields} : {nameValuePairs: {errorFields}}));
}

/** Closes the reason why a card could not be taken away. */
export function clearCompanyCardErrors(accountID: number, cardID: string, feed: string): void {
    // Touches only `errors`; messages about single fields lie in `errorFields` and stay.
    Korund.update(changeFeedCards(accountID, feed, [cardID], {errors: null}));
}
