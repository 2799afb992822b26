import {CONST} from '@/CONST';
import {isExpenseSplit} from '@/libs/model/TransactionUtils/facts/kinds';
import type {Policy, Report, Transaction, ViolationName} from '@/types';
import type {RecordStore} from '../RecordStore';
import {findViolations, getSpend, readRules} from './violations';

const {OVER_CATEGORY_LIMIT, OVER_LIMIT, RECEIPT_REQUIRED} = CONST.VIOLATIONS;
const ABOUT_AMOUNTS: ReadonlyArray<ViolationName | undefined> = [OVER_CATEGORY_LIMIT, OVER_LIMIT, RECEIPT_REQUIRED];

/** Each part of a purchase can be small enough to pass unseen where the purchase isn't. */
export function isPartOfLargePurchase(store: RecordStore, report: Report, policy: Policy, part: Transaction, limit: number, now: string): boolean {
    const original = store.getTransaction(part.comment?.originalTransactionID ?? '');
    if (!original || !isExpenseSplit(part, original)) {
        return false;
    }
    const rules = readRules(store, policy, report, now);
    const whole = {...original, receipt: part.receipt};
    return (getSpend(rules, whole) ?? limit) >= limit || findViolations(store, whole, rules, []).some(({name}) => ABOUT_AMOUNTS.includes(name));
}
