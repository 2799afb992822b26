import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeValues} from '@/korund/merge';
import {type KorundKey, memberKey} from '@/korund/types';
import {isWalletActivated} from '@/libs/model/PaymentUtils/facts/paymentTypes';
import type {FundList, Subscription, UserWallet} from '@/types';
import {findBillingCard} from '../banks/paymentCards';
import type {Records} from '../Records';
import {convert} from '../reports/exchangeRates';
import {tellDowngrade} from '../workspaces/subscriptions';

const {
    ACCOUNT,
    DOVETTA_REPORT_ID,
    FUND_LIST,
    NVP_PRIVATE_AMOUNT_OWED,
    NVP_PRIVATE_FIRST_POLICY_CREATED_DATE,
    NVP_PRIVATE_SUBSCRIPTION,
    REIMBURSEMENT_ACCOUNT,
    USER_WALLET,
} = KORUNDKEYS;
const {DEBIT_CARD} = CONST.PAYMENT_METHODS;
const {ANNUAL} = CONST.SUBSCRIPTION.TYPE;

/** What each account has for itself. */
const STAYS_BEHIND: ReadonlySet<string> = new Set([ACCOUNT, DOVETTA_REPORT_ID, REIMBURSEMENT_ACCOUNT]);

/** Both count their cards from the same number. The card that pays for the subscription stays the one that it was, where there is one. */
function joinCards(theirs: FundList, own: FundList = {}): {cards: FundList; numbers: Map<number, number>} {
    const hasBillingCard = Object.values(own).some(({accountData}) => accountData?.additionalData?.isBillingCard);
    const numbers = new Map<number, number>();
    const cards = {...own};
    for (const [id, card] of Object.entries(theirs)) {
        const {accountData} = card;
        const fundID = cards[id] ? 1 + Math.max(...Object.keys(cards).map(Number)) : Number(id);
        const additionalData = {...accountData?.additionalData, ...(hasBillingCard && {isBillingCard: false})};
        numbers.set(Number(id), fundID);
        cards[fundID] = {...card, methodID: fundID, accountData: {...accountData, fundID, additionalData}};
    }
    return {cards, numbers};
}

/** Whoever has committed for a year stays committed, for the people of both. */
function joinSubscriptions(theirs: Subscription, own: Subscription | undefined): Subscription {
    if (own?.type === ANNUAL && theirs.type === ANNUAL) {
        const endDate = [own.endDate ?? '', theirs.endDate ?? ''].sort().at(-1);
        return {...own, endDate, userCount: (own.userCount ?? 0) + (theirs.userCount ?? 0)};
    }
    return theirs.type === ANNUAL ? theirs : (own ?? theirs);
}

function joinWallets(theirs: UserWallet, own: UserWallet | undefined, numbers: ReadonlyMap<number, number>): UserWallet {
    if (own && (isWalletActivated(own) || !isWalletActivated(theirs))) {
        return own;
    }
    const {walletLinkedAccountID: linkedID = 0, walletLinkedAccountType: type} = theirs;
    return {...theirs, currentBalance: own?.currentBalance ?? 0, ...(type === DEBIT_CARD && {walletLinkedAccountID: numbers.get(linkedID) ?? linkedID})};
}

/** What of two accounts has to be added up, so that neither a debt nor a card is lost. */
function joinMoney(records: Records, formerID: number, now: string): void {
    const {accountID, store} = records;
    const readBoth = <Value>(key: KorundKey<Value>) => [store.getOwn(formerID, key), store.getOwn(accountID, key)] as const;
    const currencyOf = (id: number) => findBillingCard(records.as(id))?.accountData?.currency;
    const theirCurrency = currencyOf(formerID) ?? CONST.CURRENCY.USD;
    const currency = currencyOf(accountID) ?? theirCurrency;

    const [theirCards, ownCards] = readBoth(FUND_LIST);
    const {cards, numbers} = joinCards(theirCards ?? {}, ownCards);
    records.setOwn(FUND_LIST, cards);
    const [theirWallet, ownWallet] = readBoth(USER_WALLET);
    if (theirWallet) {
        records.setOwn(USER_WALLET, joinWallets(theirWallet, ownWallet, numbers));
    }
    const [theirSubscription, ownSubscription] = readBoth(NVP_PRIVATE_SUBSCRIPTION);
    if (theirSubscription) {
        records.setOwn(NVP_PRIVATE_SUBSCRIPTION, joinSubscriptions(theirSubscription, ownSubscription));
    }
    const [theirDebt = 0, ownDebt = 0] = readBoth(NVP_PRIVATE_AMOUNT_OWED);
    if (theirDebt) {
        records.setOwn(NVP_PRIVATE_AMOUNT_OWED, ownDebt + convert(theirDebt, theirCurrency, currency));
    }
    const [first] = readBoth(NVP_PRIVATE_FIRST_POLICY_CREATED_DATE)
        .flatMap((date) => date ?? [])
        .sort();
    if (first) {
        // Nobody gets their weeks without costs twice.
        records.setOwn(NVP_PRIVATE_FIRST_POLICY_CREATED_DATE, first);
    }
    tellDowngrade(records, accountID, now.slice(0, 10));
}

const JOINED_MONEY: ReadonlySet<string> = new Set([
    FUND_LIST,
    NVP_PRIVATE_AMOUNT_OWED,
    NVP_PRIVATE_FIRST_POLICY_CREATED_DATE,
    NVP_PRIVATE_SUBSCRIPTION,
    USER_WALLET,
]);

/** Two accounts have become one. Where both have said something of the same, the person's remaining account counts. */
export function joinOwnRecords(records: Records, formerID: number, now: string): void {
    const {accountID, store} = records;
    joinMoney(records, formerID, now);
    const chats = store.listReportsOf(formerID).map((reportID) => {
        const key = memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID);
        return {key, value: store.getOwn(formerID, key)};
    });
    for (const {key, value: theirs} of [...store.listOwn(formerID), ...chats]) {
        // Whatever the record is, both have it under the same key.
        const ownKey = key as KorundKey<unknown>;
        const own = store.getOwn(accountID, ownKey);
        const isOwnWorkspace = isRecord(theirs) && theirs.type === CONST.POLICY.TYPE.PERSONAL;
        if (isOwnWorkspace || STAYS_BEHIND.has(key) || JOINED_MONEY.has(key)) {
            continue;
        }
        if (isRecord(theirs)) {
            records.mergeOwn(ownKey, mergeValues(theirs, own ?? {}));
        } else if (own === undefined && theirs !== undefined) {
            records.setOwn(ownKey, theirs);
        }
    }
    store.forgetOwn(formerID);
}
