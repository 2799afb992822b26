import {CONST} from '@/CONST';
import type {Maybe, Transaction, TransactionViolation, TransactionViolations} from '@/types';
import {isTransactionPendingDelete} from './states';

const {BROKEN_CARD_CONNECTION, BROKEN_CARD_CONNECTION_530} = CONST.RTER_VIOLATION_TYPES;
const {PROHIBITED_EXPENSE, RTER} = CONST.VIOLATIONS;

/** An expense that is being deleted has nothing left to fix. */
export function doesTransactionSupportViolations(transaction: Maybe<Transaction>): transaction is Transaction {
    return !!transaction?.transactionID && !isTransactionPendingDelete(transaction);
}

export function isBrokenConnectionViolation({name, data}: TransactionViolation): boolean {
    return name === RTER && (data?.rterType === BROKEN_CARD_CONNECTION || data?.rterType === BROKEN_CARD_CONNECTION_530);
}

/** Whether a receipt waits for the card charge that belongs to it. */
export function hasPendingRTERViolation(violations: Maybe<TransactionViolations>): boolean {
    return !!violations?.some((violation) => violation.name === RTER && violation.data?.pendingPattern && !isBrokenConnectionViolation(violation));
}

/** Puts all that was forbidden into one violation at the end, which is read as one sentence. */
export function mergeProhibitedViolations(violations: TransactionViolations): TransactionViolations {
    const prohibited = violations.filter(({name}) => name === PROHIBITED_EXPENSE);
    if (prohibited.length === 0) {
        return violations;
    }
    const rules = prohibited.flatMap(({data}) => data?.prohibitedExpenseRule ?? []);
    const merged = {name: PROHIBITED_EXPENSE, type: CONST.VIOLATION_TYPES.VIOLATION, data: {prohibitedExpenseRule: rules}};
    return [...violations.filter(({name}) => name !== PROHIBITED_EXPENSE), merged];
}
