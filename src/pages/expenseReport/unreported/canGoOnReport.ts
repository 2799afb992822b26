import {canSubmitPerDiemExpenseFromWorkspace, getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import {getTransactionDetails} from '@/libs/model/ReportUtils';
import {isPerDiemRequest, isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import type {Maybe, Policy, Transaction} from '@/types';

/** Refunds are not offered, and a per diem only to the workspace whose rates it has. */
export function canGoOnReport(transaction: Transaction, policy: Maybe<Policy>): boolean {
    if (isTransactionPendingDelete(transaction) || (getTransactionDetails(transaction)?.amount ?? 0) < 0) {
        return false;
    }
    const unitID = transaction.comment?.customUnit?.customUnitID;
    return (
        !isPerDiemRequest(transaction) || (canSubmitPerDiemExpenseFromWorkspace(policy) && (!unitID || unitID === getPerDiemCustomUnit(policy)?.customUnitID))
    );
}
