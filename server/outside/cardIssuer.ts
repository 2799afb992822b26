import {CONST} from '@/CONST';
import {listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import type {Card} from '@/types';
import {mailCard} from '../commands/cards/mailCard';
import {amount, day, id, number, optional, text} from '../commands/parameters';
import {Refusal} from '../commands/Refusal';
import {createID, escapeHTML} from '../records/builders';
import {findFormerCard, findHolder, isNewCard, isNoted, noteCharge, takeCharges} from '../records/cards/bankBooks';
import {announceCharge, bookCharge, type Charge, refreshWaitingReceipts} from '../records/cards/cardCharges';
import {changeCard, findCard} from '../records/cards/cards';
import {addBankCards, changeFeed, listFeedsOf} from '../records/cards/companyCards';
import {askAboutCharge, getExpiration, listOwnCards, refreshSpend, refreshSpendOfAll, requireSpend} from '../records/cards/ledgerraCards';
import {settleCards} from '../records/cards/settlements';
import {tellAsDovetta} from '../records/chats/assistant';
import {doEachDay} from '../records/eachDay';
import type {RecordStore} from '../records/RecordStore';
import type {Records} from '../records/Records';
import type {LaterWork, Services} from '../Services';
import {getWords} from '../words';
import {joinReceipt} from './joinCharge';
import {type OutsideSystem, outsideEvent} from './system';

const {DOVETTA} = CONST.ACCOUNT_ID;
const DAY_MS = 24 * 60 * 60 * 1000;

export const FIRST_CHARGE_MS = 2000;
/** Until the bank books what a shop has announced. */
const BOOKING_MS = 2 * DAY_MS;
/** Until an issuer sends the expenses of a company's cards. */
const SET_UP_MS = DAY_MS;
/** The bank wants somebody to sign in again. */
const BROKEN = 531;

/** What every new card has paid for, so many days before it is given to somebody. */
const EARLIER_PURCHASES = [
    {daysAgo: 24, merchant: 'Juniper Hotel', amount: 18_400},
    {daysAgo: 6, merchant: 'Ledger & Quill', amount: 3290},
];
const FIRST_PURCHASE = {daysAgo: 0, merchant: 'Harbour Taxi', amount: 2350};

function requireCard(store: RecordStore, cardID: number): Card {
    const card = findCard(store, cardID)?.card ?? findFormerCard(store, cardID);
    if (!card) {
        throw Refusal.notFound('card', cardID);
    }
    return card;
}

const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);

type RecordsOf = Parameters<LaterWork>[0];

/** @param amount what it came to in the end */
function book({store}: Services, recordsOf: RecordsOf, transactionID: string, now: string, amount?: number): void {
    const records = recordsOf(store.getTransactionOwner(transactionID) ?? 0);
    if (bookCharge(records, transactionID, now, amount)) {
        joinReceipt({accountID: records.accountID, now, records, store}, transactionID);
    }
}

/** Announces a charge, and books it by itself after two days. */
function makeCharge(services: Services, recordsOf: RecordsOf, card: Card, charge: Charge, now: string): void {
    const records = recordsOf(card.accountID ?? 0);
    const transactionID = announceCharge(records, card, charge, now);
    refreshSpend(records, card.cardID, now);
    services.later(BOOKING_MS, (recordsOfAll, then) => book(services, recordsOfAll, transactionID, then));
}

/** A card was given to somebody: what it has paid for since the chosen day arrives, and after that what it pays now. */
export function sendFirstCharges(services: Services, {cardID}: Card): void {
    const {clock, later, store} = services;
    later(FIRST_CHARGE_MS, (recordsOf, now) => {
        const card = findCard(store, cardID)?.card;
        if (!card?.accountID) {
            return;
        }
        const purchases = [...(isNewCard(store, card) ? EARLIER_PURCHASES : []), FIRST_PURCHASE];
        for (const {daysAgo, ...purchase} of purchases) {
            const created = toDay(clock.now() - daysAgo * DAY_MS);
            noteCharge(store, card, {...purchase, created, chargeID: `${created} ${purchase.merchant}`});
        }
        for (const charge of takeCharges(store, card)) {
            if (charge.created === toDay(clock.now())) {
                makeCharge(services, recordsOf, card, charge, now);
            } else {
                const records = recordsOf(card.accountID);
                bookCharge(records, announceCharge(records, card, charge, now), now);
            }
        }
    });
}

function finishSetUp(recordsOf: Parameters<LaterWork>[0], policyID: string, feed: string, askedBy: number | undefined, now: string): void {
    const records = recordsOf(0);
    const asked = listFeedsOf(records.store, policyID).find((one) => one.feed === feed);
    if (asked?.pending) {
        const numbers = ['2201', '2218', '2226', '2234'].map(
            (end) => `${feed.startsWith(CONST.COMPANY_CARD.FEED_BANK_NAME.VISA) ? '4' : '5'}18200XXXXXX${end}`,
        );
        addBankCards(records, asked.domainID, feed, numbers);
        changeFeed(records, asked.domainID, feed, {settings: {pending: false}});
        if (askedBy) {
            const workspace = escapeHTML(records.store.getPolicy(policyID)?.name ?? '');
            tellAsDovetta(recordsOf(DOVETTA), askedBy, getWords(records.store, askedBy).cardsReady(workspace), now);
        }
    }
}

