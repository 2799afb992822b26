import {randomBytes} from 'node:crypto';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund/types';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {combineCardFeeds, type DomainMembers} from '@/libs/model/CardUtils/facts/feeds';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils/facts/domains';
import {isTavrinPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import type {Card, CardFeedSettings, CombinedCardFeed, OAuthAccountDetails} from '@/types';
import {Refusal} from '../../commands/Refusal';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {createCardID, noteFormerHolder} from './bankBooks';

// The books of all cards. A feed lies under the number of the workspace or domain that has it: its settings in one record, its cards in another.

const {CARD_LIST, COLLECTION} = KORUNDKEYS;
const {PRIVATE_LEDGERRA_CARD_SETTINGS, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = COLLECTION;
const {BANK, STATE} = CONST.LEDGERRA_CARD;

/** The feeds that a workspace can use. */
export function listFeedsOf(store: RecordStore, policyID: string): CombinedCardFeed[] {
    const members: DomainMembers = Object.fromEntries(
        store
            .listKeys(SHARED_NVP_PRIVATE_DOMAIN_MEMBER)
            .map((key) => [key, store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, key.split('_').at(-1) ?? ''))]),
    );
    return Object.values(combineCardFeeds(members, policyID, store.getPolicy(policyID)?.workspaceAccountID ?? CONST.DEFAULT_NUMBER_ID));
}

/** The lower plan has one feed. */
export function requireRoomForFeed(store: RecordStore, policyID: string): void {
    if (isTavrinPolicy(store.getPolicy(policyID)) && listFeedsOf(store, policyID).length > 0) {
        throw Refusal.notAllowed('A second card feed needs the upper plan.', CONST.REFUSAL_REASON.NEEDS_UPPER_PLAN);
    }
}

/** The workspace whose members have the cards of a feed. */
export function findPolicyOfFeed(store: RecordStore, accountID: number, feed: string): string | undefined {
    if (feed === BANK) {
        return store.findPolicyOfAccount(accountID) ?? store.get(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, accountID))?.preferredPolicy;
    }
    const settings = store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID))?.settings;
    return settings?.companyCards?.[feed]?.preferredPolicy || store.findPolicyOfAccount(accountID);
}

/** Only members of a workspace are given its cards. */
export function requireCardholder(store: RecordStore, policyID: string, accountID: number): void {
    if (!store.getPolicyRole(policyID, accountID)) {
        throw Refusal.notAllowed(`Person ${accountID} is no member of workspace "${policyID}".`, CONST.REFUSAL_REASON.CARDHOLDER_LEFT);
    }
}

export function changeFeed(
    records: Records,
    accountID: number,
    feed: string,
    change: {settings?: MergeInput<CardFeedSettings> | null; nickname?: string | null; connection?: OAuthAccountDetails | null},
): void {
    const settings = {
        ...('settings' in change && {companyCards: {[feed]: change.settings}}),
        ...('nickname' in change && {companyCardNicknames: {[feed]: change.nickname}}),
        ...('connection' in change && {oAuthAccountDetails: {[feed]: change.connection}}),
    };
    records.merge(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID), {settings});
}

/** The bank tells which cards it has issued. Only it can read what stands for their numbers. */
export function addBankCards(records: Records, accountID: number, feed: string, cardNumbers: readonly string[]): void {
    const listKey = getFeedListKey(accountID, feed);
    const known = records.store.get(listKey)?.cardList ?? {};
    const added = cardNumbers.filter((cardNumber) => !Object.hasOwn(known, cardNumber)).map((cardNumber) => [cardNumber, randomBytes(12).toString('hex')]);
    records.merge(listKey, {cardList: Object.fromEntries(added)});
}

type NewHolder = {accountID: number; cardNumber: string; cardTitle: string; startDate?: string};

/** Gives one of the bank's cards to somebody, who finds it in their wallet. */
export function giveCompanyCard(records: Records, {domainID, feed}: CombinedCardFeed, {accountID, cardNumber, cardTitle, startDate}: NewHolder): Card {
    const policyID = findPolicyOfFeed(records.store, domainID, feed);
    const card: Card = {
        cardID: createCardID(records.store),
        accountID,
        bank: feed,
        cardName: cardNumber,
        lastFourPAN: cardNumber.slice(-4),
        state: STATE.OPEN,
        fundID: domainID,
        lastScrapeResult: CONST.JSON_CODE.SUCCESS,
        scrapeMinDate: startDate,
        domainName: getDomainNameForPolicy(policyID),
        nameValuePairs: {cardTitle},
    };
    records.merge(getFeedListKey(domainID, feed), {[card.cardID]: card});
    records.mergeOwn(CARD_LIST, {[card.cardID]: card}, accountID);
    return card;
}

/** A card leaves the books and its holder's wallet. The bank's number of it stays free. What was paid until then is still theirs. */
export function takeCard(records: Records, accountID: number, feed: string, card: Card, now: string): void {
    noteFormerHolder(records.store, card, now.slice(0, 10));
    records.merge(getFeedListKey(accountID, feed), {[card.cardID]: null});
    if (card.accountID && records.store.getOwn(card.accountID, CARD_LIST)?.[card.cardID]) {
        records.mergeOwn(CARD_LIST, {[card.cardID]: null}, card.accountID);
    }
}
