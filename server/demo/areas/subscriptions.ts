import {CONST} from '@/CONST';
import {addPaymentCard, type SentCard} from '../../records/banks/paymentCards';
import type {Records} from '../../records/Records';
import {addReceipt} from '../../records/workspaces/billing';
import {addMonths, beginSubscription, buildBill} from '../../records/workspaces/subscriptions';
import {DAY_MINUTES, type DemoArea} from '../stage';
import {ACCOUNTANT} from './coding';

const PAID_MONTHS = 3;
/** Long enough for the time of trial to end before the first of these months, also where the present one is at its end. */
export const SUBSCRIBED_DAYS = 155;

type PayingCard = Pick<SentCard, 'addressName' | 'addressZip' | 'cardNumber'>;

/** A card that has paid the last bills of somebody's workspaces. */
export function payEachMonth(own: Records, card: PayingCard, began: string, now: string): void {
    const cardYear = String(Number(now.slice(0, 4)) + 3);
    addPaymentCard(own, {...card, cardMonth: '8', cardYear, currency: CONST.CURRENCY.USD}, {isBillingCard: true});
    beginSubscription(own, own.accountID, began);
    for (let monthsAgo = PAID_MONTHS; monthsAgo > 0; monthsAgo--) {
        const day = addMonths(now, 1 - monthsAgo);
        const {total, currency} = buildBill(own, own.accountID, addMonths(day, -1).slice(0, 7));
        addReceipt(own, total, currency, `${day} 00:00:00.000`);
    }
}

/** Both who own workspaces pay for them. */
export const addSubscriptions: DemoArea = ({services: {clock}, records, people: {maya}, ago}) => {
    const began = ago(SUBSCRIBED_DAYS * DAY_MINUTES);
    const pay = (accountID: number, card: PayingCard) => payEachMonth(records.as(accountID), card, began, clock.text());
    pay(maya.accountID, {addressName: 'Maya Lindqvist', addressZip: '04101', cardNumber: '4111111111111111'});
    pay(records.accountIDOf(ACCOUNTANT), {addressName: 'Nora Brandt', addressZip: '04103', cardNumber: '5555555555554444'});
};
