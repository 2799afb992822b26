import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundKey} from '@/korund/types';
import {isLedgerraCard, listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import type {Card} from '@/types';
import type {RecordStore} from '../RecordStore';
import type {Charge} from './cardCharges';

// What banks know of their cards beyond what stands in the app's lists: the highest number of a card, who had each before, and each payment with it.
// No device has a record of these.

const {TRANSACTION, WORKSPACE_CARDS_LIST} = KORUNDKEYS.COLLECTION;

const LAST_CARD_ID = 'lastCardID' as KorundKey<number>;
const LOWEST_CARD_ID = 70_000;

/** Numbers only rise: a card that has gone leaves its number to no other, whose limit would count what the first one has paid. */
export function createCardID(store: RecordStore): number {
    const cardID = (store.get(LAST_CARD_ID) ?? findHighestCardID(store)) + 1;
    store.set(LAST_CARD_ID, cardID);
    return cardID;
}

function findHighestCardID({database}: RecordStore): number {
    const row = database.get<{highest: number | null}>(
        `SELECT max(cardID) AS highest FROM (
            SELECT json_extract(value, '$.cardID') AS cardID FROM records WHERE key >= ?1 AND key < ?1 || '~'
            UNION ALL SELECT json_extract(card.value, '$.cardID') FROM records, json_each(records.value) AS card
            WHERE records.key >= ?2 AND records.key < ?2 || '~' AND card.type = 'object'
        )`,
        ...[TRANSACTION, WORKSPACE_CARDS_LIST],
    );
    return Math.max(row?.highest ?? 0, LOWEST_CARD_ID);
}

const FORMER_CARDS = 'formerCards_';
/** Later than any day. */
const STILL = '~';

/** A card as somebody had it, until a day on which it was taken from them. */
type HeldCard = Card & {until: string};

/** By their numbers, those of one feed. */
type FormerKey = KorundKey<Record<string, HeldCard>>;

const getFormerKey = ({bank, fundID}: Card) => `${FORMER_CARDS}${fundID}_${bank}` as FormerKey;

export function noteFormerHolder(store: RecordStore, card: Card, until: string): void {
    const key = getFormerKey(card);
    store.set(key, {...store.get(key), [card.cardID]: {...card, until}});
}

/** A card that was taken from somebody. Its bank goes on telling of it. */
export function findFormerCard(store: RecordStore, cardID: number): Card | undefined {
    const key = store.findKeyOfField(FORMER_CARDS, String(cardID));
    return key ? store.get(key as FormerKey)?.[cardID] : undefined;
}

/** Everybody who has or had what the bank knows as one card, in that order. */
function listHolders(store: RecordStore, card: Card): HeldCard[] {
    const current = listCards(store.get(getFeedListKey(card.fundID ?? 0, card.bank))).map((one) => ({...one, until: STILL}));
    return [...Object.values(store.get(getFormerKey(card)) ?? {}), ...current].filter(({cardName}) => cardName === card.cardName);
}

/** Whose payment it was. On the day on which a card has changed hands that is whoever the bank names. */
export function findHolder(store: RecordStore, card: Card, day: string): Card | undefined {
    if (isLedgerraCard(card)) {
        return card;
    }
    const holders = listHolders(store, card).filter(({scrapeMinDate = '', until}) => scrapeMinDate <= day && day <= until);
    return holders.find(({cardID, until}) => day < until || cardID === card.cardID) ?? holders[0];
}

/** A payment that the bank has told of, and whether it has come to anybody. */
type NotedCharge = {charge: Charge; hasCome: boolean};

const getChargesKey = ({bank, cardID, cardName, fundID}: Card) => `chargesOfCard_${fundID}_${bank}_${cardName ?? cardID}` as KorundKey<NotedCharge[]>;

/** Nobody had it before, and its bank has told of nothing. */
export function isNewCard(store: RecordStore, card: Card): boolean {
    return !store.get(getChargesKey(card)) && listHolders(store, card).length === 1;
}

/** Whether the bank has told of a payment before. */
export const isNoted = (store: RecordStore, card: Card, chargeID: string): boolean =>
    !!store.get(getChargesKey(card))?.some(({charge}) => charge.chargeID === chargeID);

export function noteCharge(store: RecordStore, card: Card, charge: Charge): void {
    if (!isNoted(store, card, charge.chargeID)) {
        const key = getChargesKey(card);
        store.set(key, [...(store.get(key) ?? []), {charge, hasCome: false}]);
    }
}

/** What belongs to whoever has this card, or had it, and hasn't come yet. It is taken to come now. */
export function takeCharges(store: RecordStore, card: Card): Charge[] {
    const key = getChargesKey(card);
    const noted = store.get(key) ?? [];
    const due = noted.filter(({charge, hasCome}) => !hasCome && findHolder(store, card, charge.created)?.cardID === card.cardID);
    store.set(
        key,
        noted.map((known) => (due.includes(known) ? {...known, hasCome: true} : known)),
    );
    return due.map(({charge}) => charge);
}
