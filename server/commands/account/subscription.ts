import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {findBillingCard} from '../../records/banks/paymentCards';
import {tellAsDovetta} from '../../records/chats/assistant';
import {chargeCard, clearDebt} from '../../records/workspaces/billing';
import {describePayer} from '../../records/workspaces/domains';
import {addMonths, countAllMembers, getSubscription, tellDowngrade} from '../../records/workspaces/subscriptions';
import {getWords} from '../../words';
import {type Call, command} from '../command';
import {anyText, flag, number, oneOf, optional} from '../parameters';
import {Refusal} from '../Refusal';

const {ANNUAL, INVOICING, PAY_PER_USE} = CONST.SUBSCRIPTION.TYPE;
const {NVP_PRIVATE_SUBSCRIPTION} = KORUNDKEYS;

/** What the person pays by now. An invoiced subscription is changed by people, not by the app. */
function requireSubscription({accountID, store}: Call) {
    const subscription = getSubscription(store, accountID);
    if (!subscription || subscription.type === INVOICING) {
        throw Refusal.notAllowed('There is no subscription that the app can change.');
    }
    return subscription;
}

const answerInChat = ({accountID, now, recordsOf, store}: Call, answer: 'endRequested' | 'taxExempt') =>
    tellAsDovetta(recordsOf(CONST.ACCOUNT_ID.DOVETTA), accountID, getWords(store, accountID)[answer], now);

export const subscriptionCommands = [
    command({
        name: READ_COMMANDS.OPEN_SUBSCRIPTION_PAGE,
        parameters: {},
        run: ({accountID, store}) => {
            const subscription = getSubscription(store, accountID);
            return {korundData: subscription ? [mergeUpdate(NVP_PRIVATE_SUBSCRIPTION, subscription), ...describePayer(store, accountID)] : []};
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_SUBSCRIPTION_TYPE,
        movesMoney: true,
        parameters: {type: oneOf(ANNUAL, PAY_PER_USE)},
        run: (call, {type}) => {
            const {accountID, now, records, store} = call;
            const {type: before} = requireSubscription(call);
            if (before === type) {
                return;
            }
            if (before === ANNUAL && !store.getOwn(accountID, KORUNDKEYS.ACCOUNT)?.canDowngrade) {
                throw Refusal.notAllowed('The year has not ended yet.');
            }
            const day = now.slice(0, 10);
            const term = type === ANNUAL ? {endDate: addMonths(day, 12), userCount: countAllMembers(store, accountID)} : {endDate: null, userCount: null};
            records.mergeOwn(NVP_PRIVATE_SUBSCRIPTION, {type, ...term});
            tellDowngrade(records, accountID, day);
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_SUBSCRIPTION_AUTO_RENEW,
        movesMoney: true,
        parameters: {autoRenew: flag, disableAutoRenewReason: optional(anyText), disableAutoRenewAdditionalNote: optional(anyText)},
        run: (call, {autoRenew}) => {
            requireSubscription(call);
            call.records.mergeOwn(NVP_PRIVATE_SUBSCRIPTION, {autoRenew});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_SUBSCRIPTION_ADD_NEW_USERS_AUTOMATICALLY,
        movesMoney: true,
        parameters: {addNewUsersAutomatically: flag},
        run: (call, {addNewUsersAutomatically}) => {
            requireSubscription(call);
            call.records.mergeOwn(NVP_PRIVATE_SUBSCRIPTION, {addNewUsersAutomatically});
        },
    }),

    /** A commitment can grow during its year. */
    command({
        name: WRITE_COMMANDS.UPDATE_SUBSCRIPTION_SIZE,
        movesMoney: true,
        parameters: {userCount: number},
        run: (call, {userCount}) => {
            const {type, userCount: before = 0} = requireSubscription(call);
            if (type !== ANNUAL || !Number.isInteger(userCount) || userCount < Math.max(1, before)) {
                throw new Refusal('An annual subscription can only grow.');
            }
            call.records.mergeOwn(NVP_PRIVATE_SUBSCRIPTION, {userCount});
        },
    }),

    /** Tries the card once more. */
    command({
        name: WRITE_COMMANDS.CLEAR_OUTSTANDING_BALANCE,
        movesMoney: true,
        parameters: {},
        run: (call) => {
            const {accountID, now, records, store} = call;
            const owed = store.getOwn(accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED) ?? 0;
            if (owed > 0) {
                const declined = chargeCard(call, records, owed, findBillingCard(records)?.accountData?.currency ?? CONST.CURRENCY.USD, now);
                if (declined) {
                    throw new Refusal(`The bank has refused the payment: ${declined}.`);
                }
            }
            clearDebt(records);
        },
    }),

    command({
        name: WRITE_COMMANDS.CANCEL_BILLING_SUBSCRIPTION,
        movesMoney: true,
        parameters: {cancellationReason: anyText, cancellationNote: anyText},
        run: (call) => {
            requireSubscription(call);
            answerInChat(call, 'endRequested');
        },
    }),

    command({
        name: WRITE_COMMANDS.REQUEST_TAX_EXEMPTION,
        movesMoney: true,
        parameters: {},
        run: (call) => {
            requireSubscription(call);
            call.records.mergeOwn(NVP_PRIVATE_SUBSCRIPTION, {isTaxExempt: true});
            answerInChat(call, 'taxExempt');
        },
    }),
];
