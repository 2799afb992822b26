import {negate} from '@/libs/model/TransactionUtils/facts/fields';
import type {Maybe, Report} from '@/types';

/**
 * The report between two people after one of them has added or deleted an expense. Its total is what the manager owes the owner and is
 * never below zero: when the debt changes direction, the two change places. An amount in another currency waits for the server's rate.
 */
export function updateIOUOwnerAndTotal<Given extends Maybe<Report>>(
    report: Given,
    actorAccountID: number,
    amount: number,
    currency: string,
    isDeleting = false,
    shouldIgnoreCurrency = false,
    isHeld = false,
    unheldAmount = amount,
): Given {
    if (!report || (currency !== report.currency && !shouldIgnoreCurrency)) {
        return report;
    }
    const direction = (actorAccountID === report.ownerAccountID) === isDeleting ? -1 : 1;
    const total = (report.total ?? 0) + direction * amount;
    const unheldTotal = (report.unheldTotal ?? 0) + (isHeld ? 0 : direction * unheldAmount);
    if (total >= 0) {
        return {...report, total, unheldTotal};
    }
    return {...report, ownerAccountID: report.managerID ?? undefined, managerID: report.ownerAccountID, total: -total, unheldTotal: negate(unheldTotal)};
}
