/*
 * Serves people who hold a Ledgerra card: they see its numbers, have it shipped, activate it,
 * replace it, or answer for a suspicious charge. Commands for one card begin with getOwnCard, and
 * those that ask for a code spend it through spendCode before they change or show anything.
 * Reporting and replacing check the kind of card before the code, so a request for the wrong card
 * doesn't use the code up. Virtual and physical cards part ways on replacement: the first gets a
 * new record, the second keeps its own.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {isCardActive, isLedgerraCard, listCards} from '@/libs/model/CardUtils/facts/cards';
import {arePersonalDetailsMissing} from '@/libs/model/PersonalDetailsUtils/facts/privateDetails';
import type {Card} from '@/types';
import {createError, requireCode} from '../../accounts/SignIn';
import {changeCard, findCard, type KnownCard} from '../../records/cards/cards';
import {findPolicyOfFeed} from '../../records/cards/companyCards';
import {answerAboutCharge, closeCard, getExpiration, issueCard, readCardNumbers, refreshSpend} from '../../records/cards/ledgerraCards';
import {type Call, command} from '../command';
import {anyText, day, flag, number, oneOf, text, withExample} from '../parameters';
import {REFUSAL_CODE, Refusal} from '../Refusal';
import {mailCard} from './mailCard';
import {tellOfCard} from './tellOfCard';

const {CARD_LIST, FORMS, PRIVATE_PERSONAL_DETAILS, VALIDATE_ACTION_CODE} = KORUNDKEYS;
const {FRAUD_TYPES, STATE} = CONST.LEDGERRA_CARD;
const {CARD_ISSUED, CARD_REPLACED, CARD_REPLACED_VIRTUAL} = CONST.REPORT.ACTIONS.TYPE;
/** So long the app can ask once more for a PIN whose answer got lost. */
const SECOND_LOOK_MS = 10 * 60 * 1000;

/** A card of the person who asks. What admins know of others' cards ends before numbers and codes. */
function getOwnCard({accountID, store}: Call, cardID: number): KnownCard {
    const known = findCard(store, cardID);
    // An unknown card has no accountID to compare and fails the first test. It gets the same
    // answer as somebody else's card, one from another bank or one that is no longer active.
    if (known?.card.accountID !== accountID || !isLedgerraCard(known.card) || !isCardActive(known.card)) {
        throw Refusal.notFound('card', cardID);
    }
    return known;
}

/**
 * A card without the fraud field counts as not on hold, thanks to the default.
 */
const isOnHold = ({fraud = FRAUD_TYPES.NONE}: Card) => fraud !== FRAUD_TYPES.NONE;

/**
 * The check has to come before the spending: a wrong code is refused there, and a right one serves
 * for a single action.
 */
function spendCode(call: Call, validateCode: string, describeError?: Parameters<typeof requireCode>[4]): void {
    requireCode(call, call.accountID, 'action', validateCode, describeError);
    call.codes.spend(call.accountID, 'action');
}

/**
 * Only an open card that isn't on hold can be shown, and a physical one only if it is a travel
 * card. That one gives its cvv alone, even if it is marked as virtual too; a plain virtual card
 * gives number and expiration as well.
 */
function reveal(call: Call, {card}: KnownCard) {
    if (card.state !== STATE.OPEN || isOnHold(card) || !(card.nameValuePairs?.isVirtual || card.nameValuePairs?.isTravelCard)) {
        throw Refusal.notAllowed(`Card ${card.cardID} can't be shown.`);
    }
    const {cvv, pan} = readCardNumbers(call.secrets, card);
    return card.nameValuePairs.isTravelCard ? {cvv} : {cvv, expiration: getExpiration(card, call.now), pan};
}

/**
 * Without a workspace for the card's feed the policyID is left empty instead of stopping the
 * command.
 */
const describeForChat = ({accountID, store}: Call, {bank, cardID, fundID}: Card) => ({
    policyID: findPolicyOfFeed(store, Number(fundID), bank) ?? '',
    assigneeAccountID: accountID,
    cardID,
});

function tellOfReplacement(call: Call, card: Card, actionName: typeof CARD_REPLACED | typeof CARD_REPLACED_VIRTUAL): void {
    tellOfCard(call, actionName, 'replaced a card', describeForChat(call, card));
}

const cardHolder = {
    legalFirstName: text,
    legalLastName: text,
    phoneNumber: text,
    addressCity: text,
    addressStreet: text,
    addressStreet2: anyText,
    addressZip: anyText,
    addressCountry: text,
    addressState: anyText,
    dob: day,
    validateCode: text,
};

/**
 * Leaves the code out, so it isn't part of what is saved with the holder's details.
 */
type CardHolder = Record<Exclude<keyof typeof cardHolder, 'validateCode'>, string>;

