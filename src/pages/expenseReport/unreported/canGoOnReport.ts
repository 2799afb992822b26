import {canSubmitPerDiemExpenseFromWorkspace, getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import {getTransactionDetails} from '@/libs/model/ReportUtils';
import {canGoToWorkspace, isPerDiemRequest, isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import type {Maybe, Policy, Transaction} from '@/types';

/** Refunds are not offered, a per diem only to the workspace whose rates it has, and what a company has paid only to that company. */
export function canGoOnReport(transaction: Transaction, policy: Maybe<Policy>): boolean {
    if (isTransactionPendingDelete(transaction) || !canGoToWorkspace(transaction, policy?.id) || (getTransactionDetails(transaction)?.amount ?? 0) < 0) {
        return false;
    }
    const unitID = transaction.comment?.customUnit?.customUnitID;
    return (
        !isPerDiemRequest(transaction) || (canSubmitPerDiemExpenseFromWorkspace(policy) && (!unitID || unitID === getPerDiemCustomUnit(policy)?.customUnitID))
    );
}
