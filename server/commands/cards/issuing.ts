/*
 * Issues cards against the fund that pays for them, lets admins take them away, and sets the
 * account and frequency of their settlement. Both issuing commands end in issue, which finds the
 * workspace through getPolicyOfFund, makes its checks, spends the validate code and only then
 * creates the card, mails it where needed and tells of it. Commands on an existing card start with
 * getLedgerraCard, which also decides who may see it. The two halves meet in the settings of the
 * fund: issue refuses until a paymentBankAccountID stands there, which is what configuring the
 * cards writes.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {isCardActive, isLedgerraCard} from '@/libs/model/CardUtils/facts/cards';
import {arePersonalDetailsMissing} from '@/libs/model/PersonalDetailsUtils/facts/privateDetails';
import type {CardLimitType, Policy} from '@/types';
import {createError, requireCode} from '../../accounts/SignIn';
import {cardIssuer} from '../../outside/cardIssuer';
import {meets} from '../../outside/system';
import {listPeopleOf} from '../../records/audiences';
import {requireSettlementAccount} from '../../records/banks/bankAccounts';
import {requireOwnersWill} from '../../records/banks/sharedAccounts';
import {findCard, type KnownCard} from '../../records/cards/cards';
import {findPolicyOfFeed, requireCardholder} from '../../records/cards/companyCards';
import {closeCard, issueCard, refreshSpend, requireLimitType} from '../../records/cards/ledgerraCards';
import {tellOfTakenCards} from '../../records/cards/takenCards';
import {describePolicy} from '../../records/views';
import {type Call, command} from '../command';
import {amount, anyText, id, login, number, oneOf, text} from '../parameters';
import {Refusal} from '../Refusal';
import {mailCard} from './mailCard';
import {tellOfCard} from './tellOfCard';

const {ISSUE_NEW_LEDGERRA_CARD, LEDGERRA_CARD_BANK_ACCOUNT_METADATA, PRIVATE_LEDGERRA_CARD_SETTINGS} = KORUNDKEYS.COLLECTION;
const {FREQUENCY_SETTING, LIMIT_TYPES, LIMIT_VALUE, STATE} = CONST.LEDGERRA_CARD;
const {CARD_ISSUED, CARD_ISSUED_VIRTUAL, CARD_MISSING_ADDRESS} = CONST.REPORT.ACTIONS.TYPE;

const newCard = {
    assigneeEmail: login,
    limit: amount,
    limitType: oneOf(...Object.values(LIMIT_TYPES)),
    cardTitle: text,
    validateCode: text,
    domainAccountID: number,
};

type NewCard = {assigneeEmail: string; limit: number; limitType: CardLimitType; cardTitle: string; validateCode: string; domainAccountID: number};

/** The workspace whose cards a fund pays for. The money of a domain is for its own admins, whoever runs the workspace. */
function getPolicyOfFund({accountID, records, store}: Call, fundID: number): Policy {
    const key = memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, fundID);
    const policy = records.policyToManage(findPolicyOfFeed(store, fundID, CONST.LEDGERRA_CARD.BANK) ?? '');
    // The people are looked up by the settings key of the fund and not by the workspace, so
    // somebody who passed policyToManage can still end here.
    if (!listPeopleOf(store, key).includes(accountID)) {
        throw Refusal.notFound('fund', fundID);
    }
    return policy;
}

/**
 * Each check throws before issueCard is reached, so a refused request leaves no card behind. The
 * domainAccountID that is sent serves as the number of the fund.
 */
function issue(call: Call, {assigneeEmail, domainAccountID: fundID, limit, limitType, cardTitle, validateCode}: NewCard, isVirtual: boolean): void {
    const {accountID, now, records, secrets, store} = call;
    const policy = getPolicyOfFund(call, fundID);
    const holderID = records.accountIDOf(assigneeEmail);
    requireCardholder(store, policy.id, holderID);
    requireLimitType(store, fundID, limitType);
    if (!store.get(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, fundID))?.paymentBankAccountID) {
        throw Refusal.notAllowed('No bank account settles the cards of this workspace.', CONST.REFUSAL_REASON.NO_SETTLEMENT_ACCOUNT);
    }
    // The limit counts in hundredths of the unit of LIMIT_VALUE. With a LIMIT_VALUE of 20, a limit
    // of 2000 passes, while 2001 and 0 are refused.
    if (limit <= 0 || limit > LIMIT_VALUE * 100) {
        throw new Refusal(`A new card's limit lies above 0 and up to ${LIMIT_VALUE}.`);
    }
    // The callback files the message of a failed code under the key of this workspace's issuing
    // flow.
    requireCode(call, accountID, 'action', validateCode, (message) =>
        mergeUpdate(memberKey(ISSUE_NEW_LEDGERRA_CARD, policy.id), {errors: createError(message)}),
    );
    // Spent after the last check, so that a request refused for its limit or for want of a bank
    // account does not use up the code.
    call.codes.spend(accountID, 'action');

    const lacksDetails = arePersonalDetailsMissing(store.getOwn(holderID, KORUNDKEYS.PRIVATE_PERSONAL_DETAILS));
    const nameValuePairs = {cardTitle, limitType, unapprovedExpenseLimit: limit, ...(isVirtual && {isVirtual, issuedBy: accountID})};
    // A virtual card is open at once, whatever is known of its holder. A plastic one without
    // personal details is kept as not issued, and with them it waits for activation. The action
    // name goes with the state, so the two are chosen together.
    const [state, actionName] = isVirtual
        ? [STATE.OPEN, CARD_ISSUED_VIRTUAL]
        : lacksDetails
          ? [STATE.STATE_NOT_ISSUED, CARD_MISSING_ADDRESS]
          : [STATE.NOT_ACTIVATED, CARD_ISSUED];
    const card = issueCard(records, secrets, {policyID: policy.id, fundID, holderID, state, nameValuePairs}, now);
    // Of the three states only this one belongs to a plastic card that has an address to go to.
    if (state === STATE.NOT_ACTIVATED) {
        mailCard(call, card);
    }
    tellOfCard(call, actionName, 'issued a card', {policyID: policy.id, assigneeAccountID: holderID, cardID: card.cardID});
}

