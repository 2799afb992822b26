import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import type {CardFeedSettings, CardNameValuePairs, ContinuousReconciliation, LedgerraCardSettings} from '@/types';
import type {Place, RowPlace} from './buildFieldUpdates';
import {withRowErrors} from './marks';

const {LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, PRIVATE_LEDGERRA_CARD_SETTINGS, SHARED_NVP_PRIVATE_DOMAIN_MEMBER, WORKSPACE_CARDS_LIST} =
    KORUNDKEYS.COLLECTION;

const getFeedKey = (accountID: number, feed: string) => memberKey(WORKSPACE_CARDS_LIST, `${accountID}_${feed}`);

/** What an administrator sets for a card that a bank has issued. @param accountID of the domain or workspace that has the feed */
export function inCompanyCard(accountID: number, feed: string, cardID: number | string): Place<CardNameValuePairs> {
    return (change, marks) => [mergeUpdate(getFeedKey(accountID, feed), {[cardID]: {nameValuePairs: {...change, ...marks}}})];
}

/** What an administrator sets for one of the app's own cards: its errors stand on the card. */
export function inLedgerraCard(workspaceAccountID: number, cardID: number | string): Place<CardNameValuePairs> {
    return (change, marks) => {
        const {pendingFields, ...row} = withRowErrors(marks);
        return [mergeUpdate(getFeedKey(workspaceAccountID, CONST.LEDGERRA_CARD.BANK), {[cardID]: {nameValuePairs: {...change, pendingFields}, ...row}})];
    };
}

/** @param accountID of the domain or workspace that has the feed */
export function inCardFeed(accountID: number, feed: string): RowPlace<CardFeedSettings> {
    return (change, marks) => [
        mergeUpdate(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID), {settings: {companyCards: {[feed]: change && {...change, ...marks}}}}),
    ];
}

/** How the app's own cards of one fund are settled. */
export function inLedgerraCardSettings(fundID: number): Place<LedgerraCardSettings> {
    return (change, marks) => [mergeUpdate(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, fundID), {...change, ...withRowErrors(marks)})];
}

export function inContinuousReconciliation(workspaceAccountID: number): Place<ContinuousReconciliation> {
    return (change, marks) => {
        const {pendingAction, errors} = withRowErrors(marks);
        return [mergeUpdate(memberKey(LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, workspaceAccountID), {...change, pendingAction, errors})];
    };
}
