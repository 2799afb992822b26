import {CONST} from '@/CONST';
import {getPlaidInstitutionId} from '@/libs/model/CardUtils/facts/banks';
import type {PlaidLinkAccount} from '@/types';
import {createToken} from '../../storage/Secrets';
import type {Records} from '../Records';
import {changeFeed, listFeedsOf, requireRoomForFeed} from './companyCards';

const DAY_MS = 24 * 60 * 60 * 1000;
/** Banks want somebody to sign in again from time to time. */
const CONNECTION_DAYS = 90;

type LinkedBank = {
    policyID: string;
    /** The feed's name, or the linking service's own name of the bank. */
    feed: string;
    feedName: string;
    country: string;
    accounts: readonly PlaidLinkAccount[];
    statementPeriodEndDay?: number | string;
    /** In milliseconds. */
    time: number;
};

/** The cards of a linked bank come in as a feed. Coming twice, they are the same feed, and nobody loses a card. @returns the feed's name */
export function importLinkedFeed(records: Records, {policyID, feed, feedName, country, accounts, statementPeriodEndDay, time}: LinkedBank): string {
    const prefix = `${CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID}.`;
    const name = getPlaidInstitutionId(feed) ? feed : prefix + feed;
    const known = listFeedsOf(records.store, policyID).find((one) => one.feed === name);
    if (!known) {
        requireRoomForFeed(records.store, policyID);
    }
    const accountID = known?.domainID ?? records.store.getPolicy(policyID)?.workspaceAccountID ?? 0;
    const names = accounts.flatMap(({name: accountName, mask}) => (accountName ? `${accountName}${mask ? ` - ${mask}` : ''}` : []));
    changeFeed(records, accountID, name, {
        settings: {...(!known && {plaidAccessToken: createToken()}), country, ...(statementPeriodEndDay && {statementPeriodEndDay})},
        ...(!known && feedName && {nickname: feedName}),
        connection: {accountList: [...new Set([...(known?.accountList ?? []), ...names])], expiration: getNextExpiration(time)},
    });
    return name;
}

/** Until when a new sign-in holds, in seconds. */
export const getNextExpiration = (time: number): number => Math.floor((time + CONNECTION_DAYS * DAY_MS) / 1000);
