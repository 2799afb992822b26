/*
 * Lets admins give company cards to members, take them back, ask for news of them and change their
 * settings. Assigning leads from a feed the admin manages to a free card on it, then to the
 * holder, the chat and the first charges. Unassigning and updating start from requireCard, which
 * finds the card together with the list it lies in. The checks come before the writes, so a
 * refused request has changed nothing.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {hasBrokenConnection, listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey, parseFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {cardIssuer, sendFirstCharges} from '../../outside/cardIssuer';
import {meets} from '../../outside/system';
import {listPeopleOf} from '../../records/audiences';
import {changeCard, findCard, type KnownCard} from '../../records/cards/cards';
import {giveCompanyCard, requireCardholder, takeCard} from '../../records/cards/companyCards';
import {type Call, command} from '../command';
import {asJSON, day, id, login, mapOf, number, optional, text, withExample} from '../parameters';
import {Refusal} from '../Refusal';
import {cardSetting} from './cardSetting';
import {requireFeed} from './feeds';
import {tellOfCard} from './tellOfCard';

const {VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
/**
 * Lets names such as xero_export_bank_account through. Because the pattern covers the whole name,
 * a field like cardTitle can't be written by way of the export accounts.
 */
const EXPORT_FIELD = /^[a-z_]+_export_[a-z_]+$/;

/**
 * An unknown card and a card whose list isn't meant for the caller get the same refusal, so the
 * answer doesn't tell which of the two it was.
 */
function requireCard({accountID, store}: Call, cardID: number): KnownCard {
    const known = findCard(store, cardID);
    if (!known || !listPeopleOf(store, known.listKey).includes(accountID)) {
        throw Refusal.notFound('card', cardID);
    }
    return known;
}

export const companyCardCommands = [
    command({
        name: WRITE_COMMANDS.ASSIGN_COMPANY_CARD,
        movesMoney: true,
        knownBy: 'reportActionID',
        parameters: {
            policyID: id,
            bankName: withExample(text, VISA),
            encryptedCardNumber: text,
            cardName: text,
            email: login,
            startDate: optional(day),
            reportActionID: id,
        },
        run: (call, {policyID, bankName, encryptedCardNumber, cardName: cardTitle, email, startDate, reportActionID}) => {
            const {records, store} = call;
            const place = requireFeed(call, policyID, bankName);
            // The record holds two things side by side: cardList has the cards that the bank
            // offers, and the rest are the cards already given out.
            const {cardList = {}, ...cards} = store.get(getFeedListKey(place.domainID, place.feed)) ?? {};
            // Pairs a card's number with the value the app sends for it. A feed that lists
            // accounts by name has no separate value, so the name stands for both.
            const offered = [...Object.entries(cardList), ...(place.accountList ?? []).map((name) => [name, name] as const)];
            const [cardNumber] = offered.find(([, sent]) => sent === encryptedCardNumber) ?? [];
            // A card that was given out carries its number as cardName, so finding that number
            // there means it is taken.
            if (!cardNumber || listCards(cards).some((card) => card.cardName === cardNumber)) {
                throw new Refusal(cardNumber ? 'Somebody has this card already.' : 'The bank knows no such card.');
            }
            const accountID = records.accountIDOf(email);
            requireCardholder(store, policyID, accountID);
            // Days written as year, month and day can be compared as text. A start that is missing
            // or lies after today becomes today.
            const today = call.now.slice(0, 10);
            // Where the admin is, another day may have begun.
            const firstDay = startDate && startDate < today ? startDate : today;
            const card = giveCompanyCard(records, place, {accountID, cardNumber, cardTitle, startDate: firstDay});
            tellOfCard(call, CONST.REPORT.ACTIONS.TYPE.CARD_ASSIGNED, 'assigned a company card', {
                policyID,
                assigneeAccountID: accountID,
                cardID: card.cardID,
                reportActionID,
                chatOwnerID: records.accountIDOf(records.policy(policyID).owner),
            });
            // Comes last, because the charges need the card that was made above.
            sendFirstCharges(call, card);
        },
    }),

    command({
        name: WRITE_COMMANDS.UNASSIGN_COMPANY_CARD,
        movesMoney: true,
        parameters: {cardID: number},
        run: (call, {cardID}) => {
            const {card, listKey} = requireCard(call, cardID);
            const {accountID, feed} = parseFeedListKey(listKey);
            // Ledgerra's own cards are found by requireCard too, but they aren't taken back this
            // way and count as not found.
            if (feed === CONST.LEDGERRA_CARD.BANK) {
                throw Refusal.notFound('company card', cardID);
            }
            takeCard(call.records, accountID, feed, card, call.now);
        },
    }),

    /** Asks the bank what has been paid meanwhile. */
    command({
        name: WRITE_COMMANDS.UPDATE_COMPANY_CARD,
        movesMoney: true,
        parameters: {cardID: number},
        run: (call, {cardID}) => {
            const known = requireCard(call, cardID);
            // A connection known to be broken is refused without turning to the issuer, who may
            // also be unreachable for this one call.
            if (hasBrokenConnection(known.card) || meets(call, cardIssuer, 'unreachable')) {
                throw new Refusal('The bank gives no answer. Somebody may have to sign in there again.');
            }
            changeCard(call.records, known, {lastScrape: call.now, lastUpdated: call.now, lastScrapeResult: CONST.JSON_CODE.SUCCESS});
        },
    }),

    cardSetting(WRITE_COMMANDS.UPDATE_COMPANY_CARD_NAME, {cardName: text}, ({cardName: cardTitle}) => ({nameValuePairs: {cardTitle}})),
    cardSetting(
        WRITE_COMMANDS.SET_CARD_EXPORT_ACCOUNT,
        {exportAccountDetails: withExample(asJSON(mapOf(text)), JSON.stringify({xero_export_bank_account: 'cards'}))},
        ({exportAccountDetails}) => {
            // One name that doesn't fit refuses the whole request, so no part of it is saved.
            if (!exportAccountDetails.every(([name]) => EXPORT_FIELD.test(name))) {
                throw new Refusal('Cards have no such export account.');
            }
            return {nameValuePairs: Object.fromEntries(exportAccountDetails)};
        },
    ),
];
