/** Violations that people give and take, not rules. The app and the local server both keep them with these. */

import {CONST} from '@/CONST';
import type {Transaction, TransactionViolations} from '@/types';
import {withoutViolations} from './tagViolations';

const {AUTO_REPORTED_REJECTED_EXPENSE, DUPLICATED_TRANSACTION, HOLD} = CONST.VIOLATIONS;
const BLOCKING = {type: CONST.VIOLATION_TYPES.VIOLATION, showInReview: true} as const;

/** With the mark of a hold for as long as the expense is held. */
export function withHoldMark(violations: TransactionViolations, {comment}: Transaction): TransactionViolations {
    const others = withoutViolations(violations, [HOLD]);
    return comment?.hold ? [{name: HOLD, ...BLOCKING}, ...others] : others;
}

export function withRejection(violations: TransactionViolations, rejectedBy: string, comment: string): TransactionViolations {
    return [
        ...withoutViolations(violations, [AUTO_REPORTED_REJECTED_EXPENSE]),
        {name: AUTO_REPORTED_REJECTED_EXPENSE, ...BLOCKING, data: {comment, rejectedBy}},
    ];
}

export function listDuplicateIDs(violations: TransactionViolations): string[] {
    return violations.flatMap(({name, data}) => (name === DUPLICATED_TRANSACTION ? (data?.duplicates ?? []) : []));
}

/** A duplicate of these too. An expense has one such violation, which names all. */
export function withDuplicates(violations: TransactionViolations, transactionIDs: readonly string[]): TransactionViolations {
    const duplicates = [...new Set([...listDuplicateIDs(violations), ...transactionIDs])];
    return [
        ...withoutViolations(violations, [DUPLICATED_TRANSACTION]),
        {name: DUPLICATED_TRANSACTION, type: CONST.VIOLATION_TYPES.WARNING, showInReview: true, data: {duplicates}},
    ];
}

/** No longer a duplicate of one expense. The violation goes with the last that it names. */
export function withoutDuplicate(violations: TransactionViolations, transactionID: string): TransactionViolations {
    return violations.flatMap((violation) => {
        if (!listDuplicateIDs([violation]).includes(transactionID)) {
            return violation;
        }
        const duplicates = listDuplicateIDs([violation]).filter((id) => id !== transactionID);
        return duplicates.length > 0 ? {...violation, data: {...violation.data, duplicates}} : [];
    });
}
