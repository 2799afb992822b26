import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {filterInactiveCards, isLedgerraCard, listCards} from '@/libs/model/CardUtils/facts/cards';
import type {Card, Policy} from '@/types';
import {getWords} from '../../words';
import {escapeHTML} from '../builders';
import {tellAsDovetta} from '../chats/assistant';
import type {Records} from '../Records';
import {findPolicyOfFeed, takeCard} from './companyCards';
import {closeCard} from './ledgerraCards';

const {DOVETTA} = CONST.ACCOUNT_ID;

const describeCards = (cards: readonly Card[]) =>
    cards
        .map(({lastFourPAN, nameValuePairs}) => escapeHTML([nameValuePairs?.cardTitle, lastFourPAN && `•••• ${lastFourPAN}`].filter(Boolean).join(' ')))
        .join(', ');

/** People find out from this, and not at the till. */
export function tellOfTakenCards(records: Records, {name}: Policy, accountID: number, cards: readonly Card[], now: string): void {
    const words = getWords(records.store, accountID);
    tellAsDovetta(records.as(DOVETTA), accountID, words.cardsGone(escapeHTML(name), describeCards(cards)), now);
}

/**
 * Whoever has left a workspace must not go on spending its money. Its own cards are closed, and those of banks are free for somebody else. They are
 * told, and so is the owner of the workspace, unless it was the owner who has done it.
 */
export function takeCardsOfLeaver(records: Records, policy: Policy, accountID: number, now: string): void {
    const {store} = records;
    const {id: policyID, name, ownerAccountID = 0} = policy;
    const cards = listCards(filterInactiveCards(store.getOwn(accountID, KORUNDKEYS.CARD_LIST))).filter(
        ({bank, fundID}) => findPolicyOfFeed(store, Number(fundID), bank) === policyID,
    );
    if (cards.length === 0) {
        return;
    }
    for (const card of cards) {
        if (isLedgerraCard(card)) {
            closeCard(records, card.cardID, CONST.LEDGERRA_CARD.STATE.STATE_DEACTIVATED, now);
        } else {
            takeCard(records, Number(card.fundID), card.bank, card, now);
        }
    }
    tellOfTakenCards(records, policy, accountID, cards, now);
    if (![accountID, records.accountID].includes(ownerAccountID)) {
        const words = getWords(store, ownerAccountID);
        const returned = words.cardsReturned(escapeHTML(store.getDetails(accountID).displayName ?? ''), escapeHTML(name), describeCards(cards));
        tellAsDovetta(records.as(DOVETTA), ownerAccountID, cards.every(isLedgerraCard) ? returned : `${returned} ${words.blockAtBank}`, now);
    }
}
