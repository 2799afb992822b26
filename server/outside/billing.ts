import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {flag, text} from '../commands/parameters';
import {type OutsideSystem, outsideEvent} from './system';

const {AMOUNT_OWED, DUPLICATE_SUBSCRIPTION, FAILED_TO_CLEAR_BALANCE, HAS_FAILED_SETTLEMENTS, OWNER_OWES_AMOUNT, SUBSCRIPTION} = CONST.POLICY.OWNERSHIP_ERRORS;
const {EXPIRED_CARD, INSUFFICIENT_FUNDS} = CONST.SUBSCRIPTION.DECLINE_REASON;

/** Why a bank can refuse to pay a bill. */
const DECLINES = [INSUFFICIENT_FUNDS, EXPIRED_CARD, 'needsAuthentication'] as const;
export type Decline = (typeof DECLINES)[number];

type Trouble =
    | Decline
    | typeof AMOUNT_OWED
    | typeof DUPLICATE_SUBSCRIPTION
    | typeof FAILED_TO_CLEAR_BALANCE
    | typeof HAS_FAILED_SETTLEMENTS
    | typeof OWNER_OWES_AMOUNT
    | typeof SUBSCRIPTION;

/** The banks behind the cards that pay for the subscriptions. They pay what is due, unless a test wants something else. */
export const billing: OutsideSystem<Trouble> & {declines: readonly Decline[]} = {
    name: 'billing',
    declines: DECLINES,
    troubles: [...DECLINES, AMOUNT_OWED, DUPLICATE_SUBSCRIPTION, FAILED_TO_CLEAR_BALANCE, HAS_FAILED_SETTLEMENTS, OWNER_OWES_AMOUNT, SUBSCRIPTION],
    events: {
        /** Somebody has asked their bank for the money back, or that is settled. */
        dispute: outsideEvent({login: text, isOpen: flag}, ({recordsOf, services}, {login, isOpen}) => {
            const {accountID} = services.accounts.ensure(login);
            recordsOf(accountID).setOwn(KORUNDKEYS.NVP_PRIVATE_BILLING_DISPUTE_PENDING, isOpen ? 1 : null);
        }),
        /** Somebody pays by invoice from now on, as large companies do. */
        payByInvoice: outsideEvent({login: text}, ({recordsOf, services}, {login}) => {
            const {accountID} = services.accounts.ensure(login);
            recordsOf(accountID).mergeOwn(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION, {type: CONST.SUBSCRIPTION.TYPE.INVOICING});
        }),
    },
};