/** One of the app's own cards, for its holder and the admins of its workspace. */
export function getLedgerraCard({accountID, store}: Call, cardID: number): KnownCard {
    const known = findCard(store, cardID);
    // A number without a card, a card of another bank and a card of somebody else get the same
    // answer, so it does not tell them apart.
    if (!known || !isLedgerraCard(known.card) || !(known.card.accountID === accountID || listPeopleOf(store, known.listKey).includes(accountID))) {
        throw Refusal.notFound('card', cardID);
    }
    return known;
}

export const issuingCommands = [
    command({
        name: READ_COMMANDS.START_ISSUE_NEW_CARD_FLOW,
        parameters: {policyID: id},
        run: ({accountID, records, store}, {policyID}) => {
            // Called for its refusal alone; the policy it returns is not needed.
            records.policyToManage(policyID);
            return {korundData: describePolicy(store, accountID, policyID)};
        },
    }),

    command({
        name: READ_COMMANDS.OPEN_CARD_DETAILS_PAGE,
        parameters: {cardID: number},
        run: (call, {cardID}) => {
            getLedgerraCard(call, cardID);
            refreshSpend(call.records, cardID, call.now);
        },
    }),

    command({
        name: WRITE_COMMANDS.CREATE_ADMIN_ISSUED_VIRTUAL_CARD,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {...newCard, policyID: id},
        run: (call, {policyID, ...sent}) => {
            // The fund decides where the card goes, so a policyID that disagrees with it is
            // refused. Otherwise the card would land in a workspace other than the one named.
            if (getPolicyOfFund(call, sent.domainAccountID).id !== policyID) {
                throw Refusal.notFound('fund', sent.domainAccountID);
            }
            issue(call, sent, true);
        },
    }),

    command({
        name: WRITE_COMMANDS.CREATE_LEDGERRA_CARD,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {...newCard, feedCountry: anyText},
        // The country is accepted as a parameter but taken out here, so issue gets just the fields
        // of NewCard.
        run: (call, {feedCountry: _country, ...sent}) => issue(call, sent, false),
    }),

    command({
        name: WRITE_COMMANDS.CARD_DEACTIVATE,
        movesMoney: true,
        parameters: {cardID: number},
        run: (call, {cardID}) => {
            const {card, listKey} = getLedgerraCard(call, cardID);
            // The holder gets through getLedgerraCard too, so admins are told apart here. A holder
            // is answered with notAllowed, a stranger already with notFound.
            if (!listPeopleOf(call.store, listKey).includes(call.accountID)) {
                throw Refusal.notAllowed('Only admins take cards away.');
            }
            closeCard(call.records, cardID, STATE.STATE_DEACTIVATED, call.now);
            const policy = call.store.getPolicy(findPolicyOfFeed(call.store, Number(card.fundID), card.bank) ?? '');
            // No news goes out for a card without a holder, for an admin's own card, or for one
            // that isCardActive turns down.
            if (policy && card.accountID && card.accountID !== call.accountID && isCardActive(card)) {
                tellOfTakenCards(call.records, policy, card.accountID, [card], call.now);
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.CONFIGURE_LEDGERRA_CARDS_FOR_POLICY,
        isForOwnerOnly: true,
        movesMoney: true,
        parameters: {policyID: id, bankAccountID: number},
        run: (call, {policyID, bankAccountID}) => {
            const {workspaceAccountID = 0} = call.records.policyToManage(policyID);
            requireSettlementAccount(call.records, bankAccountID);
            // An issuer that checks by hand gets no settings yet. The answer puts the workspace on
            // the waitlist, and paymentBankAccountID stays as it was.
            if (meets(call, cardIssuer, 'checksByHand')) {
                return {korundData: [mergeUpdate(memberKey(LEDGERRA_CARD_BANK_ACCOUNT_METADATA, workspaceAccountID), {isOnWaitlist: true})]};
            }
            // Has to come before the merge, so that a refusal leaves the old settlement account in
            // place.
            requireOwnersWill(call.records, bankAccountID, policyID);
            call.records.merge(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, workspaceAccountID), {
                paymentBankAccountID: bankAccountID,
                preferredPolicy: policyID,
                isMonthlySettlementAllowed: true,
            });
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_FREQUENCY,
        movesMoney: true,
        parameters: {workspaceAccountID: number, settlementFrequency: oneOf(...Object.values(FREQUENCY_SETTING))},
        run: (call, {workspaceAccountID, settlementFrequency}) => {
            getPolicyOfFund(call, workspaceAccountID);
            // The frequency itself is not stored: null stands for daily, and the time of the
            // change for the other setting.
            const monthlySettlementDate = settlementFrequency === FREQUENCY_SETTING.DAILY ? null : call.now;
            call.records.merge(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, workspaceAccountID), {monthlySettlementDate});
        },
    }),
];