function saveCardHolder({records, store, accountID}: Call, sent: CardHolder): void {
    // Earlier addresses are kept but lose their current mark, and the new one goes to the end. So
    // exactly one address is current.
    const earlier = store.getOwn(accountID, PRIVATE_PERSONAL_DETAILS)?.addresses ?? [];
    const address = {
        street: [sent.addressStreet, sent.addressStreet2].filter(Boolean).join('\n'),
        city: sent.addressCity,
        state: sent.addressState,
        zip: sent.addressZip,
        country: sent.addressCountry,
        current: true,
    };
    const {dob, legalFirstName, legalLastName, phoneNumber} = sent;
    const addresses = [...earlier.map((old) => ({...old, current: false})), address];
    records.mergeOwn(PRIVATE_PERSONAL_DETAILS, {dob, legalFirstName, legalLastName, phoneNumber, addresses});
}

export const heldCardCommands = [
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.REVEAL_LEDGERRA_CARD_DETAILS,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {cardID: number, validateCode: text},
        run: (call, {cardID, validateCode}) => {
            const known = getOwnCard(call, cardID);
            // Stands before the code is spent, so the holder can still use it for the command that
            // sends the details and shows the card in one go.
            if (known.card.nameValuePairs?.isVirtual && arePersonalDetailsMissing(call.store.getOwn(call.accountID, PRIVATE_PERSONAL_DETAILS))) {
                throw new Refusal('The card has no holder yet.', {jsonCode: REFUSAL_CODE.NOT_FOUND});
            }
            spendCode(call, validateCode);
            return reveal(call, known);
        },
    }),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.SET_PERSONAL_DETAILS_AND_REVEAL_LEDGERRA_CARD,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {...cardHolder, cardID: number},
        run: (call, {cardID, validateCode, ...sent}) => {
            const known = getOwnCard(call, cardID);
            // Missing details are no reason to refuse here, since they come with the request and
            // are saved before the card is shown.
            spendCode(call, validateCode);
            saveCardHolder(call, sent);
            return reveal(call, known);
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_PERSONAL_DETAILS_AND_SHIP_LEDGERRA_CARDS,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: cardHolder,
        run: (call, {validateCode, ...sent}) => {
            // A wrong code is reported as an error of the details form. Other commands pass a
            // different place, depending on where the code was asked for.
            spendCode(call, validateCode, (message) => mergeUpdate(FORMS.PERSONAL_DETAILS_FORM, {errors: createError(message)}));
            saveCardHolder(call, sent);
            for (const {cardID, state} of listCards(call.store.getOwn(call.accountID, CARD_LIST))) {
                // Of the cards in the wallet only those still waiting for an address go on. The
                // others are neither changed nor mailed.
                const known = state === STATE.STATE_NOT_ISSUED ? findCard(call.store, cardID) : undefined;
                if (known) {
                    // With the new state the card no longer counts as waiting, so sending the
                    // details again doesn't mail it twice.
                    changeCard(call.records, known, {state: STATE.NOT_ACTIVATED});
                    mailCard(call, known.card);
                    tellOfCard(call, CARD_ISSUED, 'added shipping details', {...describeForChat(call, known.card), hadMissingAddress: true});
                }
            }
        },
    }),

    /** Whoever knows the last digits has the card in hand. The PIN is told once, and lies in no record. */
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.ACTIVATE_PHYSICAL_LEDGERRA_CARD,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {cardLastFourDigits: withExample(text, '1234'), cardID: number},
        run: (call, {cardID, cardLastFourDigits}) => {
            const known = getOwnCard(call, cardID);
            const {card} = known;
            const statusChanges = card.nameValuePairs?.statusChanges ?? [];
            const {date = '', status} = statusChanges.at(-1) ?? {};
            // The stored time has a space in the middle and no zone, so it is turned into an ISO
            // time in UTC before parsing. The last change must be the activation itself: nine
            // minutes later the PIN is still told, after exactly ten it isn't. Without any change
            // the status is undefined and the result is false.
            const isJustActivated = status === STATE.OPEN && call.clock.now() - Date.parse(`${date.replace(' ', 'T')}Z`) < SECOND_LOOK_MS;
            // Two cases pass for a physical card: it waits for activation, or it was activated a
            // moment ago and the PIN is asked for again.
            if (card.nameValuePairs?.isVirtual || !(card.state === STATE.NOT_ACTIVATED || isJustActivated)) {
                throw Refusal.notFound('card to activate', cardID);
            }
            const {pan, pin} = readCardNumbers(call.secrets, card);
            if (pan.slice(-4) !== cardLastFourDigits) {
                const errors = createError('activateCardPage.error.thatDidNotMatch');
                // The refusal carries an update that puts the error on this card in the wallet, so
                // the app can show it there.
                throw new Refusal('These digits stand on another card.', {korundData: [mergeUpdate(CARD_LIST, {[cardID]: {errors}})]});
            }
            // A second look tells the PIN and writes nothing. Another status change would start
            // the ten minutes anew with each request.
            if (!isJustActivated) {
                // Activation clears the reason that a replacement has left on the card, and adds
                // to the history instead of replacing it.
                const nameValuePairs = {terminationReason: null, statusChanges: [...statusChanges, {date: call.now, status: STATE.OPEN}]};
                changeCard(call.records, known, {state: STATE.OPEN, lastFourPAN: cardLastFourDigits, nameValuePairs});
            }
            return {pin};
        },
    }),

    /** The card stops at once, and another one takes its place. */
    command({
        name: WRITE_COMMANDS.REPORT_VIRTUAL_LEDGERRA_CARD_FRAUD,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {cardID: number, validateCode: text},
        run: (call, {cardID, validateCode}) => {
            const {card} = getOwnCard(call, cardID);
            const {fundID, nameValuePairs = {}} = card;
            // Physical cards have their own command below, and this check comes before the code so
            // that a mix-up doesn't cost the holder the code.
            if (!nameValuePairs.isVirtual) {
                throw Refusal.notFound('virtual card', cardID);
            }
            spendCode(call, validateCode, (message) => mergeUpdate(VALIDATE_ACTION_CODE, {errorFields: {reportVirtualCard: createError(message)}}));
            const policyID = findPolicyOfFeed(call.store, Number(fundID), card.bank) ?? '';
            // The new card begins its own history, so the old status changes stay behind. The
            // other settings, such as title and limit, go along, and replacedCardID points back to
            // the reported card.
            const {statusChanges: _changes, ...kept} = nameValuePairs;
            const replacement = issueCard(
                call.records,
                call.secrets,
                {policyID, fundID: Number(fundID), holderID: call.accountID, state: STATE.OPEN, nameValuePairs: {...kept, replacedCardID: cardID}},
                call.now,
            );
            closeCard(call.records, cardID, STATE.STATE_DEACTIVATED, call.now);
            refreshSpend(call.records, replacement.cardID, call.now);
            tellOfReplacement(call, replacement, CARD_REPLACED_VIRTUAL);
        },
    }),

    command({
        name: WRITE_COMMANDS.REQUEST_REPLACEMENT_LEDGERRA_CARD,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {cardID: number, reason: oneOf('damaged', 'stolen'), validateCode: text},
        run: (call, {cardID, reason: terminationReason, validateCode}) => {
            const known = getOwnCard(call, cardID);
            const {card} = known;
            // Only a card in use can be replaced. One that is still on its way after an earlier
            // request is NOT_ACTIVATED and is refused, so a repeated request doesn't mail another.
            if (card.nameValuePairs?.isVirtual || card.state !== STATE.OPEN) {
                throw Refusal.notFound('physical card', cardID);
            }
            spendCode(call, validateCode, (message) => mergeUpdate(FORMS.REPORT_PHYSICAL_CARD_FORM, {errors: createError(message)}));
            const statusChanges = [...(card.nameValuePairs?.statusChanges ?? []), {date: call.now, status: STATE.STATE_DEACTIVATED}];
            // The record and its cardID stay the same. The card goes back to waiting until its
            // holder types the last digits of the new one, which ACTIVATE_PHYSICAL_LEDGERRA_CARD
            // then saves.
            const change = {state: STATE.NOT_ACTIVATED, nameValuePairs: {terminationReason, statusChanges}};
            // Whatever was the matter with the old number doesn't concern the new one.
            changeCard(call.records, known, {...change, lastFourPAN: null, fraud: FRAUD_TYPES.NONE});
            answerAboutCharge(call.records, card, true);
            // The card is put together with the new history, so the mailing goes by a list that
            // already includes this deactivation.
            mailCard(call, {...card, nameValuePairs: {...card.nameValuePairs, statusChanges}});
            tellOfReplacement(call, card, CARD_REPLACED);
        },
    }),

    /** The holder says whether a charge was theirs. Whoever has the card's number otherwise can't use it any more. */
    command({
        name: WRITE_COMMANDS.RESOLVE_FRAUD_ALERT,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {cardID: number, isFraud: flag},
        run: (call, {cardID, isFraud}) => {
            const known = getOwnCard(call, cardID);
            // A charge that wasn't the holder's closes the card, and this command issues no other.
            // If it was theirs, the question is settled and the fraud mark is cleared, which ends
            // the hold that keeps reveal from showing the card.
            if (isFraud) {
                closeCard(call.records, cardID, STATE.STATE_DEACTIVATED, call.now);
            } else {
                answerAboutCharge(call.records, known.card, false);
                changeCard(call.records, known, {fraud: FRAUD_TYPES.NONE});
            }
        },
    }),
];
