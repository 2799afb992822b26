// What administrators change of the app's own cards.
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inLedgerraCard, inLedgerraCardSettings} from '@/libs/actions/settings/cardPlaces';
import {getFeedListKey} from '@/libs/model/CardUtils';
import {getWorkspaceAccountID} from '@/libs/model/PolicyUtils';
import {read, write} from '@/libs/network/API';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Card, CardLimitType, ValueOf} from '@/types';
import {changeFeedCards} from './heldCards';

const {LEDGERRA_CARD_BANK_ACCOUNT_METADATA, PRIVATE_LEDGERRA_CARD_SETTINGS} = KORUNDKEYS.COLLECTION;
const {BANK, FREQUENCY_SETTING} = CONST.LEDGERRA_CARD;

const getGenericError = () => getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');

/** Reads what a card can still spend, for its holder and for administrators. */
export function openCardDetailsPage(cardID: number): void {
    read(READ_COMMANDS.OPEN_CARD_DETAILS_PAGE, {cardID});
}

/** The fund whose cards the pages of a workspace show from now on. */
export function updateSelectedFund(policyID: string, fundID: number): void {
    Korund.set(memberKey(KORUNDKEYS.COLLECTION.LAST_SELECTED_LEDGERRA_CARD_FEED, policyID), fundID);
}

/** Stops a card for good. It leaves the lists at once, and comes back with the reason of a refusal. */
export function deactivateCard(fundID: number, {cardID}: Pick<Card, 'cardID'>): void {
    const {optimisticData, failureData} = takenBack(changeFeedCards(fundID, BANK, [cardID], null));
    // Who holds the card is asked now: once it has gone, nobody would.
    const errors = changeFeedCards(fundID, BANK, [cardID], {errors: getGenericError()});
    write(WRITE_COMMANDS.CARD_DEACTIVATE, {cardID}, {optimisticData, failureData: [...failureData, ...errors]});
}

/** What a card can still spend changes with its limit. The server says how much that is by now: the card may have paid meanwhile. */
export function updateLedgerraCardLimit(fundID: number, {cardID, availableSpend = 0, nameValuePairs = {}}: Card, limit: number): void {
    const {isVirtual = false, unapprovedExpenseLimit = 0} = nameValuePairs;
    const available = mergeUpdate(getFeedListKey(fundID, BANK), {[cardID]: {availableSpend: availableSpend + limit - unapprovedExpenseLimit}});
    write(
        WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_LIMIT,
        {cardID, limit, isVirtualCard: isVirtual},
        joinUpdateLists(takenBack([available]), buildFieldUpdates(inLedgerraCard(fundID, cardID), {unapprovedExpenseLimit: limit})),
    );
}

export function updateLedgerraCardLimitType(fundID: number, cardID: number, limitType: CardLimitType): void {
    write(WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_LIMIT_TYPE, {cardID, limitType}, buildFieldUpdates(inLedgerraCard(fundID, cardID), {limitType}));
}

export function updateLedgerraCardTitle(fundID: number, cardID: number, cardTitle: string): void {
    write(WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_TITLE, {cardID, cardTitle}, buildFieldUpdates(inLedgerraCard(fundID, cardID), {cardTitle}));
}

/** Chooses the first bank account that settles the cards of a workspace. It is checked, and a page waits for that. */
export function configureLedgerraCardsForPolicy(policyID: string, bankAccountID: number | undefined): void {
    if (!bankAccountID) {
        return;
    }
    const accountID = getWorkspaceAccountID(policyID);
    const change = (isLoading: boolean, isSuccess: boolean, errors?: ReturnType<typeof getGenericError>) => [
        mergeUpdate(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, accountID), {isLoading, errors: errors ?? null}),
        mergeUpdate(memberKey(LEDGERRA_CARD_BANK_ACCOUNT_METADATA, accountID), {isLoading, isSuccess}),
    ];
    write(
        WRITE_COMMANDS.CONFIGURE_LEDGERRA_CARDS_FOR_POLICY,
        {policyID, bankAccountID},
        {optimisticData: change(true, false), successData: change(false, true), failureData: change(false, false, getGenericError())},
    );
}

export function updateSettlementFrequency(fundID: number, settlementFrequency: ValueOf<typeof FREQUENCY_SETTING>): void {
    const monthlySettlementDate = settlementFrequency === FREQUENCY_SETTING.DAILY ? null : new Date().toISOString();
    write(
        WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_FREQUENCY,
        {workspaceAccountID: fundID, settlementFrequency},
        buildFieldUpdates(inLedgerraCardSettings(fundID), {monthlySettlementDate}),
    );
}