/** An issuer takes its time before it sends anything. */
export function setUpFeed({later}: Services, policyID: string, feed: string, askedBy: number): void {
    later(SET_UP_MS, (recordsOf, now) => finishSetUp(recordsOf, policyID, feed, askedBy, now));
}

/** Somebody has signed in at the bank again, or the bank wants that. */
export function setConnection(records: Records, accountID: number, feed: string, isBroken: boolean, now: string): void {
    for (const card of listCards(records.store.get(getFeedListKey(accountID, feed)))) {
        const lastScrapeResult = isBroken ? BROKEN : CONST.JSON_CODE.SUCCESS;
        if (card.lastScrapeResult !== lastScrapeResult) {
            changeCard(records, {card, listKey: getFeedListKey(accountID, feed)}, {lastScrapeResult});
            refreshWaitingReceipts(records, {...card, lastScrapeResult}, now);
        }
    }
}

/** Mends the connection of a feed that is known by its workspace. */
export function mendConnection(records: Records, policyID: string, feed: string, now: string): void {
    const known = listFeedsOf(records.store, policyID).find((one) => one.feed === feed);
    if (known) {
        setConnection(records, known.domainID, feed, false, now);
    }
}

/** Charges that were announced before the server stopped, also with cards that nobody has any more. */
function bookLeftCharges(services: Services): void {
    for (const {transactionID} of services.store.listTransactionsIn(CONST.TRANSACTION.STATUS.PENDING)) {
        services.later(BOOKING_MS, (recordsOf, now) => book(services, recordsOf, transactionID, now));
    }
}

/** Whose plastic card ends this month has the next one in time. It has the same number, and needs no word from its holder. */
function mailNextCards(services: Services, day: string): void {
    const {accounts, store} = services;
    const [year, month] = day.split('-');
    for (const card of listOwnCards(store)) {
        const isInUse = card.state === CONST.LEDGERRA_CARD.STATE.OPEN && !accounts.get(card.accountID ?? 0).isClosed;
        if (isInUse && !card.nameValuePairs?.isVirtual && getExpiration(card, day) === `${month}/${year}`) {
            mailCard(services, card);
        }
    }
}

/** Companies pay for what the app's own cards have spent, and with a new month monthly limits begin anew. */
function beginDay(services: Services, begunDay: string): void {
    services.later(0, (recordsOf, now) => {
        settleCards(services.store, now);
        if (begunDay.endsWith('-01')) {
            refreshSpendOfAll(recordsOf(0), now);
        }
    });
}

/** The banks behind all cards. A test lets people pay with one, lets the bank book that, or breaks a connection. */
export const cardIssuer: OutsideSystem<'checksByHand' | 'unreachable'> = {
    name: 'cardIssuer',
    troubles: ['checksByHand', 'unreachable'],
    resume: (services) => {
        bookLeftCharges(services);
        doEachDay(services, 'cardDays', (_endedDay, begunDay) => beginDay(services, begunDay));
        doEachDay(services, 'nextCards', (endedDay) => endedDay.endsWith('-01') && mailNextCards(services, endedDay));
    },
    events: {
        charge: outsideEvent(
            {cardID: number, merchant: text, amount, currency: optional(text), created: optional(day), chargeID: optional(text)},
            ({recordsOf, services, now}, {cardID, chargeID = createID(), created = now.slice(0, 10), ...charge}) => {
                const {store} = services;
                const card = requireCard(store, cardID);
                if (!isNoted(store, card, chargeID)) {
                    requireSpend(store, card, charge, now);
                    noteCharge(store, card, {...charge, chargeID, created});
                }
                const holder = findHolder(store, card, created);
                if (holder) {
                    for (const due of takeCharges(store, holder)) {
                        makeCharge(services, recordsOf, holder, due, now);
                    }
                }
            },
        ),
        /** Holds a card and asks its holder about a charge. */
        suspect: outsideEvent({cardID: number, merchant: text, amount}, ({recordsOf, services, now}, {cardID, merchant, amount: triggerAmount}) =>
            askAboutCharge(recordsOf(DOVETTA), requireCard(services.store, cardID), {triggerMerchant: merchant, triggerAmount}, now),
        ),
        book: outsideEvent({transactionID: id, amount: optional(amount)}, ({recordsOf, services, now}, {transactionID, amount: booked}) =>
            book(services, recordsOf, transactionID, now, booked),
        ),
        breakConnection: outsideEvent({cardID: number}, ({recordsOf, services, now}, {cardID}) => {
            const {bank, fundID} = requireCard(services.store, cardID);
            setConnection(recordsOf(0), Number(fundID), bank, true, now);
        }),
        finishSetUp: outsideEvent({policyID: id, feed: text}, ({recordsOf, now}, {policyID, feed}) => finishSetUp(recordsOf, policyID, feed, undefined, now)),
    },
};
